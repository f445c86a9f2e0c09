import { QueryClient } from '@tanstack/react-query'
import { keepUnchanged } from './keepUnchanged'

const minute = 60_000

/**
 * What is on screen stays there while it is asked for again, and a page that was left a moment ago
 * opens with what it showed. Nothing is asked again by itself unless its query says so.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      // Asks even without a connection, which a service on this device doesn't need.
      networkMode: 'always',
      refetchOnReconnect: true,
      retry: false,
      staleTime: 5 * minute,
      // A page may lie over another for a whole evening, and that comes back as it was left.
      gcTime: 6 * 60 * minute,
      structuralSharing: keepUnchanged,
    },
  },
})
