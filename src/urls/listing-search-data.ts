import { ESaleMethod } from './enums'

/**
 * A place of a search. Which names are there tells what it is; names win over slugs, which are made
 * afresh whenever a URL is written.
 */
export type SearchLocation = {
  state: string
  locationId?: number
  suburbName?: string
  suburbNameSlug?: string
  postcode?: string
  streetName?: string
  streetNameSlug?: string
  city?: string
  citySlug?: string
  region?: string
  regionSlug?: string
  lgaName?: string
  lgaSlug?: string
  schoolName?: string
  schoolNameSlug?: string
  projectSlug?: string
}

export type MapBoxData = {
  topLeftLatitude?: number
  topLeftLongitude?: number
  bottomRightLatitude?: number
  bottomRightLongitude?: number
}

/** What the URL of a listing, new-development or school-catchment search says. */
export type ListingSrData = MapBoxData & {
  saleMethod?: string[]
  locations?: SearchLocation[]
  listMode?: string
  propertyTypes?: string[]
  bedrooms?: number
  bathrooms?: number
  carparks?: number
  exactBeds?: boolean
  exactBaths?: boolean
  exactCars?: boolean
  priceFrom?: number
  priceTo?: number
  landSizeFrom?: number
  landSizeTo?: number
  features?: string[]
  soldWithin?: string
  buildStatus?: string[]
  includeSurrounding?: boolean
  excludeUnderContract?: boolean
  includeOrbelProperties?: boolean
  listView?: boolean
  sort?: string
  page?: number
  size?: number
  zoom?: number
  inspectionDate?: string
  auctionDate?: string
  /** Which list a school's search shows; other searches have none. */
  pageType?: string
}

/** A link can name anything as its sale method. */
export const isSaleMethod = (text: string | undefined): text is ESaleMethod =>
  Object.values(ESaleMethod).some((method) => method === text)

/** Auctions are sales to a search. */
export function cleanSaleMethodsArray(saleMethods: readonly string[]): string[] {
  return [
    ...new Set(
      saleMethods.map((method) => (method === ESaleMethod.auction ? ESaleMethod.sale : method)),
    ),
  ]
}

/** A box is one only with all four corners; none of them lies on the equator or at Greenwich. */
export const hasMapBox = (data: MapBoxData) =>
  Boolean(
    data.topLeftLatitude &&
      data.topLeftLongitude &&
      data.bottomRightLatitude &&
      data.bottomRightLongitude,
  )

export const isLocationValid = (data: ListingSrData) =>
  Boolean(data.locations?.length) || hasMapBox(data)
