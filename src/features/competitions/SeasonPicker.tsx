import type { Season } from '#/data/records/season'
import { text } from '#/l10n/text'
import { Picker } from '#/ui/Picker'
import styles from './SeasonPicker.module.css'

type Choice = Pick<Season, 'id' | 'year'>

interface SeasonPickerProps<Option extends Choice> {
  /** Missing while they are on their way. */
  seasons: readonly Option[] | undefined
  chosen: Option | undefined
  onChoose: (season: Option) => void
}

/** Chooses one of the seasons of a competition, in the header of its page. */
export const SeasonPicker = <Option extends Choice>(props: SeasonPickerProps<Option>) => {
  const { seasons = [], chosen, onChoose } = props
  return (
    <Picker
      label={text('season')}
      options={seasons}
      chosen={chosen}
      onChoose={onChoose}
      draw={({ year }) => year ?? '-'}
      className={styles.season}
    >
      {chosen?.year ?? '- -'}
    </Picker>
  )
}
