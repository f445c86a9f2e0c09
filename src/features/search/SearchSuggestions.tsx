import { useQuery } from '@tanstack/react-query'
import { searchSuggestions } from '#/data/search'
import { Loaded } from '#/ui/Loaded'
import { Scroller } from '#/ui/page/Scroller'
import { RecentSearches } from './RecentSearches'
import { ResultRows } from './ResultRows'

/** What the user opened before, and what most people look for. */
export function SearchSuggestions() {
  const query = useQuery(searchSuggestions)
  return (
    <Scroller>
      <RecentSearches />
      <Loaded query={query}>{(results) => <ResultRows results={results} />}</Loaded>
    </Scroller>
  )
}
