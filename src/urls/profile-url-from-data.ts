/*
 * Writes a location profile's record as its address, the counterpart of the readers in
 * profile-data-from-url. getUrl puts the state first, then the path from the subclass's
 * getLocation, then the query. UrlFromProfileData serves a record of unknown level: it lets
 * writerFor choose a class by the filled fields and borrows that class's getLocation.
 */
import type { LocationProfileData } from './profile-data-from-url'
import { encodeQueryParams } from './query-params'
import { slugify } from './slugs'

abstract class ProfileUrlFromData {
  static readonly baseUrl = '/'

  constructor(protected readonly data: LocationProfileData) {}

  /** The path after the state. */
  abstract getLocation(data: LocationProfileData): string

  getUrl(): string {
    const { state, queryParams } = this.data
    const location = this.getLocation(this.data)
    // Adds no slash after the location, so getLocation must return either an empty string or a
    // path that ends in one.
    return `${ProfileUrlFromData.baseUrl}${slugify(state)}/${location}${encodeQueryParams(queryParams ?? {})}`
  }
}

export class UrlFromProfileDataWithState extends ProfileUrlFromData {
  getLocation(): string {
    return ''
  }
}

export class UrlFromProfileDataWithCity extends ProfileUrlFromData {
  getLocation({ city, cityId }: LocationProfileData): string {
    return `${slugify(city)}-city-${cityId ?? ''}/`
  }
}

export class UrlFromProfileDataWithRegion extends ProfileUrlFromData {
  getLocation({ region, regionId }: LocationProfileData): string {
    return `${slugify(region)}-region-${regionId ?? ''}/`
  }
}

export class UrlFromProfileDataWithLga extends ProfileUrlFromData {
  getLocation({ lgaName }: LocationProfileData): string {
    return `${slugify(lgaName)}/`
  }
}

export class UrlFromProfileDataWithSuburb extends ProfileUrlFromData {
  getLocation({ suburb, postalCode }: LocationProfileData): string {
    return `${slugify(suburb)}-${postalCode ?? ''}/`
  }
}

export class UrlFromProfileDataWithStreet extends UrlFromProfileDataWithSuburb {
  override getLocation(data: LocationProfileData): string {
    return `${super.getLocation(data)}${slugify(data.streetName)}/`
  }
}

export class UrlFromProfileData extends ProfileUrlFromData {
  getLocation(data: LocationProfileData): string {
    // Calls getLocation and not getUrl, because the getUrl of this object already adds the state
    // and the query.
    return new (writerFor(data))(data).getLocation(data)
  }
}

function writerFor(data: LocationProfileData) {
  // The order decides when several places are filled: a record with city and suburb becomes the
  // city's page. A place that lacks its number is passed over, so a suburb without postcode ends
  // at the council or the state.
  if (data.city && data.cityId) return UrlFromProfileDataWithCity
  if (data.region && data.regionId) return UrlFromProfileDataWithRegion
  if (data.suburb && data.postalCode) {
    return data.streetName ? UrlFromProfileDataWithStreet : UrlFromProfileDataWithSuburb
  }
  return data.lgaName ? UrlFromProfileDataWithLga : UrlFromProfileDataWithState
}
