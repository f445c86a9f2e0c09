/**
 * The settings of a build, read from environment variables that start with `VITE_`.
 * Without any, the app talks to the server that served it; with only the first, to that one.
 */
function address(value: string | undefined): string {
  return (value ?? '').replace(/\/+$/, '')
}

const env = import.meta.env
const serviceAddress = address(env.VITE_SERVICE_ADDRESS)

export const config = {
  serviceAddress,
  imageAddress: address(env.VITE_IMAGE_ADDRESS) || serviceAddress,
  flagServiceAddress: address(env.VITE_FLAG_SERVICE_ADDRESS) || serviceAddress,
  fallbackCrestAddress: address(env.VITE_FALLBACK_CREST_ADDRESS) || serviceAddress,
  newsSearchAddress: address(env.VITE_NEWS_SEARCH_ADDRESS) || serviceAddress,
  newsThumbnailAddress: address(env.VITE_NEWS_THUMBNAIL_ADDRESS) || serviceAddress,
  /** The app's page in a store; without one, its own address stands in. */
  storePageAddress: address(env.VITE_STORE_PAGE_ADDRESS),
  /** The app's project at the cloud backend; without one, nothing is loaded from there. */
  cloud: env.VITE_CLOUD_PROJECT_ID
    ? {
        projectId: env.VITE_CLOUD_PROJECT_ID,
        apiKey: env.VITE_CLOUD_API_KEY,
        appId: env.VITE_CLOUD_APP_ID,
        messagingSenderId: env.VITE_CLOUD_MESSAGING_SENDER_ID,
        storageBucket: env.VITE_CLOUD_STORAGE_BUCKET,
      }
    : null,
} as const
