import { rmSync } from 'node:fs'
import { build } from 'vite'
import { findOrInstallChromium, installOtherBrowsers } from './browsers'

/** Builds the app into a folder of this run, so that runs and a started server don't meet. */
export default async function setUp() {
  process.env.CHROMIUM = findOrInstallChromium()
  installOtherBrowsers()
  const outDir = `${process.env.JOURNEYS_FOLDER}/app`
  await build({ logLevel: 'warn', build: { outDir, emptyOutDir: true } })
  return () => rmSync(outDir, { recursive: true })
}
