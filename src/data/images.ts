import { config } from '#/config'
import { path } from './request'

const image = (kind: string, id: number) => config.imageAddress + path`/api/v1/${kind}/${id}/image`

export const uniqueTournamentImageUrl = (id: number) => image('unique-tournament', id)
export const managerImageUrl = (id: number) => image('manager', id)
export const playerImageUrl = (id: number) => image('player', id)

/** Team 0 stands for a team without an id and has a neutral crest. */
export const teamImageUrl = (id: number) =>
  id === 0
    ? `${config.fallbackCrestAddress}/images/wappen/small/515.png?lm=1456997255`
    : image('team', id)

/** The code "com" stands for a missing country and gives the world flag, which comes in one size. */
export function flagImageUrl(size: number, code: string): string {
  const [name, pixels] = code === 'com' ? ['wo', 120] : [code.toLowerCase(), size]
  return (
    config.flagServiceAddress + path`/media/img/flags/round/${name}.png?size=${pixels}x&lossy=1`
  )
}
