import type { LocationRecord } from '#/core/records/location'

export type SaleMethod = 'Sale' | 'Lease' | 'Sold'

export type SearchRoutes = {
  Search: undefined
  Results: { location: LocationRecord; saleMethod: SaleMethod }
}
