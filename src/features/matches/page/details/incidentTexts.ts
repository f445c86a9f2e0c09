import { type Incident, isOfHome, isRedCard } from '#/data/incidents'
import { text } from '#/l10n/text'
import { translated } from '#/l10n/translated'
import type { IncidentPicture } from '#/ui/match/incidentPictures'

const missing = '-'

export const scoreText = ({ homeScore, awayScore }: Incident) =>
  `${homeScore ?? missing} - ${awayScore ?? missing}`

/** The minute, such as "45'"; a time below 0 stands for an unknown one. */
export const minuteText = ({ time }: Incident) =>
  time !== null && time >= 0 ? `${time}'` : missing

/** The minute with what was added to it, such as "45' +2". No minute belongs to a shoot-out. */
export function timeText(incident: Incident): string {
  if (incident.incidentType === 'penaltyShootout') return ''
  return minuteText(incident) + (incident.addedTime === null ? '' : ` +${incident.addedTime}`)
}

export const addedMinutesText = ({ length }: Incident) =>
  `+${length ?? missing} ${text(length === 1 ? 'minute added' : 'minutes added')}`

/** A review of a goal tells its outcome. Reviews of anything else have a class that names it. */
function reviewOf({ incidentClass, confirmed }: Incident): [text: string, IncidentPicture] {
  if (incidentClass && !/goal/i.test(incidentClass)) return [text('VAR'), 'videoReview']
  return confirmed
    ? [text('Goal ruled in'), 'goalRuledIn']
    : [text('Goal ruled out'), 'goalRuledOut']
}

/** Whom an incident is about, and what else there is to say, if anything. */
export function linesOf(incident: Incident): [name: string, note?: string | null] {
  const { incidentType, player, manager, playerName, assist1, playerIn, playerOut } = incident
  const name = player?.name ?? player?.shortName ?? missing
  const reason = incident.reason && translated(incident.reason)
  switch (incidentType) {
    case 'goal':
      return [name, assist1 && text('Assist: ') + (assist1.name ?? missing)]
    case 'substitution':
      return [
        text('substitution_in').replace('%1$s', playerIn?.name ?? missing),
        text('substitution_out').replace('%1$s', playerOut?.name ?? missing),
      ]
    case 'card':
      return [player?.name ?? manager?.name ?? playerName ?? missing, reason]
    case 'varDecision':
      return [name, reviewOf(incident)[0]]
    case 'inGamePenalty':
      return [name, incident.incidentClass === 'missed' ? reason : null]
    default:
      return [name]
  }
}

/** Whoever got a card: a player, or somebody on the bench. */
const bookedName = ({ playerName, player, manager }: Incident) =>
  playerName ?? player?.shortName ?? player?.name ?? manager?.name ?? missing

const isGoal = ({ incidentType }: Incident) => incidentType === 'goal'

/** One line of the summary: somebody and what he did, once or more often. */
export interface SummaryLine<T extends Incident> {
  name: string
  incidents: [T, ...T[]]
}

/** The scorers of one side, each once with all his goals. A goal of an unknown player stands alone. */
function scorers<T extends Incident>(goals: readonly T[]): SummaryLine<T>[] {
  const lines = new Map<number | T, SummaryLine<T>>()
  for (const goal of goals) {
    const scorer = goal.player?.id ?? goal
    const line = lines.get(scorer)
    if (line) line.incidents.push(goal)
    else {
      const name = goal.player?.shortName ?? goal.player?.name ?? missing
      lines.set(scorer, { name, incidents: [goal] })
    }
  }
  return [...lines.values()]
}

/** Who scored and who was sent off on one side. */
export function summaryOf<T extends Incident>(incidents: readonly T[], side: 'home' | 'away') {
  const own = incidents.filter((incident) => isOfHome(incident) === (side === 'home'))
  return {
    scorers: scorers(own.filter(isGoal)),
    sentOff: own
      .filter(isRedCard)
      .map((card): SummaryLine<T> => ({ name: bookedName(card), incidents: [card] })),
  }
}

type Pictures = { other: IncidentPicture; [incidentClass: string]: IncidentPicture }

const pictures: Record<string, Pictures> = {
  card: { red: 'redCard', yellowRed: 'secondYellow', other: 'yellowCard' },
  goal: { penalty: 'penaltyScored', ownGoal: 'ownGoal', other: 'goal' },
  substitution: { other: 'substitution' },
  penaltyShootout: { scored: 'shootoutScored', other: 'shootoutMissed' },
  inGamePenalty: { other: 'penaltyMissed' },
}

/** The picture of an incident; only what a side did has one. */
export function pictureOf(incident: Incident): IncidentPicture | undefined {
  const { incidentType, incidentClass } = incident
  if (incidentType === 'varDecision') return reviewOf(incident)[1]
  const choice = pictures[incidentType ?? '']
  return choice?.[incidentClass ?? ''] ?? choice?.other
}
