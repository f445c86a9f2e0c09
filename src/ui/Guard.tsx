import { Component, type ReactNode } from 'react'

interface GuardProps {
  children: ReactNode
  fallback?: ReactNode
}

/** Stands around every card and row: one odd answer leaves a gap, it never takes the page down. */
export class Guard extends Component<GuardProps, { failed: boolean }> {
  override state = { failed: false }

  static getDerivedStateFromError() {
    return { failed: true }
  }

  override componentDidCatch(error: unknown) {
    console.debug('Error Ocurred', error)
  }

  /** New contents get a new chance. */
  override componentDidUpdate(before: GuardProps) {
    if (this.state.failed && before.children !== this.props.children)
      this.setState({ failed: false })
  }

  override render() {
    return this.state.failed ? (this.props.fallback ?? null) : this.props.children
  }
}
