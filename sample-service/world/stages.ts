import { type Competition, competitionNumbered } from './competitions'
import { remember } from './remember'

/** A part of a competition with a table of its own: a league, one of its groups, the knock-out. */
export interface Stage {
  id: number
  name: string
  competition: Competition
  /** From 1 for a group; 0 for an undivided league and for the knock-out stage. */
  group: number
}

const stagesKept = 32

function stageOf(competition: Competition, group: number): Stage {
  const { name, groups } = competition
  const part = group > 0 ? `, Group ${String.fromCharCode(64 + group)}` : ', Knockout stage'
  return {
    id: competition.number * stagesKept + group,
    name: groups > 1 ? name + part : name,
    competition,
    group,
  }
}

/** All stages by number: first the undivided league or the knock-out stage, then the groups. */
export const stagesOf = remember((competition: Competition): Stage[] => {
  const amount = competition.groups > 1 ? competition.groups + 1 : 1
  return Array.from({ length: amount }, (_, group) => stageOf(competition, group))
})

export function stageWithId(id: number): Stage | null {
  const competition = competitionNumbered(Math.floor(id / stagesKept))
  return (competition && stagesOf(competition)[id % stagesKept]) ?? null
}
