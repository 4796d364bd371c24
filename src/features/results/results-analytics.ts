import {
  type DimensionValue,
  type EventDimensions,
  mapEventDimensions,
} from '#/analytics/dimensions'
import { EAnalyticsEventCategory } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { capitalizeEachWord, EModuleType, renderMulSearchLocation } from '#/core'
import { getListingSrPageType, getListingTierType } from '#/core/analytics/listing-words'
import type { LocalExpert } from '#/core/analytics/result-dimensions'
import type { ListingFilter, LocationRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import type { PanelFilter } from '#/features/search/listing-filter'
import { type ChosenLocation, getSchoolName } from '#/features/search/search-input'
import { AppStrings } from '#/theme/strings'
import { firstLetterCapital } from '#/ui/display/address-display'
import { removeHyphens } from '#/ui/display/formats'
import { isProject } from '#/ui/display/listing-kinds'
import { dateToUnixTimestamp, getInspectionAuctoinDateForMatomo } from '#/ui/display/property-times'
import { EListModeForListingSr } from '#/urls'

/** A home or a new development as the lists of a day and the local expert's have it. */
type ReportedListing = Loose<{
  id: number
  entityType: string
  projectSlug: string
  saleMethod: string
  rank: string
  agencyId: number
  agentId: readonly number[]
  state: string
  city: string
  lgaName: string
  suburbName: string
  postcode: string
  streetName: string
  streetAddress: string
  bedrooms: number
  bathrooms: number
  carparks: number
  bedroomText: string
  bathroomText: string
  carparkText: string
  landSize: number
  propertyTypes: readonly string[]
  primaryPropertyType: string
  listingSource: string
  agency: Loose<{ agencySource: string }>
  inspectionStart: string
  auctionAt: string
}>

type DayPageView = (
  places: Maybe<readonly ChosenLocation[]>,
  filter: PanelFilter & { sort?: string },
  page: number,
  dayLink: Maybe<string>,
  moduleType: EModuleType,
) => void

export const viewInspectionPageViewPost: DayPageView = (
  places,
  filter,
  page,
  dayLink,
  moduleType,
) => {
  if (!places) return
  trackMatomoPageView({
    customTitle: AppStrings.inspectionPageMatomo,
    customUrl: customUrl.listingsInspection,
    customInformation: mapEventDimensions({
      ...describeDaySearch(places, filter, page),
      state: places[0]?.state?.toUpperCase(),
      propertyType: filter.propertyTypes[0] || 'Any',
      dateTime:
        dayLink &&
        getInspectionAuctoinDateForMatomo(dayLink, moduleType, EListModeForListingSr.inspection),
    }),
  })
}

export const viewAuctionPageViewPost: DayPageView = (places, filter, page, dayLink, moduleType) => {
  if (!places) return
  trackMatomoPageView({
    customTitle: AppStrings.auctionPageMatomo,
    customUrl: customUrl.listingsAuction,
    customInformation: mapEventDimensions({
      ...describeDaySearch(places, filter, page),
      state: places[0]?.state,
      propertyType: getOnly(filter.propertyTypes),
      dateTime:
        dayLink &&
        getInspectionAuctoinDateForMatomo(dayLink, moduleType, EListModeForListingSr.auction),
    }),
  })
}

function describeDaySearch(
  places: readonly ChosenLocation[],
  filter: PanelFilter & { sort?: string },
  page: number,
): EventDimensions {
  const [place] = places
  return {
    listingType: filter.saleMethod.toUpperCase(),
    city: place?.city,
    lgaName: place?.lgaName,
    suburb: firstLetterCapital(place?.suburbName),
    bedroom: filter.bedrooms || 'Any',
    bathroom: filter.bathrooms || 'Any',
    carpark: filter.carparks || 'Any',
    postCode: place?.postcode,
    propertyTypeMul: joinSeveral(filter.propertyTypes),
    lowerPrice: filter.priceFrom || 'Any',
    upperPrice: filter.priceTo || 'Any',
    // Only a search that takes in the surrounding suburbs says so.
    includeSurrSuburb: filter.includeSurrounding || undefined,
    suburbMul: nameSeveral(places),
    pageNo: page,
    sortBy: filter.sort,
    minLandArea: filter.landSizeFrom || 'Any',
    maxLandArea: filter.landSizeTo || 'Any',
    street: place?.streetName,
    features: filter.features.join(' || '),
  }
}

const nameSeveral = (places: readonly Loose<Pick<ChosenLocation, 'state'>>[]): string =>
  renderMulSearchLocation(places.map((place) => ({ ...place, state: place.state ?? '' }))).join(
    '||',
  )

const getOnly = (types: Maybe<readonly string[]>) => (types?.length === 1 ? types[0] : undefined)

const joinSeveral = (types: Maybe<readonly string[]>) =>
  types && types.length > 1 ? types.join('||') : undefined

const categoryOf = (listing: ReportedListing) =>
  isProject(listing) ? EAnalyticsEventCategory.NewDevelopments : EAnalyticsEventCategory.Listings

const describePlace = (
  place: Loose<Pick<LocationRecord, 'state' | 'city' | 'lgaName' | 'suburbName' | 'postcode'>>,
): EventDimensions => ({
  state: place.state,
  city: place.city,
  lgaName: place.lgaName,
  suburb: firstLetterCapital(place.suburbName),
  postCode: place.postcode,
})

const describeListing = (listing: ReportedListing): EventDimensions => ({
  ...describePlace(listing),
  listingId_GnafId: listing.id,
  listingType: listing.saleMethod && getListingSrPageType([listing.saleMethod]),
  tierType: listing.rank && getListingTierType(listing.rank),
  agencyId: listing.agencyId,
  agentId: listing.agentId?.[0],
  bedroom: listing.bedrooms,
  bathroom: listing.bathrooms,
  carpark: listing.carparks,
  propertyType: getOnly(listing.propertyTypes),
  listingSource: listing.listingSource,
  agencySource: listing.agency?.agencySource,
})

function send(category: string, action: string, dimensions: EventDimensions) {
  trackMatomoEvent({
    customEventCategory: category,
    customEventAction: action,
    customInformation: mapEventDimensions(dimensions),
  })
}

export function listingsInSearchResult(listing: Maybe<ReportedListing>): void {
  if (!listing) return
  const home = isProject(listing)
    ? {
        ...describePlace(listing),
        listingId_GnafId: listing.projectSlug,
        bedroomRange: listing.bedroomText,
        bathroomRange: listing.bathroomText,
        carparkRange: listing.carparkText,
      }
    : { ...describeListing(listing), street: listing.streetName }
  send(categoryOf(listing), AppStrings.InSearchResult, {
    ...home,
    propertyType: listing.primaryPropertyType,
    propertyTypeMul: joinSeveral(listing.propertyTypes),
  })
}

export function saveInspectionTimeTrackEvent(listing: Maybe<ReportedListing>): void {
  if (!listing) return
  send(categoryOf(listing), AppStrings.saveInspectionTime, {
    ...describeListing(listing),
    ...(isProject(listing) && { listingId_GnafId: listing.projectSlug }),
    ...describeEvent(listing, listing.inspectionStart),
  })
}

export function saveAuctionTimeTrackEvent(listing: Maybe<ReportedListing>): void {
  if (!listing) return
  send(EAnalyticsEventCategory.Listings, AppStrings.saveAuctionTime, {
    ...describeListing(listing),
    ...describeEvent(listing, listing.auctionAt),
  })
}

const describeEvent = (
  { streetAddress, landSize }: ReportedListing,
  time: Maybe<string>,
): EventDimensions => ({
  dateTime: time && dateToUnixTimestamp(time),
  street: streetAddress,
  landSize,
})

export function inSearchResultTrackEvent(
  place: Maybe<LocationRecord & Pick<ReportedListing, 'listingSource' | 'agency'>>,
): void {
  if (!place) return
  send(AppStrings.locationProfileMatomoCategory, AppStrings.inSearchResult, {
    ...describePlace(place),
    listingSource: place.listingSource,
    agencySource: place.agency?.agencySource,
  })
}

/** One home of the local expert was shown or pressed, as the action says. */
export function localExpertListingTrackEvent(
  listing: Maybe<ReportedListing>,
  expert: Maybe<Pick<LocalExpert, 'agencySource'>>,
  action: string,
): void {
  if (!listing) return
  send(EAnalyticsEventCategory.Listings, action, {
    ...describeListing(listing),
    street: removeHyphens(listing.streetAddress),
    agencySource: expert?.agencySource,
  })
}

export function agentDisplayLocalExpertTrackEvent(
  expert: Maybe<Loose<Pick<LocalExpert, 'listings' | 'agencySource'>>>,
): void {
  if (!expert) return
  const [listing] = expert.listings ?? []
  send(AppStrings.agent, AppStrings.displayLocalExpert, {
    ...(listing && describePlace(listing)),
    state: listing?.state?.toUpperCase(),
    agencyId: listing?.agencyId,
    agencySource: expert.agencySource,
  })
}

/** The reminder to save the search was closed, or the search was saved. */
export function trackDismissSaveSearchCTAClick(
  place: Maybe<LocationRecord>,
  filters: ListingFilter,
  moduleType: EModuleType,
): void {
  if (!place) return
  const { saleMethod, locations = [] } = filters
  const category =
    moduleType === EModuleType.SCHOOL
      ? EAnalyticsEventCategory.SchoolCatchment
      : EAnalyticsEventCategory.Listings
  const school: DimensionValue = getSchoolName({ locations })
  send(category, AppStrings.dismissSaveSearchCTAClick, {
    listingType: getListingSrPageType(saleMethod),
    state: place.state?.toUpperCase(),
    city: capitalizeEachWord(place.city),
    lgaName: capitalizeEachWord(place.lgaName),
    suburb: capitalizeEachWord(place.suburbName),
    postCode: place.postcode,
    street: locations[0]?.streetName,
    suburbMul: nameSeveral(locations),
    schoolName: school,
  })
}
