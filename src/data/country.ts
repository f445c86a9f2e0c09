import { queryOptions } from '@tanstack/react-query'
import { queryClient } from './queryClient'
import { keyOf, text } from './record'
import { dataOf, request } from './request'

/** The country code that stands in for an unknown one. */
const fallbackCode = 'us'

export const fetchCountryCode = (signal?: AbortSignal) =>
  request('/country/alpha2', (body) => keyOf(body, 'alpha2', text), fallbackCode, { signal })

/** The country that the service sees the user in; only a known one is kept. */
export const countryCode = queryOptions({
  queryKey: ['country'],
  queryFn: ({ signal }) => dataOf(fetchCountryCode(signal)),
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
})

/** For the requests that need a code, known or not. */
export const knownCountryCode = (): Promise<string> =>
  queryClient.fetchQuery(countryCode).catch(() => fallbackCode)

export const isSameCountry = (a: string | null | undefined, b: string | null | undefined) =>
  !!a && a.toLowerCase() === b?.toLowerCase()
