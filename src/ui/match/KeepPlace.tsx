import { Component, createRef, type ReactNode } from 'react'

interface KeepPlaceProps {
  /** Changes when something is put above the others. */
  first: number | undefined
  children: ReactNode
}

interface Place {
  row: Element
  top: number
}

/** A list of matches that may grow upwards: what is read stays where it is, also at the very top. */
export class KeepPlace extends Component<KeepPlaceProps> {
  private readonly list = createRef<HTMLDivElement>()

  override getSnapshotBeforeUpdate({ first }: KeepPlaceProps): Place | null {
    if (first === this.props.first) return null
    const edge = this.scroller()?.getBoundingClientRect().top ?? 0
    const isBelowEdge = (element: Element) => element.getBoundingClientRect().bottom > edge
    const group = [...(this.list.current?.querySelectorAll('[data-group]') ?? [])].find(isBelowEdge)
    const row = [...(group?.querySelectorAll('[data-match]') ?? [])].find(isBelowEdge)
    return row ? { row, top: row.getBoundingClientRect().top } : null
  }

  override componentDidUpdate(_props: KeepPlaceProps, _state: unknown, place: Place | null) {
    const scroller = this.scroller()
    if (place && scroller) {
      scroller.scrollTop += place.row.getBoundingClientRect().top - place.top
    }
  }

  private scroller = () => this.list.current?.closest('[data-scroller]')

  override render() {
    return <div ref={this.list}>{this.props.children}</div>
  }
}
