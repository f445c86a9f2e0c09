import { warmUp } from '../sample-service/warm-up'
import { startServer } from './server'
import { readSettings } from './settings'

try {
  const settings = readSettings(process.env)
  const dev = process.argv.includes('--dev')
  if (!dev) await import('./build')
  const { address, sample, close } = await startServer({ ...settings, app: dev ? 'dev' : 'dist' })
  console.log(`Verdigrove is at ${address}`)
  // The first process of a container ends only when it does so itself.
  for (const signal of ['SIGINT', 'SIGTERM']) {
    process.once(signal, () => close().finally(() => process.exit()))
  }
  if (!settings.addresses?.service) await warmUp(sample)
} catch (error) {
  console.error(explain(error))
  process.exit(1)
}

function explain(error: unknown): string {
  if (!(error instanceof Error)) return String(error)
  const { code, port = 0 } = error as NodeJS.ErrnoException & { port?: number }
  return code === 'EADDRINUSE'
    ? `Port ${port} is taken: end the program that uses it, or choose another one, such as PORT=${port + 1}`
    : error.message
}
