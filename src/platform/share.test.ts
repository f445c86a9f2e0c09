import { afterEach, expect, test, vi } from 'vitest'
import { share } from './share'

afterEach(() => vi.unstubAllGlobals())

const works = async () => {}
const fails = (name: string) => async () => {
  throw new DOMException('', name)
}

test.each([
  ['shared', { share: works }],
  ['dismissed', { share: fails('AbortError'), clipboard: { writeText: works } }],
  ['copied', { share: fails('NotAllowedError'), clipboard: { writeText: works } }],
  ['copied', { clipboard: { writeText: works } }],
  ['failed', { clipboard: { writeText: fails('NotAllowedError') } }],
  ['failed', {}],
])('tells that a text was %s', async (outcome, navigator) => {
  vi.stubGlobal('navigator', navigator)
  expect(await share('https://verdigrove.example', 'Verdigrove')).toBe(outcome)
})
