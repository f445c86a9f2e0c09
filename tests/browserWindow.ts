import { once } from 'node:events'
import { type AddressInfo, createServer } from 'node:net'

/** A window of a browser that is led over its own protocol. */
export interface BrowserWindow {
  open: (address: string) => Promise<void>
  /** Waits until the page has what the XPath names, in sight or not. */
  find: (xpath: string) => Promise<void>
  /** Taps what the XPath names, as soon as it can be tapped. */
  tap: (xpath: string) => Promise<void>
  address: () => Promise<string>
}

export const patience = { timeout: 45_000 }

export async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1')
  await once(server, 'listening')
  const { port } = server.address() as AddressInfo
  server.close()
  return port
}
