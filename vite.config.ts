/// <reference types="vitest/config" />
import { createHash } from 'node:crypto'
import { readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { brotliCompressSync, gzipSync } from 'node:zlib'
import react from '@vitejs/plugin-react'
import { defineConfig, type Plugin } from 'vite'
import { contentPolicy } from './server/contentPolicy.ts'
import { shipScreenTexts } from './src/l10n/shipScreenTexts.ts'

const serviceWorker = 'service-worker.js'

export default defineConfig(({ mode }) => ({
  plugins: [
    react(),
    shipScreenTexts(),
    listBuiltFiles(),
    showStartPicture(),
    mode === 'android' ? forPhone() : [askForCountry(), compressed()],
  ],
  resolve: { tsconfigPaths: true },
  // Its name must stay the same, or an old version would never hear of a new one.
  worker: { rolldownOptions: { output: { entryFileNames: serviceWorker } } },
  // The Android project holds a built page, which is none of the sources.
  optimizeDeps: { entries: 'index.html' },
  build: {
    // The oldest browsers that the app works in; the README names them.
    target: ['chrome111', 'edge111', 'firefox115', 'safari16.4', 'ios16.4'],
    // Small pictures stay files: the page's content policy and its cache both like that better.
    assetsInlineLimit: 0,
    // All styles in one file: those of a page come after the shared ones, which they may change.
    cssCodeSplit: false,
  },
  test: {
    include: ['{src,server,sample-service,bench}/**/*.test.{ts,tsx}'],
    // A busy machine takes its time, and is no fault of the app.
    testTimeout: 60_000,
  },
}))

/** Tells the service worker which files the app has, for it to keep them on the device. */
function listBuiltFiles(): Plugin {
  return {
    name: 'list-built-files',
    apply: 'build',
    generateBundle: {
      order: 'post',
      handler(_options, { [serviceWorker]: worker, 'index.html': page, ...assets }) {
        if (worker?.type !== 'asset' || page?.type !== 'asset') throw new Error('A file is missing')
        // The names of the others hold a hash of their content.
        const revision = createHash('sha256').update(page.source).digest('hex')
        const files = [
          { url: '/index.html', revision },
          ...Object.keys(assets).map((name) => ({ url: `/${name}`, revision: null })),
        ]
        worker.source = String(worker.source).replace('__BUILT_FILES__', JSON.stringify(files))
      },
    },
  }
}

/**
 * What the first screen asks for depends on the country: that comes while the script is on its way.
 * A phone's own HTTP layer, through which the Android app asks, would know nothing of it.
 */
function askForCountry(): Plugin {
  let serviceAddress = ''
  return {
    name: 'ask-for-country',
    configResolved({ env }) {
      serviceAddress = (env.VITE_SERVICE_ADDRESS ?? '').replace(/\/+$/, '')
    },
    transformIndexHtml() {
      const href = `${serviceAddress}/api/v1/country/alpha2`
      return [{ tag: 'link', attrs: { rel: 'preload', as: 'fetch', href, crossorigin: '' } }]
    },
  }
}

/**
 * A browser paints nothing before it has the styles in a page's head: the start picture goes first.
 * Safari waits for all styles, unless there is already some text, of which blanks will do.
 */
function showStartPicture(): Plugin {
  const blanks = `<i style="position: absolute; font-size: 1px">${'&nbsp;'.repeat(250)}</i>`
  return {
    name: 'show-start-picture',
    transformIndexHtml: {
      order: 'post',
      handler: (page) =>
        page
          .replace(/(<link rel="stylesheet".*?>\s*)(.*)(?=<div id="root">)/s, '$2$1')
          .replace('<div role="alert">', `${blanks}$&`),
    },
  }
}

/** The app in a phone has no server behind it: its addresses must be settled when it is built. */
function forPhone(): Plugin {
  return {
    name: 'for-phone',
    configResolved({ env }) {
      for (const name of ['VITE_SERVICE_ADDRESS', 'VITE_STORE_PAGE_ADDRESS']) {
        if (!env[name]) throw new Error(`The app for a phone needs the setting ${name}`)
      }
    },
    // Elsewhere the server sends it.
    transformIndexHtml: {
      order: 'post',
      handler: (page) => [
        {
          tag: 'meta',
          attrs: { 'http-equiv': 'content-security-policy', content: contentPolicy(page) },
          injectTo: 'head-prepend',
        },
      ],
    },
  }
}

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
