import { IconNews } from '@tabler/icons-react'
import { type NewsItem, newsPictureUrl } from '#/data/news'
import { safeUrl } from '#/platform/webPage'
import { OutsidePicture } from '../OutsidePicture'
import { openArticle } from '../openArticle'
import styles from './NewsCard.module.css'

interface NewsCardProps {
  item: NewsItem
  /** As wide as the screen, with the beginning of the article. */
  isLarge?: boolean
}

/** An article: its picture under its title. */
export function NewsCard({ item, isLarge = false }: NewsCardProps) {
  const { title, snippet, picture, source, age } = item
  const url = safeUrl(item.url ?? '')
  return (
    <button
      type="button"
      className={`${styles.card} ${isLarge ? styles.large : ''}`}
      disabled={!url}
      onClick={() => openArticle(url)}
    >
      <IconNews className={styles.standIn} size={isLarge ? 35 : 20} aria-hidden />
      {picture && (
        <OutsidePicture src={newsPictureUrl(picture, isLarge)} className={styles.picture} />
      )}
      <span className={styles.text} dir="auto">
        <span className={styles.title}>{title}</span>
        {isLarge && <span className={styles.snippet}>{snippet}</span>}
        <span className={styles.source}>
          <IconNews size={12} aria-hidden />
          {source} · {age}
        </span>
      </span>
    </button>
  )
}
