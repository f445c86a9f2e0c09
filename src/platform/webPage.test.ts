import { expect, test } from 'vitest'
import { safeUrl } from './webPage'

test.each([
  ['https://a.example/b?c=d', 'https://a.example/b?c=d'],
  ['HTTP://a.example', 'http://a.example/'],
  [' javascript:alert(1)', null],
  ['java\nscript:alert(1)', null],
  ['data:text/html,x', null],
  ['intent://a.example#Intent;end', null],
  ['//a.example', null],
  ['', null],
])('%j opens as %j', (text, url) => {
  expect(safeUrl(text)).toBe(url)
})
