import { text } from '#/l10n/text'
import { type Counted, resultLetter } from './resultLetter'

/** Heads the column of a table that counts matches by how they ended. */
export const ResultHead = ({ of }: { of: Counted }) => (
  <th scope="col" aria-label={text(of)} title={text(of)}>
    {resultLetter(of)}
  </th>
)
