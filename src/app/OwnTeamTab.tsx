import { buzzerTiles } from '#/data/buzzerTiles'
import { queryClient } from '#/data/queryClient'
import { teamDetails, teamPerformance } from '#/data/team'
import { teamPresent } from '#/data/teamPresent'
import TeamPage from '#/features/team/TeamPage'
import { footballNews } from '#/ui/news/footballNews'

/** The team that the app is about. */
export const ownTeam = { id: 4781, name: 'Verdigrove' }

/** Its page, which has no way back: it is where the app begins. */
export const OwnTeamTab = () => <TeamPage {...ownTeam} isOwn />

/** Asks for what stands uppermost on it, so that the answers are on their way while it is drawn. */
export function askForOwnTeam(): void {
  const { id, name } = ownTeam
  queryClient.prefetchQuery(teamDetails(id))
  queryClient.prefetchQuery(teamPerformance(id))
  queryClient.prefetchQuery(teamPresent(id))
  queryClient.prefetchQuery(footballNews(name))
  queryClient.prefetchQuery(buzzerTiles)
}
