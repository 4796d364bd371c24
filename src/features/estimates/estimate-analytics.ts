import type { NumberedDimensions } from '#/analytics/dimensions'
import {
  EAnalyticsEventCategory,
  type EventDimensions,
  mapEventDimensions,
} from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { capitalizeEachWord, slugify } from '#/core'
import {
  getListingSrPageType,
  getListingTierType,
  getListingType,
} from '#/core/analytics/listing-words'
import type { OnMarketListing, OrbelDetailRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord } from '#/ui/display/common-helpers'
import type { PropertyImageChoice } from './estimate-picture'

type Estimate = Maybe<OrbelDetailRecord>
type Picture = Maybe<PropertyImageChoice>

/** A home of which only the address is known. */
type AddressedHome = Loose<{
  gnafId: string
  state: string
  suburbName: string
  postcode: string
  streetName: string
  sa1Code: string
}>

const streetOf = ({ streetName }: AddressedHome) => slugify(streetName ?? '')

const titleCase = (text: Maybe<string>) => capitalizeFirstLetterOfEachWord(text ?? '')

const ofAddress = (home: AddressedHome): EventDimensions => ({
  listingId_GnafId: home.gnafId,
  state: home.state,
  suburb: home.suburbName,
  postCode: home.postcode,
  street: streetOf(home),
})

const ofHome = (estimate: OrbelDetailRecord): EventDimensions => ({
  ...ofAddress(estimate),
  bedroom: estimate.bedrooms,
  bathroom: estimate.bathrooms,
  carpark: estimate.carSpaces,
  propertyType: titleCase(estimate.propertyType),
  sa1Code: estimate.sa1Code,
})

const ofArea = ({ city, lgaName }: OrbelDetailRecord): EventDimensions => ({ city, lgaName })

const ofSponsor = ({ sponsor }: OrbelDetailRecord): EventDimensions => ({
  agencyId: sponsor?.agencyId && String(sponsor.agencyId),
})

/** What most events of an estimate's page tell. */
const ofPage = (estimate: OrbelDetailRecord, picture: Picture): EventDimensions => ({
  ...ofHome(estimate),
  ...ofSponsor(estimate),
  imageSource: picture?.type,
})

export const getCommonApiParams = (estimate: OrbelDetailRecord, picture: Picture) =>
  mapEventDimensions(ofPage(estimate, picture))

const viewPage = (url: string, title: string, dimensions?: EventDimensions) => {
  trackMatomoPageView({
    customUrl: url,
    customTitle: title,
    ...(dimensions && { customInformation: mapEventDimensions(dimensions) }),
  })
}

const send = (action: string, dimensions: EventDimensions = {}) =>
  sendNumbered(action, mapEventDimensions(dimensions))

const sendNumbered = (action: string, dimensions: NumberedDimensions) => {
  trackMatomoEvent({
    customEventCategory: AppStrings.orbel,
    customEventAction: action,
    customInformation: dimensions,
    customUrl: customUrl.orbel,
  })
}

export const priceListingPageViewPost = (): void =>
  viewPage(customUrl.homeOrbel, AppStrings.orbelHomePage)

export function orbelDetailPageMatomo(estimate: Estimate, picture: Picture): void {
  if (!estimate) return
  viewPage(customUrl.orbel, AppStrings.orbelMatomoDetailCustomTitlePage, {
    ...ofPage(estimate, picture),
    ...ofArea(estimate),
    suburb: titleCase(estimate.suburbName),
    propertyType: estimate.propertyType,
  })
}

export function priceEstimationAlternatePageViewPost(estimate: Estimate): void {
  if (!estimate) return
  viewPage(customUrl.orbelAlternate, AppStrings.orbelMatomoAlternateCustomTitlePage, {
    ...ofAddress(estimate),
    ...ofSponsor(estimate),
    ...ofArea(estimate),
    suburb: titleCase(estimate.suburbName),
    sa1Code: estimate.sa1Code,
  })
}

export const priceEstimationNotFoundPageViewPost = (): void =>
  viewPage(customUrl.orbelNotFound, AppStrings.orbelMatomo204Page)

/** An address was chosen in the search; the text is what was typed to find it. */
export function orbelHomeSearchTrackEvent(found: Maybe<AddressedHome>, searchText: string): void {
  if (!found) return
  send(AppStrings.searchEventTrack, {
    ...ofAddress(found),
    suburb: titleCase(found.suburbName),
    sa1Code: found.sa1Code,
    searchKeyword: searchText,
  })
}

export function orbelNextPreviousPropertyTrackEvent(
  neighbour: AddressedHome,
  estimate: Estimate,
  action: string,
): void {
  if (!estimate) return
  send(action, {
    ...ofAddress(estimate),
    listingId_GnafId: neighbour.gnafId,
    suburb: titleCase(estimate.suburbName),
  })
}

export const orbelViewPhotoGalleryTrackEvent = (estimate: Estimate, picture: Picture): void =>
  orbelCommonTrackEvent(estimate, picture, AppStrings.photoGalleryTrackEvent)

export const trackMapLayerSwitchEstimate = (action: string): void => send(action)

export const orbelLocationViewMapMatomo = (
  estimate: Estimate,
  picture: Picture,
  action: string,
): void => orbelCommonTrackEvent(estimate, picture, action)

export function orbelCommonTrackEvent(estimate: Estimate, picture: Picture, action: string): void {
  if (estimate) sendNumbered(action, getCommonApiParams(estimate, picture))
}

export const orbelViewAppraisalNowTrackEvent = (): void => send(AppStrings.viewAppraisalNow)

export const orbelNearbyPropertyTrackEvent = (home: Maybe<AddressedHome>): void => {
  if (home) send(AppStrings.nearbyPropertyClick, ofAddress(home))
}

/** The advertisement of the home was opened from its estimate. */
export function getViewListingOrbelMatomoDimensions(listing: Maybe<OnMarketListing>): void {
  if (!listing) return
  const { id, saleMethod, rank } = listing
  send(AppStrings.viewOnMarketListing, {
    ...ofAddress(listing),
    listingId_GnafId: id,
    listingType: saleMethod && getListingSrPageType([saleMethod]),
    tierType: rank && getListingTierType(rank),
    suburb: titleCase(listing.suburbName),
    propertyType: listing.propertyTypes?.[0],
  })
}

export const trackOrbelSchoolOutLink = (): void =>
  send(AppStrings.outlink, { domainName: AppStrings.schoolLink })

const ofNeighbourhood = (estimate: OrbelDetailRecord): EventDimensions => ({
  ...ofHome(estimate),
  ...ofArea(estimate),
})

export function meetNeighbourMarketInsightsOrbel(estimate: Estimate): void {
  if (estimate) send(AppStrings.clickMeetNeighbourMarketInsights, ofNeighbourhood(estimate))
}

export function suburbTrendMarketInsightsOrbel(estimate: Estimate): void {
  if (estimate) send(AppStrings.clickSuburbTrendMarketInsights, ofNeighbourhood(estimate))
}

export function orbelSubmitTrackPropertyClick(
  estimate: Estimate,
  picture: Picture,
  sendsUpdates: boolean,
  relationship: string,
): void {
  if (!estimate) return
  send(AppStrings.submitTrackPropertyClick, {
    ...ofPage(estimate, picture),
    ...ofArea(estimate),
    checkBoxes: slugify(relationship),
    emailFrequency: sendsUpdates,
  })
}

type Sender = { firstName: string; phone: string; email: string; isOwner: boolean }

export function orbelSubmitAppraisalNowTrackEvent(
  { firstName, phone, email, isOwner }: Sender,
  estimate: Estimate,
  picture: Picture,
): void {
  if (!estimate) return
  send(AppStrings.submitAppraisalRequest, {
    ...ofPage(estimate, picture),
    ...ofArea(estimate),
    name: firstName,
    phone,
    email,
    isOwner: isOwner ? 1 : 0,
  })
}

const tierOf = ({ onMarketListing }: OrbelDetailRecord) =>
  onMarketListing?.rank ? getListingTierType(onMarketListing.rank) : undefined

/** What the calculators on an estimate's page report with their events. */
export function getMatomoCalculatorDetails(
  estimate: OrbelDetailRecord,
  picture: Picture,
): EventDimensions {
  const { status, saleMethod } = estimate.onMarketListing ?? {}
  const { bedroom, bathroom, carpark, agencyId, ...home } = ofPage(estimate, picture)
  return {
    ...home,
    ...(Number(bedroom) > 0 && { bedroom }),
    ...(Number(bathroom) > 0 && { bathroom }),
    ...(Number(carpark) > 0 && { carpark }),
    ...(agencyId && Number(agencyId) !== 0 && { agencyId: estimate.sponsor?.agencyId }),
    listingType: status && saleMethod ? getListingType(status, saleMethod) : undefined,
    tierType: tierOf(estimate),
    suburb: capitalizeEachWord(estimate.suburbName),
    propertyType: capitalizeEachWord(estimate.propertyType),
  }
}

/** What the trend card on an estimate's page reports with its events. */
export const getSuburbTrendFilterOrbel = (estimate: OrbelDetailRecord) => ({
  category: EAnalyticsEventCategory.Orbel,
  customUrl: customUrl.orbel,
  listingId_GnafId: estimate.gnafId,
  tierType: tierOf(estimate),
  agencyId: estimate.sponsor?.agencyId,
  sa1Code: estimate.sa1Code,
  city: capitalizeEachWord(estimate.city),
  lgaName: capitalizeEachWord(estimate.lgaName),
  street: streetOf(estimate),
})
