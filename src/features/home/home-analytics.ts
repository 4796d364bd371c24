import { type EventDimensions, mapEventDimensions } from '#/analytics/dimensions'
import type { EAnalyticsEventCategory } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { capitalizeEachWord } from '#/core'
import {
  getListingSrPageType,
  getListingTierType,
  ifPageTypeSold,
} from '#/core/analytics/listing-words'
import type { TrackedListing } from '#/core/analytics/tracked-listing'
import type { Loose, Maybe } from '#/core/records/api-record'
import type { ChosenLocation } from '#/features/search/search-input'
import { tabSelectedForMatomo } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord } from '#/ui/display/common-helpers'
import { getOrbelImageSource } from '#/ui/pictures/listing-pictures'
import { ELocationType } from '#/ui/search/search-navigation'

type Address = Loose<{
  state: string
  city: string
  lgaName: string
  suburbName: string
  postcode: string
  streetAddress: string
}>

type TrackedEstimate = Address &
  Loose<{
    gnafId: string
    sponsor: Loose<{ agencyId: number }>
    bedrooms: number
    bathrooms: number
    carSpaces: number
    carparks: number
    propertyType: string
    sa1Code: string
    thirdPartyImage: Loose<{ type: string }>
  }>

type TrackedProject = Address &
  Loose<{
    projectSlug: string
    primaryPropertyType: string
    bedroomText: string
    bathroomText: string
    carparkText: string
  }>

/** The page view of the home screen, named after search tabs by their positions. */
export function homePageViewPost(tabs: readonly number[]): void {
  const names = tabSelectedForMatomo(tabs)
  if (!names) return
  trackMatomoPageView({
    customUrl: customUrl.homeBuy,
    customTitle: `${names.join(',')} ${AppStrings.Homepage}`,
    customInformation: {},
  })
}

export function featurePageTrackEvent(listing: Maybe<TrackedListing>): void {
  if (!listing) return
  send(AppStrings.listingHomeSearch, AppStrings.featureListing, {
    ...ofListing(listing),
    listingType: getPageType(listing.saleMethod),
  })
}

export function recentlyViewPageTrackEvent(listing: Maybe<TrackedListing>): void {
  if (!listing) return
  const { saleMethod, status } = listing
  send(AppStrings.listingHomeSearch, AppStrings.viewRecentProperty, {
    ...ofListing(listing),
    listingType: saleMethod && (ifPageTypeSold(status) ?? getPageType(saleMethod)),
  })
}

export function recentlyOrbelViewPageTrackEvent(estimate: Maybe<TrackedEstimate>): void {
  if (!estimate) return
  send(AppStrings.orbel, AppStrings.viewRecentProperty, {
    ...ofAddress(estimate),
    listingId_GnafId: estimate.gnafId,
    agencyId: estimate.sponsor?.agencyId,
    bedroom: estimate.bedrooms,
    bathroom: estimate.bathrooms,
    carpark: estimate.carSpaces || estimate.carparks,
    propertyType: estimate.propertyType,
    sa1Code: estimate.sa1Code,
    imageSource: getOrbelImageSource(estimate),
  })
}

export function recentlyProjectViewEvent(project: Maybe<TrackedProject>): void {
  if (!project) return
  send(AppStrings.trackKeyNewDevelopments, AppStrings.viewRecentProperty, {
    ...ofAddress(project),
    listingId_GnafId: project.projectSlug,
    state: project.state?.toUpperCase(),
    city: capitalizeFirstLetterOfEachWord(project.city),
    lgaName: capitalizeFirstLetterOfEachWord(project.lgaName),
    suburb: capitalizeFirstLetterOfEachWord(project.suburbName),
    propertyType: project.primaryPropertyType,
    bedroomRange: project.bedroomText,
    bathroomRange: project.bathroomText,
    carparkRange: project.carparkText,
  })
}

/** A search that opened the page of one place. The keyword is what was typed to find it. */
export function searchPageTrackEvent(
  keyword = '',
  place?: Maybe<ChosenLocation & { sa1Code?: string }>,
  category:
    | EAnalyticsEventCategory
    | typeof AppStrings.listingHomeSearch = AppStrings.listingHomeSearch,
): void {
  if (!place) return
  const isProject = place.locationType === ELocationType.projects
  send(category, AppStrings.searchEventTrack, {
    listingId_GnafId: isProject ? place.projectSlug : place.gnafId,
    state: place.state,
    city: capitalizeEachWord(place.city),
    lgaName: capitalizeEachWord(place.lgaName),
    suburb: capitalizeEachWord(place.suburbName),
    sa1Code: place.sa1Code,
    postCode: place.postcode,
    searchKeyword: keyword,
    street: capitalizeEachWord(place.streetName || place.streetAddress),
    ...(isProject && anyHome),
  })
}

/** New developments are searched without filters. */
const anyHome: EventDimensions = {
  propertyType: 'Any',
  lowerPrice: 'Any',
  upperPrice: 'Any',
  minLandArea: 'Any',
  maxLandArea: 'Any',
  bedroomRange: 'Any',
  bathroomRange: 'Any',
  carparkRange: 'Any',
  features: 'Any',
}

export function onPressBudgetModalTrackEvent({ min, max }: { min: number; max: number }): void {
  if (!min || !max) return
  send(AppStrings.common, AppStrings.AffordabilitySearchEventAction, {
    lowerPrice: min,
    upperPrice: max,
  })
}

export const userLocationTrackEvent = (): void =>
  send(AppStrings.listingHomeSearch, AppStrings.searchCurrentLocation, {})

const send = (category: string, action: string, dimensions: EventDimensions) => {
  trackMatomoEvent({
    customEventCategory: category,
    customEventAction: action,
    customInformation: mapEventDimensions(dimensions),
  })
}

const getPageType = (saleMethod: Maybe<string>) =>
  saleMethod ? getListingSrPageType([saleMethod]) : undefined

const ofAddress = (record: Address): EventDimensions => ({
  state: record.state,
  city: record.city,
  lgaName: record.lgaName,
  suburb: record.suburbName,
  postCode: record.postcode,
  street: record.streetAddress,
})

const ofListing = (listing: TrackedListing): EventDimensions => ({
  ...ofAddress(listing),
  listingId_GnafId: listing.id,
  tierType: listing.rank && getListingTierType(listing.rank),
  agencyId: listing.agencyId,
  agentId: listing.agentId?.[0],
  bedroom: listing.bedrooms,
  bathroom: listing.bathrooms,
  carpark: listing.carparks,
  propertyType: listing.primaryPropertyType,
  listingSource: listing.listingSource,
  agencySource: listing.agency?.agencySource,
})
