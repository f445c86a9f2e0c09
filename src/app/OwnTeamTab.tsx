import TeamPage from '../features/team/TeamPage'

/** The team that the app is about. */
export const ownTeam = { id: 4781, name: 'Verdigrove' }

/** Its page, which has no way back: it is where the app begins. */
export const OwnTeamTab = () => <TeamPage {...ownTeam} isOwn />
