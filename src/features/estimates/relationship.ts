import type { Maybe } from '#/core/records/api-record'
import { EFollowPropertyRelationship } from '#/core/tracking/records'

const { ownAndLive, investment, interested, renting } = EFollowPropertyRelationship

const isOneOf = (texts: readonly string[], relationship: Maybe<string>) =>
  texts.some((text) => text.toLowerCase() === relationship?.toLowerCase())

/** Whether somebody who tracks a home says that it is theirs. */
export const isOwner = (relationship: Maybe<string>): boolean =>
  isOneOf([ownAndLive, investment], relationship)

/** Those who say that they do not own the home have no equity in it. */
export const mayBeOwner = (relationship: Maybe<string>): boolean =>
  !isOneOf([interested, renting], relationship)
