import { useState } from 'react'
import { text } from '#/l10n/text'
import { goToTop } from '#/navigation/goToTop'
import { FollowSuggestions } from '#/ui/FollowSuggestions'
import { SwipeTabs } from '#/ui/page/SwipeTabs'
import { SearchField } from './SearchField'
import { SearchResults } from './SearchResults'
import { SearchSuggestions } from './SearchSuggestions'

/** Fewer characters than this find too much to be of use. */
const shortestQuery = 2

export default function SearchPage() {
  const [written, write] = useState('')
  const [selected, select] = useState(0)
  const query = written.trim()
  const tabs = [
    {
      key: 'trend',
      label: text('Trend'),
      content:
        query.length < shortestQuery ? <SearchSuggestions /> : <SearchResults query={query} />,
    },
    { key: 'players', label: text('players'), content: <FollowSuggestions kind="players" /> },
    { key: 'teams', label: text('teams'), content: <FollowSuggestions kind="teams" /> },
  ]
  return (
    <>
      <SearchField
        value={written}
        onChange={(value) => {
          write(value)
          // What is found shows on the first tab, from the first result on.
          select(0)
          goToTop()
        }}
      />
      <SwipeTabs name={text('search')} tabs={tabs} selected={selected} onSelect={select} />
    </>
  )
}
