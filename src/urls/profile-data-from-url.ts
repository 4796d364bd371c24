/*
 * Reads the link of a location profile into its state and place. getProfileDataFromUrl picks the
 * first level that accepts the link, and that level's reader does the rest: getData splits the
 * path, checks the state and asks the subclass's getLocation for the place. A subclass sees the
 * second and third path segments and returns undefined to refuse them, which makes the whole
 * result undefined.
 */
import { type QueryParams, removeEmptyValues, splitUrl } from './query-params'
import { slugToName } from './slugs'
import { CommonHelpers } from './url-helpers'
import { UrlType } from './url-type'
import { toWholeNumber } from './whole-numbers'

/** A state's page has `state` alone; every other page adds the names of its own place. */
export type LocationProfileData = {
  state: string
  city?: string
  cityId?: number
  region?: string
  regionId?: number
  lgaName?: string
  suburb?: string
  postalCode?: string
  streetName?: string
  queryParams?: QueryParams
}

type Place = Omit<LocationProfileData, 'state' | 'queryParams'>

abstract class ProfileDataFromUrl {
  constructor(protected readonly url: string) {}

  protected abstract getLocation(second: string, third: string): Place | undefined

  getData(): LocationProfileData | undefined {
    const { path, query } = splitUrl(this.url)
    // '/vic/richmond-3121/' gives 'vic', 'richmond-3121' and ''. The defaults make a segment that
    // is absent look the same as the empty one after a closing slash.
    const [state, second = '', third = ''] = this.removeFirstSlashAndSplitOnSlash(path)
    if (!state || !CommonHelpers.isValidStateForLocationProfile(state)) return undefined
    const place = this.getLocation(second, third)
    // The empty object of a state's page passes this check; only undefined refuses the link.
    if (!place) return undefined
    const queryParams = CommonHelpers.decodeQueryParams(query)
    return removeEmptyValues({ state: state.toLowerCase(), ...place, queryParams })
  }

  removeFirstSlashAndSplitOnSlash(path: string): string[] {
    // If the leading slash stayed, the first part would be empty and be taken for the state.
    return path.replace(/^\//, '').split('/')
  }
}

export class DataFromProfileUrlWithState extends ProfileDataFromUrl {
  protected getLocation(): Place {
    return {}
  }
}

export class DataFromProfileUrlWithCity extends ProfileDataFromUrl {
  protected getLocation(second: string): Place | undefined {
    if (!UrlType.isCityProfile(second)) return undefined
    const { name, number } = splitNumberedSlug(second, '-city-')
    return { city: name, cityId: toWholeNumber(number) }
  }
}

export class DataFromProfileUrlWithRegion extends ProfileDataFromUrl {
  protected getLocation(second: string): Place | undefined {
    if (!UrlType.isRegionProfile(second)) return undefined
    const { name, number } = splitNumberedSlug(second, '-region-')
    return { region: name, regionId: toWholeNumber(number) }
  }
}

export class DataFromProfileUrlWithLga extends ProfileDataFromUrl {
  protected getLocation(second: string): Place | undefined {
    // The ending stays in the name: yarra-city-council becomes Yarra City Council.
    return second.endsWith('-council') ? { lgaName: slugToName(second) } : undefined
  }
}

export class DataFromProfileUrlWithSuburb extends ProfileDataFromUrl {
  protected getLocation(second: string, third: string): Place | undefined {
    // A third segment means a street's page, which the street reader handles.
    return third ? undefined : readSuburb(second)
  }
}

export class DataFromProfileUrlWithStreet extends ProfileDataFromUrl {
  protected getLocation(second: string, third: string): Place | undefined {
    const suburb = third ? readSuburb(second) : undefined
    return suburb && { ...suburb, streetName: slugToName(third) }
  }
}

/** The order decides, and it is not that of `getType`: councils come before suburbs and streets. */
const levels = [
  [UrlType.isStateProfile, DataFromProfileUrlWithState],
  [UrlType.isCityProfile, DataFromProfileUrlWithCity],
  [UrlType.isRegionProfile, DataFromProfileUrlWithRegion],
  [UrlType.isLgaProfile, DataFromProfileUrlWithLga],
  [UrlType.isSuburbProfile, DataFromProfileUrlWithSuburb],
  [UrlType.isStreetProfile, DataFromProfileUrlWithStreet],
] as const

export const DataFromAnyProfileUrl = {
  getProfileDataFromUrl(url: string): LocationProfileData | undefined {
    if (UrlType.isProfileLandingUrl(url)) return undefined
    // Only the first match is tried. If its reader then refuses the link, the result is undefined
    // and no later level gets a turn.
    const Reader = levels.find(([accepts]) => accepts(url))?.[1]
    return Reader && new Reader(url).getData()
  },
}

function readSuburb(slug: string): Place | undefined {
  if (!UrlType.isSuburbProfile(slug)) return undefined
  // The postcode stays text, so that 0800 keeps its zero.
  const { name, number } = splitNumberedSlug(slug, '-')
  return { suburb: name, postalCode: number }
}

function splitNumberedSlug(slug: string, separator: string) {
  // Cuts at the last separator, since a name may contain it too: st-kilda-3182 splits into St
  // Kilda and 3182. The separator must be present, as an index of -1 would cut the slug in the
  // wrong places; callers test the slug first.
  const end = slug.lastIndexOf(separator)
  return { name: slugToName(slug.slice(0, end)), number: slug.slice(end + separator.length) }
}
