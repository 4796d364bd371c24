/**
 * Holds the fixed words of the site: sale methods, property types, sort orders, article categories
 * and the like. Most groups are a constant object with a type of the same name, so one import
 * serves both as value and as type. The property type tables pair a URL slug with a display name,
 * and the article lists hold bare slugs. Many of these strings are matched against URLs, so
 * changing one alters which links are understood.
 */
export const ESaleMethod = {
  lease: 'Lease',
  sale: 'Sale',
  sold: 'Sold',
  auction: 'Auction',
} as const
/**
 * The union of the object's values, not of its keys: "Lease" fits, "lease" does not. The other
 * types built this way follow the same rule.
 */
export type ESaleMethod = (typeof ESaleMethod)[keyof typeof ESaleMethod]

/**
 * First path segment of a listing search. The words differ from those in ESaleMethod: "for-rent"
 * is read as "Lease", and "all" lets the query name the methods.
 */
export const ESaleMethodSlug = {
  sale: 'for-sale',
  rent: 'for-rent',
  sold: 'sold-properties',
  all: 'all',
} as const
export type ESaleMethodSlug = (typeof ESaleMethodSlug)[keyof typeof ESaleMethodSlug]

export const EListingCategories = {
  Residential: 'Residential',
  Business: 'Business',
} as const
export type EListingCategories = (typeof EListingCategories)[keyof typeof EListingCategories]

/**
 * "Apartment" and "Apartment & Unit" are separate values. The tables CPropertyTypes and
 * UpdatedCPropertyTypes lead only to the second.
 */
export const EPropertyTypes = {
  newDevelopmentApartment: 'Apartment',
  house: 'House',
  apartmentAndUnit: 'Apartment & Unit',
  studio: 'Studio',
  townhouse: 'Townhouse',
  land: 'Land',
  villa: 'Villa',
  rural: 'Rural',
} as const
export type EPropertyTypes = (typeof EPropertyTypes)[keyof typeof EPropertyTypes]

/** The older listing-search links keep apartments and units apart. */
export const EPreviousPropertyTypes = {
  house: 'House',
  apartment: 'Apartment',
  unit: 'Unit',
  studio: 'Studio',
  townhouse: 'Townhouse',
  land: 'Land',
  villa: 'Villa',
  rural: 'Rural',
} as const
/**
 * Shares values such as "House" with EPropertyTypes, and TypeScript lets those pass between the
 * two types. "Unit" exists only here and "Apartment & Unit" only there.
 */
export type EPreviousPropertyTypes =
  (typeof EPreviousPropertyTypes)[keyof typeof EPreviousPropertyTypes]

/**
 * A second name for the same object, so a change to EPreviousPropertyTypes shows here too.
 */
export const ESourcePropertyTypes = EPreviousPropertyTypes
export type ESourcePropertyTypes = EPreviousPropertyTypes

/**
 * One row of a lookup table; the same display name can have another slug in another table.
 */
export type PropertyTypeSlug = { readonly slug: string; readonly displayName: string }

/** Path segment of a listing search for a single property type. */
export const CPropertyTypes: readonly PropertyTypeSlug[] = [
  { slug: 'houses', displayName: EPropertyTypes.house },
  { slug: 'apartments', displayName: EPropertyTypes.apartmentAndUnit },
  { slug: 'studios', displayName: EPropertyTypes.studio },
  { slug: 'townhouses', displayName: EPropertyTypes.townhouse },
  { slug: 'land', displayName: EPropertyTypes.land },
  { slug: 'villas', displayName: EPropertyTypes.villa },
  { slug: 'rural', displayName: EPropertyTypes.rural },
]

/** Values of the query key "propertyTypes". */
export const UpdatedCPropertyTypes: readonly PropertyTypeSlug[] = [
  { slug: 'House', displayName: EPropertyTypes.house },
  { slug: 'Apartment', displayName: EPropertyTypes.apartmentAndUnit },
  { slug: 'Studio', displayName: EPropertyTypes.studio },
  { slug: 'Townhouse', displayName: EPropertyTypes.townhouse },
  { slug: 'Land', displayName: EPropertyTypes.land },
  { slug: 'Villa', displayName: EPropertyTypes.villa },
  { slug: 'Rural', displayName: EPropertyTypes.rural },
]

/**
 * Here "apartments" means "Apartment" and "units" has a row of its own, whereas CPropertyTypes
 * reads "apartments" as "Apartment & Unit". Looking a slug up in the wrong table therefore gives
 * another type.
 */
export const CPreviousPropertyTypes: readonly PropertyTypeSlug[] = [
  { slug: 'houses', displayName: EPreviousPropertyTypes.house },
  { slug: 'apartments', displayName: EPreviousPropertyTypes.apartment },
  { slug: 'units', displayName: EPreviousPropertyTypes.unit },
  { slug: 'studios', displayName: EPreviousPropertyTypes.studio },
  { slug: 'townhouses', displayName: EPreviousPropertyTypes.townhouse },
  { slug: 'land', displayName: EPreviousPropertyTypes.land },
  { slug: 'villas', displayName: EPreviousPropertyTypes.villa },
  { slug: 'rural', displayName: EPreviousPropertyTypes.rural },
]

/**
 * These are display texts with spaces and capitals, not slugs.
 */
export const EListingStatus = {
  sold: 'Sold',
  onMarket: 'On Market',
  withdrawn: 'Withdrawn',
  leased: 'Leased',
  underContract: 'Under Contract',
  comingSoon: 'Coming Soon',
} as const
export type EListingStatus = (typeof EListingStatus)[keyof typeof EListingStatus]

export const EListingEntityType = {
  project: 'project',
  listing: 'listing',
} as const
export type EListingEntityType = (typeof EListingEntityType)[keyof typeof EListingEntityType]

export const EListModeForListingSr = {
  list: 'list',
  map: 'map',
  inspection: 'inspection',
  auction: 'auction',
} as const
export type EListModeForListingSr =
  (typeof EListModeForListingSr)[keyof typeof EListModeForListingSr]

/**
 * Field and direction are joined by a hyphen. "updatedAt-desc" keeps its capital, so lower-casing
 * a sort value would stop it from matching.
 */
export const EListingSortTypes = {
  recommended: 'recommended',
  priceAsc: 'price-asc',
  priceDesc: 'price-desc',
  dateDesc: 'date-desc',
  updatedAtDesc: 'updatedAt-desc',
  suburbAsc: 'suburb-asc',
  suburbDesc: 'suburb-desc',
  bedroomsDesc: 'bedrooms-desc',
  bedroomsAsc: 'bedrooms-asc',
} as const
export type EListingSortTypes = (typeof EListingSortTypes)[keyof typeof EListingSortTypes]

/**
 * Agencies and agents have separate sort orders; only "recommended" and "sold" are in both.
 */
export const EAgencySrSortTypes = {
  recommended: 'recommended',
  sold: 'sold',
  forSale: 'for-sale',
  forRent: 'for-rent',
} as const
export type EAgencySrSortTypes = (typeof EAgencySrSortTypes)[keyof typeof EAgencySrSortTypes]

export const EAgentSrSortTypes = {
  recommended: 'recommended',
  sold: 'sold',
  medianSoldPrice: 'median-sold-price',
  medianDaysOnMarket: 'median-days-on-market',
  totalSales: 'total-sales',
} as const
export type EAgentSrSortTypes = (typeof EAgentSrSortTypes)[keyof typeof EAgentSrSortTypes]

/**
 * "any" is a value of its own and not the same as a missing period. The others start with a digit
 * but are text, such as "3months".
 */
export const ESoldTimePeriod = {
  any: 'any',
  threeMonths: '3months',
  sixMonths: '6months',
  oneYear: '1year',
  twoYears: '2years',
  threeYears: '3years',
  fiveYears: '5years',
} as const
export type ESoldTimePeriod = (typeof ESoldTimePeriod)[keyof typeof ESoldTimePeriod]

export const EBuildStatus = {
  isNewConstruction: 'isNewConstruction',
  isHomeAndLand: 'isHomeAndLand',
} as const
export type EBuildStatus = (typeof EBuildStatus)[keyof typeof EBuildStatus]

/**
 * Has the same values as EAgencySource, so the compiler won't notice when one type is used in
 * place of the other.
 */
export const EListingSource = {
  tolv: 'TOLV',
  halvo: 'HALVO',
} as const
export type EListingSource = (typeof EListingSource)[keyof typeof EListingSource]

export const EAgencySource = {
  tolv: 'TOLV',
  halvo: 'HALVO',
} as const
export type EAgencySource = (typeof EAgencySource)[keyof typeof EAgencySource]

export const EEmailType = {
  welcomeEmail: 'welcomeEmail',
  listingInquiry: 'listingInquiry',
  orbelAppraisal: 'orbelAppraisal',
  homeLoanInquiry: 'homeLoanInquiry',
  resetPassword: 'resetPassword',
  findAgent: 'findAgent',
  propertyReview: 'propertyReview',
  conveyance: 'conveyance',
  adDevelopmentInquiry: 'adDevelopmentInquiry',
} as const
export type EEmailType = (typeof EEmailType)[keyof typeof EEmailType]

/**
 * The values are path segments and also the keys under which the subcategories are found. They are
 * compared with slugified text, so a new one must be written as slugify would leave it.
 */
export const EArticleCategory = {
  news: 'news',
  halvoLiving: 'halvo-living',
  editorsPicks: 'editors-picks',
  guidesAndInsights: 'guides-insights',
  moneyAndMarkets: 'money-markets',
} as const
export type EArticleCategory = (typeof EArticleCategory)[keyof typeof EArticleCategory]

/**
 * A slug added to this or another subcategory list is no longer read as an article: "/news/vic/"
 * is refused by the article reader because "vic" stands here.
 */
export const newsSubCategories: readonly string[] = [
  'national',
  'vic',
  'tas',
  'qld',
  'nsw',
  'wa',
  'sa',
]

/**
 * The category's own slug is among its subcategories, which makes "/editors-picks/editors-picks/"
 * a valid category page.
 */
export const editorsPicksSubCategories: readonly string[] = ['editors-picks', 'breaking']

export const guidesAndInsightsSubCategories: readonly string[] = [
  'selling',
  'buying',
  'first-home-buyers',
  'moving',
  'investing',
  'renting',
  'agent-halvo',
]

export const moneyAndMarketsSubCategories: readonly string[] = [
  'finance',
  'home-loans',
  'budgeting',
  'interest-rates',
  'affordability',
  'industry-insights',
  'stamp-duty',
]

/**
 * Words such as "auctions" and "postcodes" are article topics here and have no link to the auction
 * or location data.
 */
export const halvoLivingSubCategories: readonly string[] = [
  'design-and-decor',
  'celebrity',
  'insider-listing',
  'style-files',
  'postcodes',
  'architecture',
  'eco-friendly-and-sustainable',
  'unique-homes',
  'auctions',
  'renovation',
  'sponsored',
]

/**
 * Binds a state's short code and full name to one city and its id.
 */
export type StateAndCity = {
  /**
   * Upper case, while the auction reader returns states in lower case; compare them without regard
   * to case.
   */
  readonly state: string
  readonly stateFullName: string
  readonly city: string
  /**
   * Written out in each row and not taken from the position, so the rows can be reordered without
   * changing an id.
   */
  readonly locationId: number
}

/**
 * One row for each state or territory, with ids 1 to 8 used once each.
 */
export const CStatesAndCities: readonly StateAndCity[] = [
  { state: 'NSW', stateFullName: 'New South Wales', city: 'Sydney', locationId: 1 },
  { state: 'VIC', stateFullName: 'Victoria', city: 'Melbourne', locationId: 2 },
  { state: 'TAS', stateFullName: 'Tasmania', city: 'Hobart', locationId: 3 },
  { state: 'NT', stateFullName: 'Northern Territory', city: 'Darwin', locationId: 4 },
  { state: 'SA', stateFullName: 'South Australia', city: 'Adelaide', locationId: 5 },
  { state: 'WA', stateFullName: 'Western Australia', city: 'Perth', locationId: 6 },
  { state: 'QLD', stateFullName: 'Queensland', city: 'Brisbane', locationId: 7 },
  { state: 'ACT', stateFullName: 'Australian Capital Territory', city: 'Canberra', locationId: 8 },
]
