import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query'
import { text } from '#/l10n/text'
import { ErrorRetryView } from '../ErrorRetryView'
import { Loaded } from '../Loaded'
import { NoDataView } from '../NoDataView'
import { footballNews } from './footballNews'
import { NewsCard } from './NewsCard'

interface NewsListProps<T, Key extends QueryKey> {
  /** The name of a team or a player; missing until the answer about him has brought it. */
  about: string | null | undefined
  named: UseQueryOptions<T, Error, T, Key>
}

/** A tab with the latest articles about a team or a player. */
export const NewsList = <T, Key extends QueryKey>({ about, named }: NewsListProps<T, Key>) =>
  about ? <Articles about={about} /> : <Nameless query={named} />

const Nameless = <T, Key extends QueryKey>({
  query,
}: {
  query: UseQueryOptions<T, Error, T, Key>
}) => <Loaded query={useQuery(query)}>{() => <NoDataView />}</Loaded>

const Articles = ({ about }: { about: string }) => (
  <Loaded
    query={useQuery(footballNews(about))}
    error={(retry) => <ErrorRetryView message={text('AN ERROR OCCURRED')} onRetry={retry} />}
  >
    {(items) =>
      items.length ? (
        items.map((item, index) => <NewsCard key={index} item={item} isLarge />)
      ) : (
        <NoDataView />
      )
    }
  </Loaded>
)
