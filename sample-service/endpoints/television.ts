import { countries } from '../world/countries'
import type { Match } from '../world/match'
import { Random } from '../world/random'
import { type Endpoints, found } from './endpoint'
import { knownMatch } from './match'

const channels = [
  'Canal Verde',
  'Sport Nord',
  'Kickoff TV',
  'Arena 1',
  'Arena 2',
  'Matchday Plus',
  'Stadium HD',
  'The Ninety',
]

/** The channels of each country that show a match, by the country's code; "US" where it is unknown. */
function channelsOf({ id }: Match): Record<string, number[]> {
  const channelIds = channels.map((_, index) => index + 1)
  return Object.fromEntries(
    countries.map(({ alpha2 }) => {
      const random = new Random('channels', id, alpha2)
      return [alpha2, random.shuffled(channelIds).slice(0, random.between(1, 3))]
    }),
  )
}

/** Where a match is shown. */
export const televisionEndpoints: Endpoints = {
  '/tv/event/{id}/country-channels': ({ now }, id) =>
    found(knownMatch(id, now), (match) => ({ countryChannels: channelsOf(match) })),
  '/tv/channel/{channelId}/event/{id}/votes': (_, channelId) =>
    found(channels[Number(channelId) - 1], (name) => ({
      tvChannelVotes: { tvChannel: { id: Number(channelId), name }, upvote: 12, downvote: 1 },
    })),
}
