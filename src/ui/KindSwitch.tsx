import styles from './KindSwitch.module.css'

interface KindSwitchProps<Kind extends string> {
  /** Each kind with its label, in their order. */
  kinds: readonly (readonly [Kind, string])[]
  kind: Kind
  onSelect: (kind: Kind) => void
}

/** Chooses which of a few kinds a list or a table shows. */
export const KindSwitch = <Kind extends string>({
  kinds,
  kind,
  onSelect,
}: KindSwitchProps<Kind>) => (
  <div className={styles.kinds}>
    {kinds.map(([each, label]) => (
      <button key={each} type="button" aria-pressed={each === kind} onClick={() => onSelect(each)}>
        {label}
      </button>
    ))}
  </div>
)
