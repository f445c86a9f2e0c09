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

  override render() {
    return this.state.failed ? (this.props.fallback ?? null) : this.props.children
  }
}
