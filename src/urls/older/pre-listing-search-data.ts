import type { ListingSrData } from '../listing-search-data'

/** What an older search URL says. Its places are suburbs, regions, capital cities and states. */
export type PreListingSrData = Pick<
  ListingSrData,
  | 'locations'
  | 'listMode'
  | 'propertyTypes'
  | 'bedrooms'
  | 'bathrooms'
  | 'carparks'
  | 'priceFrom'
  | 'priceTo'
  | 'features'
  | 'sort'
  | 'page'
  | 'size'
  | 'includeSurrounding'
  | 'excludeUnderContract'
  | 'topLeftLatitude'
  | 'topLeftLongitude'
  | 'bottomRightLatitude'
  | 'bottomRightLongitude'
  | 'inspectionDate'
  | 'auctionDate'
> & {
  saleMethod?: string
  agencySlug?: string
}
