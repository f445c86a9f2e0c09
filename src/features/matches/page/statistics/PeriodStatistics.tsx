import type { StatisticsPeriod } from '#/data/matchStatistics'
import { text } from '#/l10n/text'
import { Card } from '#/ui/Card'
import { Guard } from '#/ui/Guard'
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
  { groupName: 'TVData', title: 'General Stats' },
  { groupName: 'Passes', title: 'Passes Stats' },
  { groupName: 'Duels', title: 'Duels Stats' },
  { groupName: 'Defending', title: 'Defending Stats' },
  { groupName: 'Shots extra', title: 'Shots Extras' },
] as const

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
              <Card title={text(title)}>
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
