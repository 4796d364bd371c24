import type { SearchLocation } from '#/core/records/location'
import type { Market } from '../country/listings'
import type { Box } from '../country/nearby'

/** What a search asks for, read from whatever the request held. */
export type Search = {
  markets: Market[]
  onlyAuctions: boolean
  locations: SearchLocation[]
  box?: Box
  zoom: number
  sort: string
  page: number
  size: number
  onlyProjects: boolean
  withEstimates: boolean
  includeSurrounding: boolean
  excludeUnderContract: boolean
  propertyTypes: string[]
  features: string[]
  buildStatus: string[]
  priceFrom: number
  priceTo: number
  bedrooms: number
  bathrooms: number
  carparks: number
  exactBeds: boolean
  exactBaths: boolean
  exactCars: boolean
  landSizeFrom: number
  landSizeTo: number
  soldWithin: string
  /** "2025-03-08" or nothing. */
  inspectionDay: string
  auctionDay: string
}

type Body = Record<string, unknown>

const isBody = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const bodyOf = (value: unknown): Body => (isBody(value) ? value : {})

/** Numbers come as numbers or as texts. */
export function numberOf(value: unknown) {
  const number = typeof value === 'string' && value ? Number(value) : value
  return typeof number === 'number' && Number.isFinite(number) ? number : 0
}

export const textOf = (value: unknown) => (typeof value === 'string' ? value : '')

export const textsOf = (value: unknown): string[] =>
  (Array.isArray(value) ? value : [value]).filter(
    (entry): entry is string => typeof entry === 'string' && entry !== '',
  )

function boxOf(body: Body): Box | undefined {
  const [north, west, south, east] = [
    numberOf(body.topLeftLatitude),
    numberOf(body.topLeftLongitude),
    numberOf(body.bottomRightLatitude),
    numberOf(body.bottomRightLongitude),
  ] as const
  if (!north || !west || !south || !east) return undefined
  return {
    north: Math.max(north, south),
    south: Math.min(north, south),
    west: Math.min(west, east),
    east: Math.max(west, east),
  }
}

const MARKETS: Record<string, Market> = {
  Sale: 'sale',
  Auction: 'sale',
  Lease: 'lease',
  Sold: 'sold',
}

const LARGEST_PAGE = 100

export function readSearch(value: unknown): Search {
  const body = bodyOf(value)
  const saleMethods = textsOf(body.saleMethod)
  const markets = saleMethods.flatMap((method) => MARKETS[method] ?? [])
  return {
    markets: markets.length ? [...new Set(markets)] : ['sale'],
    onlyAuctions: saleMethods.length > 0 && saleMethods.every((method) => method === 'Auction'),
    locations: (Array.isArray(body.locations) ? body.locations : [])
      .filter(isBody)
      .map((location) => ({ ...location, state: textOf(location.state) })),
    box: boxOf(body),
    zoom: numberOf(body.zoom),
    sort: textOf(body.sort),
    page: Math.max(1, Math.floor(numberOf(body.page))),
    size: Math.min(LARGEST_PAGE, Math.floor(numberOf(body.size))) || 25,
    onlyProjects: body.onlyProject === true,
    withEstimates: body.includeOrbelProperties === true,
    includeSurrounding: body.includeSurrounding !== false,
    excludeUnderContract: body.excludeUnderContract === true,
    propertyTypes: textsOf(body.propertyTypes).filter((type) => type !== 'All'),
    features: [...textsOf(body.features), ...textsOf(body.keywords)],
    buildStatus: textsOf(body.buildStatus),
    priceFrom: numberOf(body.priceFrom),
    priceTo: numberOf(body.priceTo),
    bedrooms: numberOf(body.bedrooms),
    bathrooms: numberOf(body.bathrooms),
    carparks: numberOf(body.carparks),
    exactBeds: body.exactBeds === true,
    exactBaths: body.exactBaths === true,
    exactCars: body.exactCars === true,
    landSizeFrom: numberOf(body.landSizeFrom),
    landSizeTo: numberOf(body.landSizeTo),
    soldWithin: textOf(body.soldWithin),
    inspectionDay: textOf(body.inspectionStartAt).slice(0, 10),
    auctionDay: textOf(body.auctionAt).slice(0, 10),
  }
}
