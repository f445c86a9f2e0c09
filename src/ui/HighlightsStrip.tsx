import { IconPlayerPlayFilled } from '@tabler/icons-react'
import type { QueryKey, UseQueryOptions } from '@tanstack/react-query'
import type { MediaItem } from '#/data/records/media'
import { text } from '#/l10n/text'
import { Guard } from './Guard'
import styles from './HighlightsStrip.module.css'
import { OptionalCard } from './OptionalCard'
import { OutsidePicture } from './OutsidePicture'
import { openArticle } from './openArticle'
import { Strip } from './Strip'

type Media = readonly MediaItem[]

interface HighlightsStripProps<Key extends QueryKey> {
  query: UseQueryOptions<Media, Error, Media, Key>
}

/** Videos of the best moments, side by side. */
export const HighlightsStrip = <Key extends QueryKey>({ query }: HighlightsStripProps<Key>) => (
  <OptionalCard query={query} title={text('HIGHLIGHTS')} height="125px">
    {(media) =>
      !!media.length && (
        <Strip bare className={styles.strip}>
          {media.map((item, index) => (
            <Guard key={item.id ?? `at ${index}`}>
              <VideoCard item={item} />
            </Guard>
          ))}
        </Strip>
      )
    }
  </OptionalCard>
)

/** A picture out of a video with its title. A tap plays it. */
const VideoCard = ({ item: { title, url, thumbnailUrl } }: { item: MediaItem }) => (
  <button type="button" className={styles.video} disabled={!url} onClick={() => openArticle(url)}>
    {thumbnailUrl && <OutsidePicture src={thumbnailUrl} className={styles.picture} />}
    <span className={styles.title}>{title ?? '-'}</span>
    <IconPlayerPlayFilled className={styles.play} size={18} aria-hidden />
  </button>
)
