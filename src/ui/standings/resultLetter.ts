import { text } from '#/l10n/text'

const counted = ['matches', 'wins', 'draws', 'losses'] as const
export type Counted = (typeof counted)[number]

/** What stands over a column that counts matches by how they ended: "W" over the wins. */
export const resultLetter = (of: Counted) => text('P W D L').split(' ')[counted.indexOf(of)] ?? ''
