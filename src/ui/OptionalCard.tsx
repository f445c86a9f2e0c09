import { type QueryKey, type UseQueryOptions, useQuery } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { Card, type CardProps } from './Card'
import { Guard } from './Guard'
import { OptionalPart } from './OptionalPart'

interface OptionalCardProps<T, Key extends QueryKey> extends Omit<CardProps, 'children'> {
  /** What the card is about. */
  query: UseQueryOptions<T, Error, T, Key>
  /** What the card is likely to need, in CSS: its place is kept until it has its content. */
  height?: string
  /** Draws the content. What is null, false or the like leaves no empty card behind. */
  children: (data: T) => ReactNode
}

/** A card that may be missing without harm: it keeps its place while it waits, or leaves quietly. */
export const OptionalCard = <T, Key extends QueryKey>(props: OptionalCardProps<T, Key>) => (
  <Guard>
    <Asking {...props} />
  </Guard>
)

function Asking<T, Key extends QueryKey>(props: OptionalCardProps<T, Key>) {
  const { query, height, children, ...card } = props
  const place = (
    <Card {...card}>
      <div style={{ height }} />
    </Card>
  )
  return (
    <OptionalPart query={useQuery(query)} placeholder={height ? place : null}>
      {(data) => {
        const content = children(data)
        return !!content && <Card {...card}>{content}</Card>
      }}
    </OptionalPart>
  )
}
