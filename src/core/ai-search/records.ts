import type { SearchItem } from '../records'

export const EAiSearchPageType = {
  buy: 'BUY',
  rent: 'RENT',
} as const
export type EAiSearchPageType = (typeof EAiSearchPageType)[keyof typeof EAiSearchPageType]

export const EAiSearchResultCode = {
  SUCCESS: 'SUCCESS',
  SUCCESS_FALLBACK: 'SUCCESS_FALLBACK',
  ERROR_TIMEOUT: 'ERROR_TIMEOUT',
  SUCCESS_FILTERED: 'SUCCESS_FILTERED',
  ERROR: 'ERROR',
  ERROR_AUTH: 'ERROR_AUTH',
  SUCCESS_INTENT_MISSING: 'SUCCESS_INTENT_MISSING',
  SOMETHING_WENT_WRONG: 'SOMETHING_WENT_WRONG',
} as const
export type EAiSearchResultCode = (typeof EAiSearchResultCode)[keyof typeof EAiSearchResultCode]

export const EAiSearchFeedback = {
  up: 'up',
  down: 'down',
} as const
export type EAiSearchFeedback = (typeof EAiSearchFeedback)[keyof typeof EAiSearchFeedback]

export type AiSearchRequest = {
  /** What the visitor looks for, in their own words. */
  content: string
  saleMethod: string
  page: number
  size: number
  /** Names the search that a further page belongs to. */
  sessionId?: string
  /** The page it is asked from, for the analytics only. */
  url?: string
  visitorId: string
  clarityUserId?: string
  internalTesting?: boolean
}

export type AiSearchResponse = {
  listings: SearchItem[]
  metadata?: { sessionId?: string; totalCount?: number }
}

export type AiSearchFeedbackRequest = {
  feedback: EAiSearchFeedback
  visitorId: string
  clarityUserId?: string
}
