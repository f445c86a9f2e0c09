import { flag, integer, type RecordOf, record, text } from '../record'

export const mediaItemFromJson = record(
  { title: text, url: text, thumbnailUrl: text, id: integer },
  {
    subtitle: text,
    mediaType: integer,
    doFollow: flag,
    keyHighlight: flag,
    createdAtTimestamp: integer,
    sourceUrl: text,
  },
)
export type MediaItem = RecordOf<typeof mediaItemFromJson>
