import type { Loose } from './api-record'

/** An article of the portal's news pages. */
export type NewsArticleRecord = Loose<{
  /** A whole address, or a path on the portal's site. */
  href: string
  thumbnail: string
  title: string
  /** In milliseconds, or as the text to show. */
  date: number | string
}>
