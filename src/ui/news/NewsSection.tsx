import { text } from '#/l10n/text'
import { OptionalCard } from '../OptionalCard'
import { Strip } from '../Strip'
import { footballNews } from './footballNews'
import { NewsCard } from './NewsCard'
import styles from './NewsSection.module.css'

/** The latest articles about a team, a player or a competition, side by side. */
export const NewsSection = ({ about }: { about: string }) => (
  <OptionalCard query={footballNews(about)} title={text('news')} height="9rem">
    {(items) =>
      !!items.length && (
        <Strip bare className={styles.strip}>
          {items.map((item, index) => (
            <NewsCard key={index} item={item} />
          ))}
        </Strip>
      )
    }
  </OptionalCard>
)
