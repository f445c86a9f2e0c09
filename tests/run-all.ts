import { spawnSync } from 'node:child_process'
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

/** Runs every check, even after one that failed, and ends with one line for them all. */
const folder = mkdtempSync(join(tmpdir(), 'verdigrove-tests-'))
const unitReport = join(folder, 'unit.json')
const journeysReport = join(folder, 'journeys.json')
process.env.PLAYWRIGHT_JSON_OUTPUT_FILE = journeysReport
process.env.JOURNEYS_FOLDER = folder

const results = [
  run('tsc --noEmit'),
  run('biome check --error-on-warnings .'),
  run(`vitest run --reporter=default --reporter=json --outputFile.json=${unitReport}`, () => {
    const { numPassedTests = 0, numFailedTests = 0 } = read(unitReport)
    return { passed: numPassedTests, failed: numFailedTests }
  }),
  run('playwright test --reporter=list,json', () => {
    const { expected = 0, flaky = 0, unexpected = 0 } = read(journeysReport).stats ?? {}
    return { passed: expected + flaky, failed: unexpected }
  }),
]

const sum = (key: 'passed' | 'failed') => results.reduce((total, result) => total + result[key], 0)
// What failed in the browser left pictures and a trace there.
if (!sum('failed')) rmSync(folder, { recursive: true })
console.log(`\n${sum('passed')} passed, ${sum('failed')} failed`)
process.exit(sum('failed') ? 1 : 0)

/** A command that fails without a failed test of its own counts as one. */
function run(command: string, count = () => ({ passed: 0, failed: 0 })) {
  console.log(`\n> ${command.replace(/ --reporter.*/, '')}`)
  const { status } = spawnSync(command, { shell: true, stdio: ['ignore', 'inherit', 'inherit'] })
  const { passed, failed } = count()
  return { passed, failed: failed || (status === 0 ? 0 : 1) }
}

/** A command that ended before its report has counted nothing. */
function read(report: string) {
  return existsSync(report) ? JSON.parse(readFileSync(report, 'utf8')) : {}
}
