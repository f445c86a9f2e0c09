import { QueryClientProvider } from '@tanstack/react-query'
import { queryClient } from '#/data/queryClient'
import { useLocale } from '#/l10n/locale'
import { useTimeZone } from '#/ui/clock'
import { AppShell } from './AppShell'

export function RootElement() {
  return (
    <QueryClientProvider client={queryClient}>
      <AppShell key={`${useLocale()} ${useTimeZone()}`} />
    </QueryClientProvider>
  )
}
