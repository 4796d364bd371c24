/** The search that a set of results came from: listings, new developments or school catchments. */
export const EModuleType = {
  HOME: 'HOME',
  PROJECT: 'PROJECT',
  SCHOOL: 'SCHOOL',
} as const
export type EModuleType = (typeof EModuleType)[keyof typeof EModuleType]

/** The second name of the same enum. */
export const EModuleTypeNew = EModuleType
export type EModuleTypeNew = EModuleType

/** The kind of page an analytics record is sent from. */
export const EAppsPageType = {
  ListingSr: 'ListingSr',
  NewDevHome: 'NewDevHome',
  NewDevSr: 'NewDevSr',
  NewDevParentDetail: 'NewDevParentDetail',
  NewDevChildDetail: 'NewDevChildDetail',
  SchoolSr: 'SchoolSr',
} as const
export type EAppsPageType = (typeof EAppsPageType)[keyof typeof EAppsPageType]

export const ELAScreen = {
  BuyHomePage: 'buy-home-page',
  RentHomePage: 'rent-home-page',
  SoldHomePage: 'sold-home-page',
} as const
export type ELAScreen = (typeof ELAScreen)[keyof typeof ELAScreen]

/** The listing type as analytics and page types carry it. */
export const EListingPageType = {
  buy: 'BUY',
  rent: 'RENT',
  sold: 'SOLD',
  auction: 'AUCTION',
} as const
export type EListingPageType = (typeof EListingPageType)[keyof typeof EListingPageType]

/** The tabs of the home search and of the recent searches. */
export const EListingCategory = {
  buy: 'Buy',
  rent: 'Rent',
  sold: 'Sold',
  estimate: 'Estimate',
} as const
export type EListingCategory = (typeof EListingCategory)[keyof typeof EListingCategory]
