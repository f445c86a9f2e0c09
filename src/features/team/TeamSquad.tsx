import { useQuery } from '@tanstack/react-query'
import type { CSSProperties } from 'react'
import { type SquadPlayer, teamSquad } from '#/data/squad'
import { formatDay } from '#/l10n/format'
import { positionName } from '#/l10n/positionName'
import { text } from '#/l10n/text'
import { Card } from '#/ui/Card'
import { Guard } from '#/ui/Guard'
import { Loaded } from '#/ui/Loaded'
import { NoDataView } from '#/ui/NoDataView'
import { PageLink } from '#/ui/PageLink'
import { CountryFlag, PlayerPhoto, TeamCrest } from '#/ui/Picture'
import { ageText, marketValueText } from '#/ui/personTexts'
import styles from './TeamSquad.module.css'

/** All players of a team, with what one asks first about each. */
export const TeamSquad = ({ id }: { id: number }) => (
  <Loaded query={useQuery(teamSquad(id))}>
    {(players) =>
      players.length ? (
        <Card flush>
          <table className={styles.squad}>
            <thead>
              <tr>
                <th scope="col">
                  <bdi>N°</bdi>
                </th>
                <th scope="col" className={styles.player}>
                  {text('player')}
                </th>
                <th scope="col">{text('club')}</th>
                <th scope="col">{text('Flag')}</th>
                <th scope="col">
                  <bdi>{text('Market V.')}</bdi>
                </th>
              </tr>
            </thead>
            <tbody>
              {players.map((player) => (
                <Guard key={player.id}>
                  <Row player={player} />
                </Guard>
              ))}
            </tbody>
          </table>
        </Card>
      ) : (
        <NoDataView />
      )
    }
  </Loaded>
)

const positionColours: Record<string, string> = {
  F: '#b5281e',
  M: 'var(--green)',
  D: '#2196f3',
  G: '#ffc107',
}

function Row({ player }: { player: SquadPlayer }) {
  const { id, name, position, contractUntilTimestamp: contract } = player
  const colour = positionColours[position ?? ''] ?? '#9e9e9e'
  return (
    <tr style={{ '--position': colour } as CSSProperties}>
      <td>{player.jerseyNumber ?? '-'}</td>
      <th scope="row" className={styles.player}>
        <span className={styles.photo}>
          <PlayerPhoto id={id} size={42} />
        </span>
        <span className={styles.who}>
          <PageLink page="player" id={id} name={name} className={styles.name}>
            {name ?? '-'}
          </PageLink>
          <span>
            {text('Contract until: ')}
            {formatDay(contract, 'dd MMM. yyyy', '- - -')}
          </span>
          <span>
            {ageText(player.dateOfBirthTimestamp)} · {positionName(position)}
          </span>
        </span>
      </th>
      <td>
        <TeamCrest id={player.team?.id} size={26} />
      </td>
      <td>
        <CountryFlag alpha2={player.country?.alpha2} size={26} />
      </td>
      <td className={styles.value}>
        <bdi>{marketValueText(player.proposedMarketValue)}</bdi>
      </td>
    </tr>
  )
}
