import type { StatisticsPeriod } from '../../../../data/matchStatistics'
import { fixed } from '../../../../l10n/fixedTexts'
import { text } from '../../../../l10n/text'
import { Card } from '../../../../ui/Card'
import { Guard } from '../../../../ui/Guard'
import { ShotsCard } from './ShotsCard'
import { StatisticRow } from './StatisticRow'

const topStatistics = new Set([
  'Ball possession',
  'Expected goals',
  'Total shots',
  'Corner kicks',
  'Offsides',
  'Fouls',
  'Yellow cards',
  'Red cards',
  'Free kick',
  'Big chances',
  'Big chances missed',
  'Passes',
  'Accurate passes',
])

/** The groups that have a card of their own, in the order of the cards. */
const groupCards = [
  { groupName: 'TVData', title: fixed.generalStatistics },
  { groupName: 'Passes', title: fixed.passesStatistics },
  { groupName: 'Duels', title: fixed.duelsStatistics },
  { groupName: 'Defending', title: fixed.defendingStatistics },
  { groupName: 'Shots extra', title: fixed.moreShots },
]

export function PeriodStatistics({ groups }: Pick<StatisticsPeriod, 'groups'>) {
  const itemsOf = (name: string) =>
    groups.find(({ groupName }) => groupName === name)?.statisticsItems
  const top = groups.flatMap(({ groupName, statisticsItems }) =>
    statisticsItems
      .filter(({ name }) => name !== null && topStatistics.has(name))
      .map((item) => ({ item, key: `${groupName} ${item.name}` })),
  )
  return (
    <>
      <Guard>
        <Card title={text('top_stats')}>
          {top.map(({ item, key }) => (
            <StatisticRow key={key} item={item} />
          ))}
        </Card>
      </Guard>
      <Guard>
        <ShotsCard items={itemsOf('Shots') ?? []} />
      </Guard>
      {groupCards.map(({ groupName, title }) => {
        const items = itemsOf(groupName)
        return (
          items && (
            <Guard key={groupName}>
              <Card title={title}>
                {items.map((item) => (
                  <StatisticRow key={item.name} item={item} />
                ))}
              </Card>
            </Guard>
          )
        )
      })}
    </>
  )
}
