import type { EventDimensions } from '#/analytics/dimensions'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoPageView } from '#/analytics/tracker'
import {
  getListingSrPageType,
  getListingTierType,
  ifPageTypeSold,
} from '#/core/analytics/listing-words'
import type { TrackedListing } from '#/core/analytics/tracked-listing'
import type { Loose, Maybe } from '#/core/records/api-record'
import { trackEvent } from '#/features/search/search-analytics'
import { tabSelectedForMatomo } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord } from '#/ui/display/common-helpers'
import { getOrbelImageSource } from '#/ui/pictures/listing-pictures'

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
  trackEvent(AppStrings.listingHomeSearch, AppStrings.featureListing, {
    ...ofListing(listing),
    listingType: getPageType(listing.saleMethod),
  })
}

export function recentlyViewPageTrackEvent(listing: Maybe<TrackedListing>): void {
  if (!listing) return
  const { saleMethod, status } = listing
  trackEvent(AppStrings.listingHomeSearch, AppStrings.viewRecentProperty, {
    ...ofListing(listing),
    listingType: saleMethod && (ifPageTypeSold(status) ?? getPageType(saleMethod)),
  })
}

export function recentlyOrbelViewPageTrackEvent(estimate: Maybe<TrackedEstimate>): void {
  if (!estimate) return
  trackEvent(AppStrings.orbel, AppStrings.viewRecentProperty, {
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
  trackEvent(AppStrings.trackKeyNewDevelopments, AppStrings.viewRecentProperty, {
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

export function onPressBudgetModalTrackEvent({ min, max }: { min: number; max: number }): void {
  if (!min || !max) return
  trackEvent(AppStrings.common, AppStrings.AffordabilitySearchEventAction, {
    lowerPrice: min,
    upperPrice: max,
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
