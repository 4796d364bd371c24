import { mapEventDimensions, type NumberedDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoPageView } from '#/analytics/tracker'
import { getListingSrPageType, getListingTierType } from '#/core/analytics/listing-words'
import {
  getListingDetailsMatomoApiParams,
  type TrackedListing,
} from '#/core/analytics/tracked-listing'
import type { Loose, Maybe } from '#/core/records/api-record'
import type { MapLayerAction } from '#/features/property-sections/LocationMapModel'
import { sendListingEvent } from '#/features/search/listing-events'
import { capitalizeEachWord, capitalizeFirstLetter } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord } from '#/ui/display/common-helpers'

/** A sold home that is on the market again. */
type OnMarketListing = Loose<{
  id: number
  saleMethod: string
  rank: string
  state: string
  suburbName: string
  propertyTypes: readonly string[]
  postcode: string
  streetName: string
}>

type ResoldListing = TrackedListing & Loose<{ onMarketDetails: OnMarketListing }>

type Place = Pick<TrackedListing, 'state' | 'city' | 'lgaName' | 'suburbName' | 'postcode'>

type NoteAction = (typeof AppStrings)['saveNoteEventAction' | 'deleteNoteEventAction']

// Page views

export function listingDetailsPageViewPost(listing: Maybe<TrackedListing>): void {
  if (!listing) return
  trackMatomoPageView({
    customUrl: customUrl.listings,
    customTitle: AppStrings.listingPage,
    customInformation: getListingDetailsMatomoApiParams(listing, true),
  })
}

/** A listing that is withdrawn or leased has no page any more. */
export function listingDetailsPageNotFoundViewPost(link: Maybe<string>): void {
  if (!link) return
  trackMatomoPageView({
    customUrl: customUrl.errorPageNotFound,
    customTitle: AppStrings.errorPageNotFound,
    customInformation: mapEventDimensions({ domainName: link }),
  })
}

export function listingsConveyancingPage(): void {
  trackMatomoPageView({
    customUrl: customUrl.conveyancing,
    customTitle: AppStrings.conveyancingPage,
  })
}

// Events that tell the listing and nothing else

export const viewEmailAgentTrackEvent = reports(AppStrings.viewEmailAgentEventAction)
export const viewGalleryEmailAgentTrackEvent = reports(AppStrings.viewGalleryEmailAgentTrackEvent)
export const propertyReviewTrackEvent = reports(AppStrings.propertyReviewEventAction)
export const displayPropertyReviewTrackEvent = reports(AppStrings.displayPropertyReviewTrackEvent)
export const displayMakeAnOfferTrackEvent = reports(AppStrings.displayMakeAnOfferTrackEvent)
export const listingsClickMakeAnOffer = reports(AppStrings.ClickMakeAnOffer)
export const trackViewPhotoGallery = reports(AppStrings.photoGalleryTrackEvent)
export const meetNeighbourMarketInsightsListing = reports(
  AppStrings.clickMeetNeighbourMarketInsights,
)
export const suburbTrendMarketInsightsListing = reports(AppStrings.clickSuburbTrendMarketInsights)
export const listingShareTrackEvent = reports(AppStrings.shareEventAction)

export const listingHomeEnergyView = reports(AppStrings.displayEnergyEfficiencyScore, withLandSize)
export const listingHomeCTAEnergyTrackEvent = reports(
  AppStrings.viewEnergyEfficiencyScore,
  withLandSize,
)
export const clickHomeEnergyWhatsBehindScore = reports(
  AppStrings.clickHomeEnergyWhatsBehindScore,
  withLandSize,
)
export const clickHomeEnergyImproveScore = reports(
  AppStrings.clickHomeEnergyImproveScore,
  withLandSize,
)
export const lisitngPurchasingPowerTrackEvent = reports(
  AppStrings.viewPurchasingPowerEventAction,
  withLandSize,
)
export const listingPurchasingPowerView = reports(
  AppStrings.ViewPurchasePowerCalculator,
  withLandSize,
)

export const photoCarouselListingsTrackEvent = reports(
  AppStrings.photoCarouselTrackEvent,
  withPlainSuburb,
)
export const educationTrackEvent = reports(AppStrings.educationEventAction, withPlainSuburb)
export const childCareTrackEvent = reports(AppStrings.childCareEventAction, withPlainSuburb)
export const viewContactAgentMatomo = reports(
  AppStrings.viewContactAgentForAddress,
  withPlainSuburb,
)

// Events that tell more, or less

export const bybEventAction = {
  bybRequestInspectionMatomo: 'ViewBYBRequestInspection',
  bybDownloadReportMatomo: 'ViewBYBDownloadReport',
  bybPurchaseLinkClickMatomo: 'BYBPurchaseLinkClick',
} as const

export function beforeYouBuyTrackEvent(
  listing: Maybe<TrackedListing>,
  action: (typeof bybEventAction)[keyof typeof bybEventAction],
): void {
  if (listing) sendListingEvent(action, withPlainSuburb(listing))
}

export function trackClickAccuracyLevel(listing: Maybe<TrackedListing>, level: string): void {
  if (listing)
    sendListingEvent(AppStrings.clickAccuracyLevel, withLandSize(listing), {
      customEventName: level,
    })
}

/** The sources are those of the listing on screen, the rest tells the one that was tapped. */
export function otherPropertiesClickTrackEvent(
  current: Maybe<TrackedListing>,
  tapped: Maybe<TrackedListing>,
): void {
  if (!current || !tapped) return
  const { listingSource, agency } = current
  sendListingEvent(
    AppStrings.otherPropertiesClickEventAction,
    getListingDetailsMatomoApiParams({ ...tapped, listingSource, agency }),
  )
}

export function getViewListingMatomoDimensions(listing: Maybe<ResoldListing>): void {
  if (!listing) return
  const { saleMethod, rank, suburbName, ...onMarket } = listing.onMarketDetails ?? {}
  const dimensions = mapEventDimensions({
    listingId_GnafId: onMarket.id,
    listingType: saleMethod && getListingSrPageType([saleMethod]),
    tierType: rank && getListingTierType(rank),
    state: onMarket.state,
    suburb: suburbName && capitalizeFirstLetterOfEachWord(suburbName),
    propertyType: onMarket.propertyTypes?.[0],
    postCode: onMarket.postcode,
    street: capitalizeEachWord(onMarket.streetName ?? ''),
    listingSource: listing.listingSource,
    agencySource: listing.agency?.agencySource,
  })
  sendListingEvent(AppStrings.viewOnMarketListing, dimensions)
}

export function noteTrackEvent(
  note: Maybe<{ id: number | string; message: string; eventAction: NoteAction }>,
): void {
  if (!note) return
  const { id, message, eventAction } = note
  sendListingEvent(eventAction, mapEventDimensions({ listingId_GnafId: String(id), message }))
}

export function addNoteClickTrackEvent(listingId?: number | string): void {
  sendListingEvent(
    AppStrings.tractEventAddNote,
    mapEventDimensions({ listingId_GnafId: listingId && String(listingId) }),
  )
}

/** The link to the place's profile that a listing or a project shows. */
export function locationInSearchResultTrackEvent(place: Maybe<Place>): void {
  if (!place) return
  const { state, city, lgaName, suburbName, postcode } = place
  const dimensions = getListingDetailsMatomoApiParams({
    state,
    city,
    lgaName,
    suburbName,
    postcode,
  })
  sendListingEvent(AppStrings.inSearchResult, dimensions, {
    customEventCategory: AppStrings.LocationProfile,
  })
}

export function trackMapLayerSwitch(action: MapLayerAction): void {
  sendListingEvent(action)
}

function reports(action: string, describe: Describe = getListingDetailsMatomoApiParams) {
  return (listing: Maybe<TrackedListing>): void => {
    if (listing) sendListingEvent(action, describe(listing))
  }
}

type Describe = (listing: TrackedListing) => NumberedDimensions

function withLandSize(listing: TrackedListing): NumberedDimensions {
  return getListingDetailsMatomoApiParams(listing, true)
}

/** With only the first letter of the suburb in capitals, as the reports of these events expect it. */
function withPlainSuburb(listing: TrackedListing): NumberedDimensions {
  return {
    ...getListingDetailsMatomoApiParams(listing),
    ...mapEventDimensions({ suburb: capitalizeFirstLetter(listing.suburbName) }),
  }
}
