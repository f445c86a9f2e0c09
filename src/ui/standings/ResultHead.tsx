import { current } from '#/l10n/locale'
import { text } from '#/l10n/text'

const letters = {
  matches: { usual: 'P', spanish: 'PJ' },
  wins: { usual: 'W', spanish: 'PG' },
  draws: { usual: 'D', spanish: 'PE' },
  losses: { usual: 'L', spanish: 'PP' },
}

/** Heads the column of a table that counts matches by how they ended. */
export const ResultHead = ({ of }: { of: keyof typeof letters }) => (
  <th scope="col" aria-label={text(of)} title={text(of)}>
    {letters[of][current.locale === 'es' ? 'spanish' : 'usual']}
  </th>
)
