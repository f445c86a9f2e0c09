/*
 * Puts the user's favourites and two lists of suggestions, players and teams, side by side as
 * swipeable tabs under one header. The selected tab is held by the navigation hook, not here, and
 * goes down to the tabs together with its setter.
 */
import { text } from '#/l10n/text'
import { usePageTab } from '#/navigation/pageTab'
import { FollowSuggestions } from '#/ui/FollowSuggestions'
import { RootHeader } from '#/ui/page/RootHeader'
import { SwipeTabs } from '#/ui/page/SwipeTabs'
import { Favourites } from './Favourites'
import styles from './FollowingScreen.module.css'

/** What the user follows, and whom he might follow. */
export function FollowingScreen() {
  const tabs = [
    { key: 'favourites', label: text('title_section3'), content: <Favourites /> },
    { key: 'players', label: text('players'), content: <FollowSuggestions kind="players" /> },
    { key: 'teams', label: text('teams'), content: <FollowSuggestions kind="teams" /> },
  ]
  // The number is taken from the array, so a tab added above is counted without a change here.
  const [selected, select] = usePageTab(tabs.length)
  return (
    <div className={styles.screen}>
      <SwipeTabs
        name={text('following')}
        header={<RootHeader title={text('Trending')} />}
        selected={selected}
        onSelect={select}
        tabs={tabs}
      />
    </div>
  )
}
