import { useQuery } from '@tanstack/react-query'
import { fixed } from '../../l10n/fixedTexts'
import { ErrorRetryView } from '../ErrorRetryView'
import { Loaded } from '../Loaded'
import { NoDataView } from '../NoDataView'
import { footballNews } from './footballNews'
import { NewsCard } from './NewsCard'

/** A tab with the latest articles about a team or a player. */
export const NewsList = ({ about }: { about: string }) => (
  <Loaded
    query={useQuery(footballNews(about))}
    error={(retry) => <ErrorRetryView message={fixed.newsError} onRetry={retry} />}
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
