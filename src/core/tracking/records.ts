/** What the user has to do with a property that they follow; sent as it is shown. */
export const EFollowPropertyRelationship = {
  ownAndLive: 'I own and live at this property',
  renting: 'I rent at this property',
  investment: "It's my investment property",
  interested: "I'm interested in this property",
} as const
export type EFollowPropertyRelationship =
  (typeof EFollowPropertyRelationship)[keyof typeof EFollowPropertyRelationship]

/** How a home changed hands, as its history may name it. */
export const EClHistoryTransactionType = { sold: 'Sold', transferred: 'Transferred' } as const
export type EClHistoryTransactionType =
  (typeof EClHistoryTransactionType)[keyof typeof EClHistoryTransactionType]

/** Asks to follow the value of a home. */
export type TrackPropertyRequest = {
  /** Whether the user wants monthly updates. */
  sendNotification: boolean
  gnafId: string
  trackingType: 'property'
  /** One of the texts of `EFollowPropertyRelationship`. */
  propertyRelationship: string
  /** The visit that the request comes from. */
  analytics?: object
  /** The analytics category of the page. */
  e_c: string
}

/** An answer about tracked homes; one with `err` has failed. */
export type TrackPropertyResult<Data = unknown> = {
  success?: boolean
  data?: Data
  message?: string
  err?: unknown
}

/** The user's tracking of one home, which has a relationship while it is tracked. */
export type TrackPropertyStatus = {
  trackId: number | null
  gnafId: string
  propertyRelationship: string
}

export const notTracked: TrackPropertyStatus = {
  trackId: null,
  gnafId: '',
  propertyRelationship: '',
}
