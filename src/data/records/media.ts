import {
  flag,
  integer,
  type JsonObject,
  keyOf,
  listOf,
  type RecordOf,
  record,
  text,
} from '../record'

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

/** Every answer that lists videos has them under this key. */
export const mediaOf = (body: JsonObject) => keyOf(body, 'media', listOf(mediaItemFromJson))
