import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type BrowserWindow, freePort, patience } from './browserWindow'
import { expect } from './fixtures'

interface WebKitWindow extends BrowserWindow {
  goBack: () => Promise<void>
  reload: () => Promise<void>
  resize: (width: number) => Promise<void>
  run: (script: string) => Promise<void>
  /** Waits until nothing of it is beyond the window's sides. */
  expectInSight: (xpath: string) => Promise<void>
  /** Waits until the window shows something and is at rest: it may be blank where the document isn't. */
  expectPicture: () => Promise<void>
}

const width = 460
const height = 900

/** Opens a window on a screen of its own, and closes both when the work is done. */
export async function inWebKit(work: (window: WebKitWindow) => Promise<void>): Promise<void> {
  const folder = mkdtempSync(join(tmpdir(), 'verdigrove-screen-'))
  const size = `${width}x${height}x24`
  const screen = spawn('Xvfb', ['-displayfd', '1', '-screen', '0', size, '-fbdir', folder], {
    stdio: ['ignore', 'pipe', 'ignore'],
  })
  let driver: ChildProcess | undefined
  try {
    const [display] = await once(screen.stdout, 'data')
    const port = await freePort()
    const env = { ...process.env, DISPLAY: `:${String(display).trim()}`, LANGUAGE: 'en' }
    driver = spawn('WebKitWebDriver', [`--port=${port}`], { env, stdio: 'ignore' })
    await work(await openWindow(`http://127.0.0.1:${port}/session`, join(folder, 'Xvfb_screen0')))
  } finally {
    driver?.kill()
    // The browser ends with its screen.
    screen.kill()
    rmSync(folder, { recursive: true, force: true })
  }
}

/** What the screen shows between the header of a page and what floats over its foot. */
function middleOf(screen: string): Buffer {
  const lineAbove = (line: number) => (line - height) * width * 4
  return readFileSync(screen).subarray(lineAbove(330), lineAbove(730))
}

const coloursIn = (picture: Buffer) =>
  new Set(new Uint32Array(Uint8Array.from(picture).buffer)).size

async function openWindow(sessions: string, screen: string): Promise<WebKitWindow> {
  const ask = async (address: string, body?: object) => {
    const answer = await fetch(address, body && { method: 'POST', body: JSON.stringify(body) })
    const { value } = await answer.json()
    if (!answer.ok) throw new Error(value.message || value.error)
    return value
  }
  let session = ''
  await expect(async () => {
    const { sessionId } = await ask(sessions, { capabilities: {} })
    session = `${sessions}/${sessionId}`
  }).toPass(patience)
  const run = (script: string, ...args: object[]) =>
    ask(`${session}/execute/sync`, { script, args })
  const resize = async (to: number) => {
    await ask(`${session}/window/rect`, { x: 0, y: 0, width: to, height })
    // The page has been drawn so before anything else happens.
    const script = `
      const [done] = arguments
      const look = () => requestAnimationFrame(innerWidth === ${to} ? done : look)
      requestAnimationFrame(look)`
    await ask(`${session}/execute/async`, { script, args: [] })
  }
  await resize(width)
  const find = (value: string): Promise<object> =>
    ask(`${session}/element`, { using: 'xpath', value })
  const pathOf = (element: object) => `${session}/element/${Object.values(element)[0]}`
  const rectOf = (element: object) => ask(`${pathOf(element)}/rect`)

  return {
    open: (url) => ask(`${session}/url`, { url }),
    find: (xpath) => expect(() => find(xpath), xpath).toPass(patience),
    tap: async (xpath) => {
      let place = {}
      await expect(async () => {
        const element = await find(xpath)
        await run('arguments[0].scrollIntoView({ block: "nearest", inline: "nearest" })', element)
        const before = place
        place = await rectOf(element)
        expect(place, 'It moves').toEqual(before)
        await ask(`${pathOf(element)}/click`, {})
      }, xpath).toPass(patience)
    },
    goBack: () => ask(`${session}/back`, {}),
    reload: () => ask(`${session}/refresh`, {}),
    resize,
    run,
    expectInSight: (xpath) =>
      expect(async () => {
        const { x, width: ownWidth } = await rectOf(await find(xpath))
        expect(x).toBeGreaterThanOrEqual(0)
        expect(x + ownWidth).toBeLessThanOrEqual(width)
      }, xpath).toPass(patience),
    expectPicture: async () => {
      let picture: Buffer | undefined
      await expect(async () => {
        const before = picture
        picture = middleOf(screen)
        expect(coloursIn(picture)).toBeGreaterThan(200)
        expect(before?.equals(picture), 'It is at rest').toBe(true)
      }).toPass({ ...patience, intervals: [500] })
    },
    address: () => ask(`${session}/url`),
  }
}
