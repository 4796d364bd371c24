import { type EventDimensions, mapEventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { EListingPageType } from '#/core/enums'
import type { Maybe } from '#/core/records/api-record'
import { capitalizeEachWord } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import { firstLetterCapital } from '#/ui/display/address-display'
import { UrlService } from '#/urls'
import { getDataLink } from './place-links'
import type {
  CityProfileRecord,
  CouncilProfileRecord,
  CouncilSuburbRecord,
  ProfileLinkRecord,
  StateProfileRecord,
} from './place-records'

export const trackLocationProfilePageViewPost = () =>
  sendView(customUrl.locationProfile, AppStrings.locationProfilePage, {})

export function trackStateProfilePageViewPost(state: Maybe<StateProfileRecord>): void {
  if (!state) return
  sendView(customUrl.stateProfile, AppStrings.stateProfileMatomo, { state: state.state })
}

export function trackCityProfilePageViewPost(city: Maybe<CityProfileRecord>): void {
  if (!city) return
  sendView(customUrl.cityProfile, AppStrings.cityprofileMatomo, {
    state: city.state,
    city: city.city,
  })
}

export function trackCouncilProfilePageViewPost(council: Maybe<CouncilProfileRecord>): void {
  if (!council) return
  sendView(customUrl.councilProfile, AppStrings.councilprofileMatomo, {
    state: council.State,
    lgaName: council.LgaName,
  })
}

export const trackLocationProfileViewSuburb = ({
  lgaName,
  item,
}: {
  lgaName: Maybe<string>
  item: CouncilSuburbRecord
}) =>
  send(AppStrings.ViewSuburb, {
    state: item.state?.toLowerCase(),
    city: item.city,
    lgaName,
    suburb: capitalizeEachWord(item.suburbName ?? ''),
    postCode: item.postcode,
  })

export function trackLocationProfileViewState(code: Maybe<string>): void {
  if (code) send(AppStrings.ViewState, { state: code })
}

export function trackLocationProfileViewLga(council: ProfileLinkRecord): void {
  const place = council.slug ? getDataLink(council) : council
  send(AppStrings.viewCouncil, { state: place?.state, lgaName: place?.lgaName })
}

export const trackStateProfileViewCouncil = trackLocationProfileViewLga

export const trackStateProfileViewCity = (city: ProfileLinkRecord) =>
  send(AppStrings.viewCity, { state: city.state_code, city: city.name })

export const cityPropFileViewCouncilTrackEvent = ({
  city,
  item,
}: {
  city: CityProfileRecord
  item: ProfileLinkRecord
}) =>
  send(AppStrings.viewCouncil, {
    state: item.state_code?.toLowerCase(),
    city: city.name,
    lgaName: item.name,
  })

export const trackCouncilProfileSchoolOutLink = () =>
  send(AppStrings.outlink, { domainName: AppStrings.schoolLink }, customUrl.councilProfile)

/** The homes for sale, or those for rent, came into view. */
export function trackCouncilProfileInSearchResult({
  args: council,
  value,
}: {
  args: Maybe<CouncilProfileRecord>
  value: EListingPageType
}): void {
  const { sale, lease } = council?.listings ?? {}
  for (const home of (value === EListingPageType.buy ? sale : lease) ?? []) {
    const place = UrlService.ListingDetail.getDataFromListingDetailUrl(home.listingUrl ?? '')
    trackMatomoEvent({
      customEventCategory: AppStrings.listingEventCategory,
      customEventAction: AppStrings.InSearchResult,
      customInformation: mapEventDimensions({
        listingId_GnafId: place?.listingId,
        listingType: value,
        state: council?.State,
        lgaName: council?.LgaName,
        suburb: firstLetterCapital(place?.suburbName),
        bedroom: home.bed,
        bathroom: home.bath,
        carpark: home.car,
        postCode: place?.postcode,
        street: capitalizeEachWord(place?.streetAddress?.replace(/\d+/g, '').trim()),
        listingSource: home.listingSource,
      }),
    })
  }
}

export const getSuburbTrendHouseFilterCouncilProfile = (council: CouncilProfileRecord) =>
  trendFilter(council, AppStrings.changeHouseMarketInsightFilters)

export const getSuburbTrendUnitFilterCouncilProfile = (council: CouncilProfileRecord) =>
  trendFilter(council, AppStrings.changeUnitMarketInsightFilters)

const trendFilter = ({ State, LgaName }: CouncilProfileRecord, action: string) => ({
  category: AppStrings.LocationProfile,
  action,
  customUrl: customUrl.councilProfile,
  state: State ?? '',
  lgaName: LgaName ?? '',
})

const sendView = (url: string, title: string, dimensions: EventDimensions) =>
  trackMatomoPageView({
    customUrl: url,
    customTitle: title,
    customInformation: mapEventDimensions(dimensions),
  })

const send = (action: string, dimensions: EventDimensions, url?: string) =>
  trackMatomoEvent({
    customEventCategory: AppStrings.LocationProfile,
    customEventAction: action,
    customUrl: url,
    customInformation: mapEventDimensions(dimensions),
  })
