import {
  type ApiAnswer,
  type Corners,
  entriesWith,
  type GeoPoint,
  isPosition,
  type ListingPinRecord,
  type ListingRecord,
  type ListingSrResponse,
  type ProjectRecord,
  type SearchItem,
  type Sent,
} from '../records'
import { projectHomeLink } from './project-homes'

/** An answer without any data has not searched: it is a refusal, not "nothing found". */
export function completeAnswer<Data, Whole>(
  answer: { success?: boolean; message?: string; data?: Data } | undefined,
  complete: (data?: Data) => Whole,
): ApiAnswer<Whole> {
  const { success = true, data } = answer ?? {}
  return { ...answer, success: success && data !== undefined, data: complete(data) }
}

/** The results as the rest of the app relies on them, whatever the back end has left out. */
export function completeResults(sent: Sent<ListingSrResponse> = {}): ListingSrResponse {
  const { locationESRecords, schoolInfo, localExpert, ...rest } = sent
  const listings = completeHomes(sent.listings)
  const pins = entriesWith(sent.pins, 'id').map(completePin)
  const estimates = entriesWith(sent.orbelProperties?.data, 'seoSlug').map(placed)
  return {
    ...rest,
    listings,
    pins,
    pinsTotal: sent.pinsTotal ?? pins.length,
    filterTotal: sent.filterTotal ?? sent.pinsTotal ?? Math.max(pins.length, listings.length),
    size: sent.size ?? sent.listings?.length ?? 0,
    orbelProperties: { total: sent.orbelProperties?.total ?? estimates.length, data: estimates },
    seoDescription: sent.seoDescription ?? '',
    ...(locationESRecords && { locationESRecords: locationESRecords.map(bounded) }),
    ...(schoolInfo && { schoolInfo: entriesWith(schoolInfo, 'id').map(placed).map(bounded) }),
    ...(localExpert && {
      localExpert: { ...localExpert, listings: completeListings(localExpert.listings) },
    }),
  }
}

/** A home without an id can be neither opened nor saved, and is left out. */
export const completeHomes = (sent?: Sent<SearchItem>[]): SearchItem[] =>
  entriesWith(sent, 'id').map((home) =>
    isProject(home)
      ? { ...placed(home), ...homesOf(home), entityType: 'project' }
      : { ...placed(home), entityType: 'listing' },
  )

export const completeListings = (sent?: readonly Sent<ListingRecord>[]): ListingRecord[] =>
  entriesWith(sent, 'id').map((listing) => ({ ...placed(listing), entityType: 'listing' }))

const completePin = (pin: Sent<ListingPinRecord> & { id: number }): ListingPinRecord => ({
  ...placed(pin),
  ...homesOf(pin),
  isListing: true,
  entityType: isProject(pin) ? 'project' : 'listing',
})

const isProject = (home: Sent<SearchItem | ListingPinRecord>): home is Sent<ProjectRecord> =>
  home.entityType ? home.entityType === 'project' : 'projectSlug' in home || 'properties' in home

/** Searches send all homes of a development, also hidden ones, and without the links that open them. */
const homesOf = ({
  properties,
  ...project
}: Sent<Pick<ProjectRecord, 'properties' | 'projectSlug'>>) => ({
  properties:
    properties &&
    entriesWith(properties, 'id')
      .filter(({ isHidden }) => !isHidden)
      .map((home) => ({ listingDetailLink: projectHomeLink(project, home), ...home })),
})

function placed<Thing extends { location?: Sent<GeoPoint> }>({ location, ...thing }: Thing) {
  return { ...thing, ...(isPosition(location) && { location }) }
}

function bounded<Place extends { coordinates?: number[][] }>({ coordinates, ...place }: Place) {
  return { ...place, ...(areCorners(coordinates) && { coordinates }) }
}

const areCorners = (points?: number[][]): points is Corners =>
  points?.length === 2 && points.every((point) => point.length === 2)
