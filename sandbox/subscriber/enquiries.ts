import type { Day } from '../country/calendar'
import { estimateOf } from '../country/estimates'
import {
  addressOf,
  gnafIdOf,
  type Home,
  homeSlugOf,
  positionOfHome,
  streetAddressOf,
} from '../country/homes'
import { type Listing, liveListingOf } from '../country/listings'
import { type Place, slugOf } from '../country/places'
import { streetNameOf } from '../country/projects'
import { estimateRecord } from '../search/estimate-record'
import { listingRecord, placePath } from '../search/listing-record'
import { listingWithAgent, type ProjectSubject, subjectRecord } from './saved-items'

export type Sent<About> = { about: About; day: Day }

/** What a person asked agents, newest first, under the names the app reads. */
export type Enquiries = {
  enquiry: Sent<Listing | ProjectSubject>[]
  makeAnOffer: Sent<Listing>[]
  iLoveThisProperties: Sent<Home>[]
  appraisalProperties: Sent<Home>[]
}

export const noEnquiries = (): Enquiries => ({
  enquiry: [],
  makeAnOffer: [],
  iLoveThisProperties: [],
  appraisalProperties: [],
})

const DAY_MS = 86_400_000

const sentText = (day: Day) =>
  `Enquired on ${new Date(day * DAY_MS).toLocaleDateString('en-AU', {
    day: 'numeric',
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  })}`

const suburbOf = ({ name, state, postcode }: Place) => `${name}, ${state} ${postcode}`

export const aboutItem = ({ about, day }: Enquiries['enquiry'][number]) =>
  'project' in about
    ? {
        ...subjectRecord(about),
        streetName: streetNameOf(about.project),
        enquiredAt: sentText(day),
      }
    : aboutListing({ about, day })

export const aboutListing = ({ about: listing, day }: Sent<Listing>) => ({
  ...listingWithAgent(listing),
  seoSlug: homeSlugOf(listing.home),
  fullAddress: [
    listing.isStreetHidden ? '' : streetAddressOf(listing.home),
    suburbOf(listing.place),
  ]
    .filter(Boolean)
    .join(', '),
  gnafId: gnafIdOf(listing.home),
  ...(listing.status === 'Withdrawn' ? { isWithdrawn: true } : {}),
  ...(listing.status === 'Leased' ? { isLeased: true } : {}),
  enquiredAt: sentText(day),
})

/** A home that need not be for sale, with what it may be worth. */
export function aboutHome({ about: home, day }: Sent<Home>) {
  const { avmLow, avmHigh, streetAddress, ...estimate } = estimateRecord(estimateOf(home))
  const live = liveListingOf(home)
  const listing = live && listingRecord(live)
  const { streetName, ...numbers } = addressOf(home)
  return {
    ...estimate,
    ...numbers,
    streetName,
    streetAddress: streetName,
    location: positionOfHome(home),
    ...(avmLow && avmHigh
      ? {
          avmEstimate: { avmLow, avmHigh, avmConfidenceBand: estimate.avmConfidenceBand },
          AvmEstimatedPrice: { Minimum: avmLow, Maximum: avmHigh },
        }
      : {}),
    ...(listing
      ? {
          onMarketListing: {
            id: listing.id,
            agencyId: listing.agencyId,
            saleMethod: listing.saleMethod,
          },
          listingDetailLink: listing.listingDetailLink,
        }
      : {}),
    orbelDetailLink: `/property${placePath(home.place)}${slugOf(streetAddress ?? '')}/`,
    enquiredAt: sentText(day),
  }
}
