import { queryOptions } from '@tanstack/react-query'
import { queryClient } from './queryClient'
import { keyOf, text } from './record'
import { dataOf, request } from './request'

/** The country code that stands in for an unknown one. */
const fallbackCode = 'us'

const fetchCountryCode = () =>
  request('/country/alpha2', (body) => keyOf(body, 'alpha2', text), fallbackCode)

/**
 * The country that the service sees the user in; only a known one is kept. The request goes on when
 * its list goes out of sight: others wait for the answer, too.
 */
export const countryCode = queryOptions({
  queryKey: ['country'],
  queryFn: () => dataOf(fetchCountryCode()),
  staleTime: Number.POSITIVE_INFINITY,
  gcTime: Number.POSITIVE_INFINITY,
})

/** How long others wait for the country before they do without it. */
const patience = 3000

/** For the requests that need a code, known or not. */
export const knownCountryCode = (): Promise<string> =>
  Promise.race([
    queryClient.fetchQuery(countryCode).catch(() => fallbackCode),
    new Promise<string>((resolve) => setTimeout(resolve, patience, fallbackCode)),
  ])

export const isSameCountry = (a: string | null | undefined, b: string | null | undefined) =>
  !!a && a.toLowerCase() === b?.toLowerCase()
