import { clientsClaim } from 'workbox-core'
import { ExpirationPlugin } from 'workbox-expiration'
import { createHandlerBoundToURL, precacheAndRoute } from 'workbox-precaching'
import { registerRoute } from 'workbox-routing'
import { CacheFirst } from 'workbox-strategies'
import { addressOf, placeAt } from './navigation/pages'

/**
 * Keeps the app and the pictures seen last on the device, so that it starts at once and without a
 * connection. Data is never kept: a score must not be old. A new version waits until the app has
 * been closed; until then the old one has all of its files here.
 */

/** The build puts in their names. */
declare const __BUILT_FILES__: Parameters<typeof precacheAndRoute>[0]

precacheAndRoute(__BUILT_FILES__)

const isPlace = ({ pathname }: URL) => addressOf(placeAt(pathname)) === pathname
const page = createHandlerBoundToURL('/index.html')
registerRoute(({ request, url }) => request.mode === 'navigate' && isPlace(url), page)

registerRoute(
  ({ request }) => request.destination === 'image',
  new CacheFirst({
    cacheName: 'pictures',
    plugins: [
      new ExpirationPlugin({
        maxEntries: 500,
        maxAgeSeconds: 30 * 24 * 60 * 60,
        purgeOnQuotaError: true,
      }),
    ],
  }),
)

// The first visit is kept too, not only the second.
clientsClaim()
