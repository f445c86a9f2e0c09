import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import {
  type CompetitionSeason,
  type PlayedRound,
  teamOfTheWeek,
  teamOfTheWeekRounds,
} from '#/data/competitionSeason'
import { formatDate } from '#/l10n/format'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import { Loaded } from '#/ui/Loaded'
import { roundNumberText } from '#/ui/match/matchTexts'
import { NoDataView } from '#/ui/NoDataView'
import { OptionalCard } from '#/ui/OptionalCard'
import { Picker } from '#/ui/Picker'
import { TeamCrest } from '#/ui/Picture'
import { formationRows, linesOf } from '#/ui/pitch/formationRows'
import { Pitch, PitchHalf } from '#/ui/pitch/Pitch'
import { PitchPlayer } from '#/ui/pitch/PitchPlayer'
import styles from './TeamOfTheWeek.module.css'

interface TeamOfTheWeekProps {
  season: CompetitionSeason
}

/** The best eleven of a round, on a pitch. */
export const TeamOfTheWeek = ({ season }: TeamOfTheWeekProps) => (
  <OptionalCard
    query={teamOfTheWeekRounds(season)}
    flush
    className={styles.card}
    height="calc(100cqi + 48px)"
  >
    {(rounds) => !!rounds.length && <Rounds season={season} rounds={rounds} />}
  </OptionalCard>
)

/** Only a number needs to be called a round. */
const nameOf = ({ roundName }: PlayedRound) =>
  (roundName ?? '').length < 4 ? roundNumberText(roundName ?? '-') : translated(roundName)

function Rounds({ season, rounds }: TeamOfTheWeekProps & { rounds: readonly PlayedRound[] }) {
  const [chosenId, choose] = useState<number | null>(null)
  const round = rounds.find(({ id }) => id === chosenId) ?? rounds[0]
  if (!round) return null
  return (
    <>
      <div className={styles.head}>
        <h2>{text('team_of_the_week')}</h2>
        <Picker
          label={text('round')}
          options={rounds}
          chosen={round}
          onChoose={({ id }) => choose(id)}
          className={styles.picker}
          draw={(each) => (
            <>
              {nameOf(each)}
              {each.createdAtTimestamp !== null && (
                <small className={styles.date}>
                  {formatDate(each.createdAtTimestamp * 1000, 'dd/MM/yy')}
                </small>
              )}
            </>
          )}
        >
          {nameOf(round)}
        </Picker>
      </div>
      <div className={styles.pitch}>
        <Eleven key={round.id} season={season} roundId={round.id} />
      </div>
    </>
  )
}

function Eleven({ season, roundId }: TeamOfTheWeekProps & { roundId: number }) {
  return (
    <Loaded query={useQuery(teamOfTheWeek(season, roundId))}>
      {({ formation, players }) =>
        linesOf(formation, players.length - 1) ? (
          <Pitch isHalf>
            <PitchHalf
              rows={formationRows(formation, players)}
              playsUp
              keyOf={({ player }) => player?.id}
              draw={({ player, team, rating }) => (
                <PitchPlayer
                  player={player}
                  rating={Number(rating) || null}
                  number={player?.jerseyNumber}
                >
                  <TeamCrest id={team?.id} size={21} className={styles.crest} />
                </PitchPlayer>
              )}
            />
          </Pitch>
        ) : (
          <NoDataView />
        )
      }
    </Loaded>
  )
}
