/*
 * Takes apart the path of a property's page and writes the part that names its state, suburb and
 * postcode; the last segment may hold a street address, a listing id or both.
 */
import { splitUrl } from './query-params'
import { slugify, slugToName } from './slugs'
import { toWholeNumber } from './whole-numbers'

export type PropertyLocation = {
  state: string | null | undefined
  suburbName: string | null | undefined
  postcode: string | number | null | undefined
}

/** The address in the path, which estimates and listings share. */
export const PropertyDetails = {
  getCommonDataFromOrbelAndListingDetailsUrl(url: string) {
    const [, address = ''] = splitUrl(url).path.split('/property/')
    const [state, suburbSegment = '', lastSegment = ''] = address.split('/')
    // Splits at the last dash: st-kilda-3182 gives st-kilda and 3182.
    const [, suburbSlug, postcode] = /^(.*)-(\d+)$/s.exec(suburbSegment) ?? []
    if (!state || !suburbSlug || !postcode) return undefined
    return {
      streetAddress: PropertyDetails.getStreetAddress(lastSegment),
      state,
      postcode,
      suburb: slugToName(suburbSlug),
      listingId: PropertyDetails.getListingId(lastSegment),
    }
  },

  // Takes the digits at the end: 12-smith-street-765 gives 765, 12-smith-street gives none. An id
  // of 0 counts as none.
  getListingId: (segment: string) => toWholeNumber(/\d+$/.exec(segment)?.[0]) || undefined,

  getStreetAddress(segment: string): string | undefined {
    // A segment that is only a number is a listing id without an address. Otherwise the id is cut
    // off, so 12-smith-street-765 gives 12 Smith Street.
    return toWholeNumber(segment) ? undefined : slugToName(segment.replace(/-\d+$/, ''))
  },

  getCommonLocationUrlForOrbelAndListingDetails: (data: PropertyLocation) =>
    `${(data.state ?? '').toLowerCase()}/${slugify(data.suburbName)}-${data.postcode ?? ''}/`,
}
