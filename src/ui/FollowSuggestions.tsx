import { useQuery } from '@tanstack/react-query'
import { type FollowSuggestion, followSuggestions } from '#/data/followSuggestions'
import { subjectName } from '#/l10n/translated'
import styles from './FollowSuggestions.module.css'
import { Guard } from './Guard'
import { Loaded } from './Loaded'
import { PageLink } from './PageLink'
import { PlayerPhoto, TeamCrest } from './Picture'
import { Scroller } from './page/Scroller'
import { RoundLogo } from './RoundLogo'

type Kind = 'players' | 'teams'

/** Whom the user may want to follow; the star is on their pages. */
export function FollowSuggestions({ kind }: { kind: Kind }) {
  const query = useQuery(followSuggestions(kind))
  return (
    <Scroller>
      <Loaded query={query}>
        {(suggestions) => (
          <div className={styles.grid}>
            {suggestions.map((suggestion, index) => (
              <Guard key={index}>
                <Suggestion kind={kind} {...suggestion} />
              </Guard>
            ))}
          </div>
        )}
      </Loaded>
    </Scroller>
  )
}

function Suggestion({ kind, id, name, shortName }: FollowSuggestion & { kind: Kind }) {
  const page = kind === 'players' ? 'player' : 'team'
  return (
    <PageLink page={page} id={id} name={name} className={styles.suggestion}>
      <RoundLogo size={60}>
        {page === 'player' ? <PlayerPhoto id={id} size={56} /> : <TeamCrest id={id} size={40} />}
      </RoundLogo>
      <span className={styles.name} dir="auto">
        {subjectName(page, shortName)}
      </span>
    </PageLink>
  )
}
