import { text } from '#/l10n/text'

const columns = ['matches', 'wins', 'draws', 'losses'] as const

/** Heads the column of a table that counts matches by how they ended. */
export const ResultHead = ({ of }: { of: (typeof columns)[number] }) => (
  <th scope="col" aria-label={text(of)} title={text(of)}>
    {text('P W D L').split(' ')[columns.indexOf(of)]}
  </th>
)
