/** The kind of rating that a page asks for. */
export const EFeedbackType = {
  STARS: 'stars',
  UP_DOWN: 'up_down',
} as const
export type EFeedbackType = (typeof EFeedbackType)[keyof typeof EFeedbackType]

/** Where the widget sits on the page. */
export const EFeedbackPosition = {
  MIDDLE_RIGHT: 'middleRight',
  MIDDLE_LEFT: 'middleLeft',
  BOTTOM_RIGHT: 'bottomRight',
  BOTTOM_LEFT: 'bottomLeft',
  BOTTOM_CENTER: 'bottomCenter',
} as const
export type EFeedbackPosition = (typeof EFeedbackPosition)[keyof typeof EFeedbackPosition]

/** On which pages the widget shows, and how persistent it may be. */
export type FeedbackConfigEntry = {
  id: number | string
  pagePath: string[]
  feedbackType: EFeedbackType
  isCommentEnabled?: boolean
  /** Shows it on every visit, whatever was answered or closed. */
  showFeedbackAgainInSameSession?: boolean
  /** After an answer on one page, still asks on the entry's other pages. */
  showFeedbackOnSimilarPages?: boolean
  /** Seconds that a close hides the widget on its page. */
  suppressTime?: number
}

/** What the visitor did with one entry. */
export type FeedbackState = {
  closeFeedbackPath: { path: string; time: string }[]
  hasBeenSubmitted: boolean
  submittedFeedbackPath: string[]
}

/** The visitor, as enquiries name them. */
export type FeedbackVisitor = { VisitorId?: string; UserId?: string | number }

export type FeedbackBody = {
  subscriberId?: string | number
  visitorId: string
  clarityUserId: string
  feedbackConfigurationId: FeedbackConfigEntry['id']
  feedbackType: EFeedbackType
  feedbackValue: string | number
  pagePath: string
  analytics?: FeedbackVisitor
}

export type FeedbackId = number | string

export type FeedbackAnswer = {
  success?: boolean
  message?: string
  error?: string
  data?: { id?: FeedbackId }
}
