import { expect, test } from 'vitest'
import { flagImageUrl, playerImageUrl, teamImageUrl } from './images'

test('only team 0 and the flag code "com" stand for nobody', () => {
  expect(teamImageUrl(0)).toBe('/images/wappen/small/515.png?lm=1456997255')
  expect(teamImageUrl(17)).toBe('/api/v1/team/17/image')
  expect(playerImageUrl(0)).toBe('/api/v1/player/0/image')

  expect(flagImageUrl(40, 'FR')).toBe('/media/img/flags/round/fr.png?size=40x&lossy=1')
  expect(flagImageUrl(18, 'com')).toBe('/media/img/flags/round/wo.png?size=120x&lossy=1')
  expect(flagImageUrl(18, 'COM')).toBe('/media/img/flags/round/com.png?size=18x&lossy=1')
  expect(flagImageUrl(18, '\ud83d')).toContain('/%EF%BF%BD.png')
  expect(flagImageUrl(18, '../x')).toBe('/media/img/flags/round/..%2Fx.png?size=18x&lossy=1')
})
