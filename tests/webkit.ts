import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { type BrowserWindow, freePort, patience } from './browserWindow'
import { expect } from './fixtures'

interface WebKitWindow extends BrowserWindow {
  goBack: () => Promise<void>
}

/** Opens a window on a screen of its own, and closes both when the work is done. */
export async function inWebKit(work: (window: WebKitWindow) => Promise<void>): Promise<void> {
  const screen = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '460x900x24'], {
    stdio: ['ignore', 'pipe', 'ignore'],
  })
  let driver: ChildProcess | undefined
  try {
    const [display] = await once(screen.stdout, 'data')
    const port = await freePort()
    const env = { ...process.env, DISPLAY: `:${String(display).trim()}`, LANGUAGE: 'en' }
    driver = spawn('WebKitWebDriver', [`--port=${port}`], { env, stdio: 'ignore' })
    await work(await openWindow(`http://127.0.0.1:${port}/session`))
  } finally {
    driver?.kill()
    // The browser ends with its screen.
    screen.kill()
  }
}

async function openWindow(sessions: string): Promise<WebKitWindow> {
  const ask = async (address: string, body?: object) => {
    const answer = await fetch(address, body && { method: 'POST', body: JSON.stringify(body) })
    const { value } = await answer.json()
    if (!answer.ok) throw new Error(value.message)
    return value
  }
  let session = ''
  await expect(async () => {
    const { sessionId } = await ask(sessions, { capabilities: {} })
    session = `${sessions}/${sessionId}`
  }).toPass(patience)
  return {
    open: (url) => ask(`${session}/url`, { url }),
    tap: (value) =>
      expect(async () => {
        const [element] = Object.values(await ask(`${session}/element`, { using: 'xpath', value }))
        await ask(`${session}/element/${element}/click`, {})
      }, value).toPass(patience),
    goBack: () => ask(`${session}/back`, {}),
    address: () => ask(`${session}/url`),
  }
}
