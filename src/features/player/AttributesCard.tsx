import { type CSSProperties, useState } from 'react'
import { type PlayerAttributes, playerAttributes } from '#/data/player'
import { text } from '#/l10n/text'
import { OptionalCard } from '#/ui/OptionalCard'
import styles from './AttributesCard.module.css'

/** What stands on each axis, from the top on clockwise. */
const axes = ['attacking', 'creativity', 'defending', 'tactical', 'technical'] as const
const rings = Array.from({ length: 11 }, (_, ring) => ring * 10)

/** How good a player is at what, as a web with an axis for each. */
export const AttributesCard = ({ id }: { id: number }) => (
  <OptionalCard
    query={playerAttributes(id)}
    title={text('attribute_overview')}
    height="var(--web)"
    className={styles.card}
  >
    {(attributes) =>
      attributes &&
      axes.some((axis) => attributes[axis] !== null) && <Web attributes={attributes} />
    }
  </OptionalCard>
)

/** The point on an axis at a distance from the middle. */
function pointOn(axis: number, distance: number): [x: number, y: number] {
  const angle = ((axis / axes.length) * 2 - 0.5) * Math.PI
  return [distance * Math.cos(angle), distance * Math.sin(angle)]
}

const outline = (distances: number[]) =>
  `M${distances.map((distance, axis) => pointOn(axis, distance)).join('L')}Z`

/** A line without length: its round end is a dot, as large on any screen. */
const dots = (distances: number[]) =>
  distances.map((distance, axis) => `M${pointOn(axis, distance)}h0`).join('')

function Web({ attributes }: { attributes: PlayerAttributes }) {
  const [isGrown, setGrown] = useState(false)
  const scores = axes.map((axis) => {
    const score = attributes[axis]
    return score === null ? null : Math.min(100, Math.max(0, score))
  })
  const distances = scores.map((score) => score ?? 0)
  return (
    <div className={`${styles.web} ${isGrown ? '' : styles.growing}`}>
      <svg viewBox="-100 -100 200 200" aria-hidden>
        <path d={rings.map((ring) => outline(axes.map(() => ring))).join('')} />
        <path d={axes.map((_, axis) => `M0,0L${pointOn(axis, 100)}`).join('')} />
        <g className={styles.scores} onAnimationEnd={() => setGrown(true)}>
          <path className={styles.area} d={outline(distances)} />
          <path className={styles.dots} d={dots(distances)} />
        </g>
      </svg>
      <ul>
        {axes.map((axis, index) => {
          const [x, y] = pointOn(index, 1)
          const score = scores[index]
          return (
            <li key={axis} style={{ '--x': x, '--y': y } as CSSProperties}>
              {text(axis)}
              <b>
                {score == null ? (
                  '-'
                ) : (
                  <span className={styles.score} style={{ '--counted': score } as CSSProperties}>
                    <span className="visually-hidden">{score}</span>
                  </span>
                )}
              </b>
            </li>
          )
        })}
      </ul>
    </div>
  )
}
