import type { Category } from '../world/categories'
import type { Competition } from '../world/competitions'
import type { Season } from '../world/seasons'
import type { Stage } from '../world/stages'

export const sport = { id: 1, name: 'Football', slug: 'football' }

export const categoryObject = ({ id, name, slug, alpha2, flag, priority }: Category) => ({
  id,
  name,
  slug,
  alpha2,
  flag,
  priority,
  sport,
})

export const uniqueTournamentObject = ({ id, name, category, number }: Competition) => ({
  id,
  name,
  category: categoryObject(category),
  hasEventPlayerStatistics: true,
  userCount: Math.round(2_000_000 / number),
})

export const tournamentObject = ({ id, name, competition }: Stage) => ({
  id,
  name,
  category: categoryObject(competition.category),
  uniqueTournament: {
    id: competition.id,
    name: competition.name,
    hasEventPlayerStatistics: true,
  },
  priority: competition.category.priority,
})

export const seasonObject = ({ id, year, competition }: Season) => ({
  id,
  year,
  name: `${competition.name} ${year}`,
  editor: false,
})
