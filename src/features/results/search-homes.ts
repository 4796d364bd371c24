import type { LocationRecord, SearchLocation } from '#/core/records/location'
import type { ApiAnswer, ListingSrResponse, SearchItem, SearchRequest } from '#/core/records/search'
import { post } from '#/shell/requests'

type HomesSearch = { location: LocationRecord; saleMethod: string }

const SEARCH = 'listings/search-result-page'

const slug = (name?: string) => name?.toLowerCase().replace(/[^a-z0-9]+/g, '-')

/** A place as the search request names it: by the keys that its kind of place has. */
function toSearchLocation(place: LocationRecord): SearchLocation {
  const state = place.state?.toLowerCase() ?? ''
  switch (place.locationType) {
    case 'suburb':
      return {
        state,
        suburbName: place.suburbName,
        suburbNameSlug: slug(place.suburbName),
        postcode: place.postcode,
      }
    case 'lga':
      return { state, lgaName: place.lgaName, lgaSlug: slug(place.lgaName) }
    case 'city':
    case 'region':
      return { state, city: place.city, citySlug: slug(place.city) }
    default:
      return { state }
  }
}

/** A part of the results; the first one comes with what the search found in all. */
type HomesPage = { homes: SearchItem[]; found?: ListingSrResponse }

export async function firstHomes({ location, saleMethod }: HomesSearch): Promise<HomesPage> {
  const request: SearchRequest = {
    saleMethod: [saleMethod],
    page: 1,
    locations: [toSearchLocation(location)],
  }
  const { data } = await post<ApiAnswer<ListingSrResponse>>(
    `${SEARCH}/listings-by-location`,
    request,
  )
  return { homes: data.listings, found: data }
}

export async function nextHomes(listingIds: number[], saleMethod: string): Promise<HomesPage> {
  const request = { listingIds, saleMethod }
  const { data } = await post<ApiAnswer<SearchItem[]>>(`${SEARCH}/listings-by-ids`, request)
  return { homes: data }
}
