import { IconStar, IconStarFilled } from '@tabler/icons-react'
import { useEffect, useState } from 'react'
import { text } from '#/l10n/text'
import { type Overlay, useOverlay } from '#/navigation/overlay'
import { openStorePage } from '#/platform/storePage'
import { Sheet } from '#/ui/Sheet'
import styles from './RatingPrompt.module.css'
import { isTimeToAsk, noteRated, putOff } from './ratingCounters'

/** Asks for a rating now and then, when the user has looked at the screen in peace. */
export function RatingPrompt() {
  const sheet = useOverlay()
  const ask = () => {
    // However the question is left, it comes again later; until he has rated.
    putOff()
    sheet.open()
  }
  useEffect(() => (isTimeToAsk() ? whenQuiet(ask) : undefined), [])
  return sheet.isOpen && <RatingSheet overlay={sheet} />
}

const quietTime = 1500

/** Acts when nothing was touched, typed or moved for a moment. Returns a function that calls it off. */
function whenQuiet(act: () => void): () => void {
  const over = new AbortController()
  let timer: ReturnType<typeof setTimeout>
  const stop = () => {
    clearTimeout(timer)
    over.abort()
  }
  const wait = () => {
    clearTimeout(timer)
    timer = setTimeout(() => {
      stop()
      act()
    }, quietTime)
  }
  for (const activity of ['pointerdown', 'keydown', 'scroll']) {
    addEventListener(activity, wait, { capture: true, signal: over.signal })
  }
  wait()
  return stop
}

const choices = [1, 2, 3, 4, 5]

function RatingSheet({ overlay }: { overlay: Overlay }) {
  const [stars, setStars] = useState(0)
  const rate = () => {
    noteRated()
    overlay.close()
    if (stars > 2) openStorePage()
  }
  return (
    <Sheet overlay={overlay} title={text('action_review')}>
      <div className={styles.content}>
        <p className={styles.message}>{text('review_subtitle02')}</p>
        <div className={styles.stars}>
          {choices.map((choice) => {
            const Icon = choice <= stars ? IconStarFilled : IconStar
            return (
              <button
                key={choice}
                type="button"
                aria-label={`${choice} / ${choices.length}`}
                aria-pressed={choice === stars}
                onClick={() => setStars(choice)}
              >
                <Icon size={34} stroke={1.5} aria-hidden />
              </button>
            )
          })}
        </div>
        <div className={styles.actions}>
          <button type="button" onClick={overlay.close}>
            {text('maybe_later')}
          </button>
          <button type="button" className={styles.rate} disabled={!stars} onClick={rate}>
            {text('review_make')}
          </button>
        </div>
      </div>
    </Sheet>
  )
}
