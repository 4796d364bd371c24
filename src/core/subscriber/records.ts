import type { EListingEntityType } from '#/urls'

/** The signed-in user, as the app keeps it on the device. */
export type StoredUserRecord = {
  userId: number
  firstName: string
  lastName: string
  email: string
}

/** Some screens name a home by its id as text, others by the number. */
export type ItemId = number | string

/**
 * One item of the shortlist: a listing by its id as text, an estimate by its slug, a whole project,
 * or one home of a project.
 */
export type ShortlistChange =
  | { shortlistProperty: string; projectId?: undefined; projectPropertiesId?: undefined }
  | { shortlistProperty?: undefined; projectId: ItemId; projectPropertiesId?: ItemId }

type ShortlistNote = { note?: string; subscriberShortlistListingId?: number }

export type ShortlistedListing = ShortlistNote & { id?: number }

/** Without `projectPropertiesId` it is the whole project. */
export type ShortlistedProject = ShortlistNote & {
  projectId?: number
  projectPropertiesId?: number
}

export type ShortlistFriend = {
  firstName?: string
  projects?: { projectId?: number; projectPropertiesId?: number }[]
}

/** The user's shortlist as the server keeps it, with the friends who share theirs. */
export type SubscriberInfoRecord = {
  shortListings?: {
    listings?: ShortlistedListing[]
    projects?: ShortlistedProject[]
    /** Of the estimates. */
    seoSlugs?: string[]
    friendsDetails?: ShortlistFriend[]
  }
}

export type SaveNoteBody = {
  note: string
  entityType: EListingEntityType
  /** For one home of a project; its entity type is "project" as well. */
  projectPropertiesId?: ItemId
}

/** A home that was opened, for the list that the server keeps. */
export type RecentlyViewedEntry = {
  timestamp: number
  listingId?: ItemId
  projectId?: ItemId
  seoSlug?: string
}

/** `message` is written for the user. */
export type ShortlistAnswer = { success?: boolean; message?: string }

/** Without `response`, or with an id of 0, the note was not saved. */
export type SaveNoteAnswer = {
  success?: boolean
  message?: string
  response?: { subscriberShortlistListingId?: number }
}

export type CompareGroup = Record<string, unknown>
