import { benchDayList } from './dayList'
import { benchExplore } from './explore'
import type { Figure } from './figure'
import { benchFirstScreen } from './firstScreen'
import { benchLiveHour } from './liveHour'
import { benchLiveRefresh } from './liveRefresh'
import { benchManyFans } from './manyFans'
import { benchRecords } from './records'
import { benchSearch } from './search'
import { benchSeasonList } from './seasonList'
import { benchSlowStart } from './slowStart'
import { benchTaps } from './taps'

/** Each measures one thing and gives its figures. Those in a browser use `inPhoneBrowser`. */
const benches: (() => Promise<Figure[]>)[] = [
  benchRecords,
  benchFirstScreen,
  benchSlowStart,
  benchTaps,
  benchDayList,
  benchSeasonList,
  benchLiveRefresh,
  benchLiveHour,
  benchExplore,
  benchSearch,
  benchManyFans,
]

const figures: Figure[] = []
try {
  for (const bench of benches) figures.push(...(await bench()))
} finally {
  // Also when one of them failed, as the others took their time.
  print([['Figure', 'Value', 'Yardstick', ''], ...figures.map(rowOf)])
}

function rowOf({ name, value, unit, yardstick }: Figure): string[] {
  return [
    name,
    `${format(value)} ${unit}`,
    yardstick ? `${format(yardstick.value)} ${unit}` : '',
    yardstick?.name ?? '',
  ]
}

function format(value: number): string {
  return value.toLocaleString('en', { maximumSignificantDigits: 4 })
}

function print(table: string[][]): void {
  const width = (column: number) => Math.max(...table.map((row) => row[column]?.length ?? 0))
  for (const [name = '', value = '', yardstick = '', of = ''] of table) {
    const cells = [
      name.padEnd(width(0)),
      value.padStart(width(1)),
      yardstick.padStart(width(2)),
      of,
    ]
    console.log(cells.join('  ').trimEnd())
  }
}
