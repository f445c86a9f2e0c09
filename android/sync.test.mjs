import assert from 'node:assert/strict'
import { execSync } from 'node:child_process'
import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { test } from 'node:test'

const assets = 'app/src/main/assets'

test('the project takes in the built app, and all that the app uses of the phone', () => {
  execSync('npm run sync', {
    stdio: 'inherit',
    env: {
      ...process.env,
      VITE_SERVICE_ADDRESS: 'https://service.example',
      VITE_STORE_PAGE_ADDRESS: 'https://store.example',
    },
  })
  const plugins = JSON.parse(readFileSync(`${assets}/capacitor.plugins.json`, 'utf8'))
  const names = plugins.map(({ classpath }) => classpath.split('.').at(-1)).sort()
  assert.deepEqual(names, ['AppPlugin', 'BrowserPlugin', 'SharePlugin', 'SplashScreenPlugin'])

  const files = readdirSync(`${assets}/public`, { recursive: true })
  const start = files.find((name) => /^assets.index-.*\.js$/.test(name))
  assert.match(readFileSync(`${assets}/public/${start}`, 'utf8'), /https:\/\/service\.example/)
  const page = readFileSync(`${assets}/public/index.html`, 'utf8')
  const [, script] = /<script>(.*?)<\/script>/s.exec(page)
  const hash = createHash('sha256').update(script).digest('base64')
  const [, policy] = /<meta http-equiv="content-security-policy" content="(.*?)"/.exec(page)
  assert.ok(policy.includes(hash), 'The page lets its own script run')
  // Android's tools unpack such a file, and it would then stand there twice.
  assert.deepEqual(
    files.filter((name) => name.endsWith('.gz')),
    [],
  )
})
