import type { Page } from '@playwright/test'
import type { Figure } from './figure'

/**
 * Flings a list and says how much of what passed was empty: the browser scrolls without waiting for
 * the page, so that a list that is drawn too slowly has gaps, though no frame is missing.
 */
export async function emptyWhileFlung(page: Page, list: string): Promise<Figure> {
  const browser = page.context().browser()
  const session = await page.context().newCDPSession(page)
  await browser?.startTracing(page, { screenshots: true })
  await session.send('Input.synthesizeScrollGesture', {
    x: 195,
    y: 600,
    yDistance: -9000,
    speed: 3000,
    gestureSourceType: 'mouse',
  })
  const { traceEvents } = JSON.parse(String(await browser?.stopTracing())) as {
    traceEvents: { name: string; args: { snapshot?: string } }[]
  }
  const pictures = traceEvents.flatMap(({ name, args }) =>
    name === 'Screenshot' && args.snapshot ? [args.snapshot] : [],
  )
  const share = await page.evaluate(emptyShare, pictures)
  return { name: `Empty while flung: ${list}`, value: 100 * share, unit: '%' }
}

/** Runs in the page, which can read pictures: the share of bands higher than any gap in a list. */
async function emptyShare(pictures: string[]): Promise<number> {
  const canvas = new OffscreenCanvas(1, 1)
  const context = canvas.getContext('2d', { willReadFrequently: true })
  let empty = 0
  let all = 0
  for (const picture of pictures) {
    const image = new Image()
    image.src = `data:image/jpeg;base64,${picture}`
    await image.decode()
    const { width, height } = image
    Object.assign(canvas, { width, height })
    context?.drawImage(image, 0, 0)
    const pixels = context?.getImageData(0, 0, width, height).data ?? []
    const highestGap = (height * 60) / innerHeight
    // The bars above and below the list stand still.
    const [top, bottom] = [Math.ceil(height * 0.08), Math.floor(height * 0.92)]
    let band = 0
    for (let y = top; y <= bottom; y += 1) {
      let [darkest, brightest] = [255, 0]
      for (let x = 0; x < width; x += 1) {
        const value = pixels[4 * (y * width + x) + 1] ?? 0
        darkest = Math.min(darkest, value)
        brightest = Math.max(brightest, value)
      }
      if (y < bottom && brightest - darkest < 24) {
        band += 1
        continue
      }
      if (band > highestGap) empty += band
      band = 0
    }
    all += bottom - top
  }
  return empty / all
}
