import type { EventDimensions } from '#/analytics/events'
import { mapEventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { capitalizeEachWord, slugify } from '#/core'
import type { OrbelDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'
import type { PropertyImageChoice } from '../estimate-picture'
import type { SponsoredAgency } from './tracked-property-record'

/** The tracked home that a page is about. */
export type TrackedHome = {
  property: OrbelDetailRecord
  picture: PropertyImageChoice
  sponsoredAgency: Maybe<SponsoredAgency>
}

export const getTrackedHomeDimensions = ({
  property,
  picture,
  sponsoredAgency,
}: TrackedHome): EventDimensions => ({
  listingId_GnafId: property.gnafId,
  agencyId: sponsoredAgency?.agencyId && String(sponsoredAgency.agencyId),
  state: property.state?.toUpperCase(),
  suburb: capitalizeEachWord(property.suburbName),
  bedroom: property.bedrooms,
  bathroom: property.bathrooms,
  carpark: property.carSpaces,
  propertyType: property.propertyType,
  sa1Code: property.sa1Code,
  imageSource: picture.type,
  postCode: property.postcode,
  street: slugify(property.streetName ?? ''),
})

const send = (action: string, dimensions: EventDimensions = {}) => {
  trackMatomoEvent({
    customEventCategory: AppStrings.user,
    customEventAction: action,
    customInformation: mapEventDimensions(dimensions),
    customUrl: customUrl.trackPropertiesDetail,
  })
}

export function trackPropertiesHomePageView(): void {
  trackMatomoPageView({
    customUrl: customUrl.trackProperties,
    customTitle: AppStrings.userTrackProperties,
  })
}

export function trackPropertiesDetailPageView(home: TrackedHome): void {
  trackMatomoPageView({
    customUrl: customUrl.trackPropertiesDetail,
    customTitle: AppStrings.trackPropertiesDetail,
    customInformation: mapEventDimensions({
      ...getTrackedHomeDimensions(home),
      agencySource: home.sponsoredAgency?.agencySource,
    }),
  })
}

export const trackCommonTrackEvent = (home: TrackedHome, action: string): void =>
  send(action, getTrackedHomeDimensions(home))

export const trackPropertyViewAppraisalTrackEvent = (): void => send(AppStrings.viewAppraisalNow)

type Sender = { firstName: string; phone: string; email: string; isOwner: boolean }

export const trackSubmitAppraisalNowTrackEvent = (
  { firstName, phone, email, isOwner }: Sender,
  home: TrackedHome,
): void =>
  send(AppStrings.submitAppraisalRequest, {
    ...getTrackedHomeDimensions(home),
    name: firstName,
    phone,
    email,
    isOwner: isOwner ? 1 : 0,
  })
