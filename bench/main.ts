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

// All take minutes together, so each figure is printed as soon as it is there.
print('Figure', 'Value', 'Yardstick')
for (const bench of benches) {
  for (const { name, value, unit, yardstick } of await bench()) {
    const limit = yardstick && format(yardstick.value, unit)
    print(name, format(value, unit), limit, yardstick?.name)
  }
}

function format(value: number, unit: string): string {
  return `${value.toLocaleString('en', { maximumSignificantDigits: 4 })} ${unit}`
}

function print(name: string, value: string, limit = '', of = ''): void {
  console.log(`${name.padEnd(70)}  ${value.padStart(11)}  ${limit.padStart(11)}  ${of}`.trimEnd())
}
