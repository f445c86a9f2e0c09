import { type ChildProcess, execFileSync, spawn } from 'node:child_process'
import { once } from 'node:events'
import { Agent, createServer, get, type IncomingMessage } from 'node:http'
import type { AddressInfo } from 'node:net'
import { setTimeout } from 'node:timers/promises'
import { createSampleService } from '../sample-service/index'
import type { Figure } from './figure'

const livePath = '/api/v1/sport/football/events/live'
const fans = 20_000
/** In seconds: each fan asks twice. */
const refreshPeriod = 12
const duration = 24

/** Many fans who watch the live list through one server, and how fast it passes that list on. */
export async function benchManyFans(): Promise<Figure[]> {
  const sample = createSampleService({ start: Date.UTC(2026, 11, 26, 15) })
  const { body } = await sample.answer(livePath)
  let questions = 0
  const live = createServer(async (_request, response) => {
    questions += 1
    await setTimeout(100)
    response.setHeader('content-type', 'application/json').end(body)
  })
  await once(live.listen(0, '127.0.0.1'), 'listening')
  const source = `http://127.0.0.1:${(live.address() as AddressInfo).port}`
  const server = await start('server/main.ts', source)
  const bare = await start('bench/bareServer.ts', source)
  try {
    questions = 0
    const memoryBefore = memoryOf(server.process)
    const asked = (fans * duration) / refreshPeriod
    await askEvenly(server.address, asked)
    const memory = memoryOf(server.process)
    return [
      {
        name: `Questions to the live service of ${fans} fans`,
        value: questions,
        unit: '',
        yardstick: { name: 'what they asked', value: asked },
      },
      {
        name: 'Memory of the server with them',
        value: memory,
        unit: 'MB',
        yardstick: { name: 'without them', value: memoryBefore },
      },
      {
        name: 'Live lists that it can pass on',
        value: await rateOf(server.address),
        unit: '/s',
        yardstick: { name: 'a bare server', value: await rateOf(bare.address) },
      },
    ]
  } finally {
    live.close()
    server.process.kill()
    bare.process.kill()
  }
}

/** Starts a server in a process of its own, which says where it is. */
async function start(file: string, source: string) {
  const env = { ...process.env, SERVICE_ADDRESS: source, HOST: '127.0.0.1', PORT: '0' }
  const started = spawn(process.execPath, ['--import', 'tsx', file], {
    env,
    stdio: ['ignore', 'pipe', 'inherit'],
  })
  for await (const line of started.stdout) {
    const [address] = /http:\S+/.exec(String(line)) ?? []
    if (address) return { process: started, address }
  }
  throw new Error(`${file} didn't start`)
}

const memoryOf = ({ pid }: ChildProcess) =>
  Number(execFileSync('ps', ['-o', 'rss=', '-p', String(pid)])) / 1000

const agent = new Agent({ keepAlive: true, maxSockets: 64 })

async function askForList(address: string): Promise<void> {
  const headers = { 'accept-encoding': 'gzip, deflate, br' }
  const request = get(address + livePath, { agent, headers })
  const [response]: IncomingMessage[] = await once(request, 'response')
  if (response?.statusCode !== 200) throw new Error(`The server answers ${response?.statusCode}`)
  await once(response.resume(), 'end')
}

async function askEvenly(address: string, times: number): Promise<void> {
  const answers: Promise<void>[] = []
  const start = performance.now()
  while (answers.length < times) {
    const due = (times * (performance.now() - start)) / (1000 * duration)
    while (answers.length < Math.min(due, times)) answers.push(askForList(address))
    await setTimeout(10)
  }
  await Promise.all(answers)
}

/** Answers in a second, when each asker asks again at once. */
async function rateOf(address: string): Promise<number> {
  const seconds = 5
  const end = performance.now() + 1000 * seconds
  let answers = 0
  await Promise.all(
    Array.from({ length: 64 }, async () => {
      for (; performance.now() < end; answers++) await askForList(address)
    }),
  )
  return answers / seconds
}
