import goal from '#/assets/ball.svg'
import assist from '#/assets/incidents/assist.svg'
import doubtful from '#/assets/incidents/doubtful.svg'
import goalRuledIn from '#/assets/incidents/goal-ruled-in.svg'
import goalRuledOut from '#/assets/incidents/goal-ruled-out.svg'
import injured from '#/assets/incidents/injured.svg'
import missing from '#/assets/incidents/missing.svg'
import ownGoal from '#/assets/incidents/own-goal.svg'
import penaltyMissed from '#/assets/incidents/penalty-missed.svg'
import penaltyScored from '#/assets/incidents/penalty-scored.svg'
import penaltyWon from '#/assets/incidents/penalty-won.svg'
import redCard from '#/assets/incidents/red-card.svg'
import secondYellow from '#/assets/incidents/second-yellow.svg'
import shootoutMissed from '#/assets/incidents/shootout-missed.svg'
import shootoutScored from '#/assets/incidents/shootout-scored.svg'
import substitution from '#/assets/incidents/substitution.svg'
import substitutionIn from '#/assets/incidents/substitution-in.svg'
import suspended from '#/assets/incidents/suspended.svg'
import videoReview from '#/assets/incidents/var.svg'
import yellowCard from '#/assets/incidents/yellow-card.svg'

/** Square pictures of what happens in a match, drawn for 12 to 24 px on any ground. */
export const incidentPictures = {
  goal,
  ownGoal,
  penaltyScored,
  penaltyMissed,
  penaltyWon,
  assist,
  yellowCard,
  secondYellow,
  redCard,
  substitution,
  substitutionIn,
  videoReview,
  goalRuledIn,
  goalRuledOut,
  shootoutScored,
  shootoutMissed,
  injured,
  missing,
  suspended,
  doubtful,
}
export type IncidentPicture = keyof typeof incidentPictures
