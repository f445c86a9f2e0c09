/// <reference types="vitest/config" />
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { brotliCompressSync, gzipSync } from 'node:zlib'
import react from '@vitejs/plugin-react'
import { defineConfig, type Plugin } from 'vite'
import { shipScreenTexts } from './src/l10n/shipScreenTexts.ts'

export default defineConfig({
  plugins: [react(), shipScreenTexts(), compressed()],
  build: {
    // Small pictures stay files: the page's content policy and its cache both like that better.
    assetsInlineLimit: 0,
  },
  test: { include: ['{src,server,sample-service,bench}/**/*.test.{ts,tsx}'] },
})

/** Puts a compressed copy beside each built text file, so that the server need not do it. */
function compressed(): Plugin {
  return {
    name: 'compressed',
    apply: 'build',
    writeBundle({ dir = 'dist' }, files) {
      for (const name of Object.keys(files)) {
        if (!/\.(js|css|svg|json)$/.test(name)) continue
        const path = join(dir, name)
        const content = readFileSync(path)
        writeFileSync(`${path}.br`, brotliCompressSync(content))
        writeFileSync(`${path}.gz`, gzipSync(content, { level: 9 }))
      }
    },
  }
}
