import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { connect, type Socket } from 'node:net'
import { join } from 'node:path'
import { firefoxHere } from './browsers'
import { type BrowserWindow, freePort, patience } from './browserWindow'
import { expect } from './fixtures'

/**
 * Opens a window that nobody sees, and closes it when the work is done. Playwright leads only a
 * newer Firefox than Debian has.
 */
export async function inFirefox(work: (window: BrowserWindow) => Promise<void>): Promise<void> {
  // One that came as a snap can't read the system's temporary folder.
  const profile = mkdtempSync(join('node_modules', '.firefox-'))
  const port = await freePort()
  const settings = [`"marionette.port", ${port}`, '"intl.accept_languages", "en"']
  writeFileSync(join(profile, 'user.js'), settings.map((each) => `user_pref(${each});\n`).join(''))
  const options = ['--headless', '--marionette', '--profile', profile]
  const firefox = spawn(firefoxHere() ?? '', options, { stdio: 'ignore' })
  const ended = once(firefox, 'exit')
  try {
    await work(await openWindow(port))
  } finally {
    firefox.kill()
    await ended
    rmSync(profile, { recursive: true })
  }
}

async function openWindow(port: number): Promise<BrowserWindow> {
  let socket: Socket
  await expect(async () => {
    socket = connect(port, '127.0.0.1').setEncoding('utf8')
    await once(socket, 'connect')
  }).toPass(patience)

  /** Each message stands behind its length. */
  const read = async () => {
    for (let received = ''; ; ) {
      const [part] = await once(socket, 'data')
      received += part
      const start = received.indexOf(':') + 1
      const message = received.slice(start)
      if (start && Buffer.byteLength(message) >= Number.parseInt(received, 10))
        return JSON.parse(message)
    }
  }
  const ask = async (command: string, values: object = {}) => {
    const question = JSON.stringify([0, 0, `WebDriver:${command}`, values])
    socket.write(`${Buffer.byteLength(question)}:${question}`)
    const [, , error, answer] = await read()
    if (error) throw new Error(error.message)
    return answer
  }
  const find = async (value: string): Promise<string> => {
    const { value: element } = await ask('FindElement', { using: 'xpath', value })
    return Object.values<string>(element)[0] ?? ''
  }

  await read()
  await ask('NewSession')
  return {
    open: (url) => ask('Navigate', { url }),
    find: (xpath) => expect(() => find(xpath), xpath).toPass(patience),
    tap: (xpath) =>
      expect(async () => ask('ElementClick', { id: await find(xpath) }), xpath).toPass(patience),
    address: async () => (await ask('GetCurrentURL')).value,
  }
}
