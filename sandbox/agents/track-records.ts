import { type Agency, type Agent, agencyOf, agentsOfListing } from '../country/agencies'
import type { HomeType } from '../country/homes'
import { kept } from '../country/kept'
import { type Listing, listingsOf } from '../country/listings'
import { neighboursOf } from '../country/nearby'
import type { Place } from '../country/places'

/** Flats of both names are one type to the agent search. */
export const typeNameOf = (type: HomeType) =>
  type === 'Apartment' || type === 'Unit' ? 'Apartment & Unit' : type

/** What is advertised in a place and was sold there in the past twelve months, by agency. */
const homesByAgency = kept(600, (place: Place) => {
  const byAgency = new Map<number, Listing[]>()
  for (const market of ['sale', 'lease', 'sold'] as const) {
    for (const listing of listingsOf(place, market)) {
      const id = agencyOf(listing)?.id
      if (id === undefined) continue
      const homes = byAgency.get(id)
      if (homes) homes.push(listing)
      else byAgency.set(id, [listing])
    }
  }
  return byAgency
})

export const homesInPlace = (agency: Agency, place: Place) =>
  homesByAgency(place).get(agency.id) ?? []

/** The homes of an agency, wherever they are. */
export const homesOfAgency = kept(300, (agency: Agency): Listing[] =>
  [agency.place, ...neighboursOf(agency.place)].flatMap((place) => homesInPlace(agency, place)),
)

export const homesOfAgent = (agent: Agent): Listing[] =>
  homesOfAgency(agent.agency).filter((listing) =>
    agentsOfListing(listing).some(({ id }) => id === agent.id),
  )

export const isSold = ({ market }: Listing) => market === 'sold'

export function medianOf(values: number[]): number | undefined {
  const sorted = [...values].sort((a, b) => a - b)
  return sorted[Math.floor(sorted.length / 2)]
}

/** Undisclosed prices tell nothing. */
export const medianPriceOf = (sold: Listing[]) =>
  medianOf(sold.filter(({ isPriceHidden }) => !isPriceHidden).map(({ price }) => price))

export const medianDaysOf = (sold: Listing[]) =>
  medianOf(sold.map(({ listedDaysAgo, soldDaysAgo }) => listedDaysAgo - soldDaysAgo))
