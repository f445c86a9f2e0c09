import { useEffect } from 'react'
import { text } from '#/l10n/text'
import { subjectName } from '#/l10n/translated'
import { useNavigation } from '#/navigation/navigation'
import { topPage } from '#/navigation/wayBack'
import { tabTable } from './tabTable'

/** Names in the browser's title what the app shows. */
export function WindowTitle() {
  const title = useNavigation((place) => {
    const page = topPage(place)
    if (page) return 'name' in page ? subjectName(page.page, page.name) : text('search')
    const label = tabTable.find(({ name }) => name === place.tab)?.label() ?? ''
    // Where a label stands on the screen, its style gives it the capital that some lack.
    return label.charAt(0).toUpperCase() + label.slice(1)
  })

  useEffect(() => {
    document.title = title ? `${title} · Verdigrove` : 'Verdigrove'
  }, [title])

  return null
}
