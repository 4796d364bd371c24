import { mapEventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { getListingSrPageType } from '#/core/analytics/listing-words'
import type { Loose, Maybe } from '#/core/records/api-record'
import { capitalizeEachWord } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord } from '#/ui/display/common-helpers'
import { ESaleMethod, UrlService } from '#/urls'

/** One entry of the homes that a suburb's page shows. */
type ListedHome = Loose<{
  entityType: string
  listingUrl: string
  projectSlug: string
  bed: number
  bath: number
  car: number
  bedroomText: string
  bathroomText: string
  carparkText: string
  listingSource: string
  agencySource: string
  streetName: string
}>

type TrackedSuburb = Loose<{
  State: string
  city: string
  lgaName: string
  Suburb: string
  PostCode: string
  agencies: readonly Loose<{ id: number; agencySource: string }>[]
  listings: Loose<{ sale: readonly ListedHome[]; lease: readonly ListedHome[] }>
}>

export function trackSuburbPageViewPost(suburb: Maybe<TrackedSuburb>): void {
  if (!suburb) return
  trackMatomoPageView({
    customUrl: customUrl.suburbProfile,
    customTitle: AppStrings.suburbProfileMatomo,
    customInformation: mapEventDimensions({
      ...placeOf(suburb),
      postCode: Number(suburb.PostCode),
    }),
  })
}

export function trackSuburbProfileListingsBuyButtonClick(suburb: Maybe<TrackedSuburb>): void {
  for (const home of suburb?.listings?.sale ?? []) reportHome(suburb, home, ESaleMethod.sale)
}

export function trackSuburbProfileListingsRentButtonClick(suburb: Maybe<TrackedSuburb>): void {
  for (const home of suburb?.listings?.lease ?? []) reportHome(suburb, home, ESaleMethod.lease)
}

export function suburbProfileAgentInSearchResult(suburb: Maybe<TrackedSuburb>): void {
  if (!suburb || !Array.isArray(suburb.agencies)) return
  for (const { id, agencySource } of suburb.agencies) {
    trackMatomoEvent({
      customEventCategory: AppStrings.agent,
      customEventAction: AppStrings.inSearchResult,
      customUrl: customUrl.suburbProfile,
      customInformation: mapEventDimensions({
        ...placeOf(suburb),
        city: undefined,
        agencyId: id,
        agencySource,
      }),
    })
  }
}

export function suburbProfileViewStreet({
  suburb,
  item,
}: {
  suburb: Maybe<TrackedSuburb>
  item: Maybe<Loose<{ streetName: string }>>
}): void {
  trackMatomoEvent({
    customEventCategory: AppStrings.LocationProfile,
    customEventAction: AppStrings.viewStreet,
    customUrl: customUrl.suburbProfile,
    customInformation: mapEventDimensions({
      ...placeOf(suburb),
      street: capitalizeEachWord(item?.streetName ?? ''),
    }),
  })
}

export function suburbProfileChildCareEvent(suburb: Maybe<TrackedSuburb>): void {
  trackMatomoEvent({
    customEventCategory: AppStrings.LocationProfile,
    customEventAction: AppStrings.childCareEventAction,
    customInformation: mapEventDimensions({ ...placeOf(suburb), suburb: suburb?.Suburb }),
  })
}

export const getSuburbTrendHouseFilterSuburbProfile = (suburb: TrackedSuburb) =>
  trendFilter(suburb, AppStrings.changeHouseMarketInsightFilters)

export const getSuburbTrendUnitFilterSuburbProfile = (suburb: TrackedSuburb) =>
  trendFilter(suburb, AppStrings.changeUnitMarketInsightFilters)

const trendFilter = ({ city, lgaName }: TrackedSuburb, action: string) => ({
  category: AppStrings.LocationProfile,
  action,
  customUrl: customUrl.suburbProfile,
  ...(city && { city: capitalizeEachWord(city) }),
  ...(lgaName && { lgaName: capitalizeEachWord(lgaName) }),
})

const placeOf = (suburb: Maybe<TrackedSuburb>) => ({
  state: suburb?.State,
  city: suburb?.city,
  lgaName: suburb?.lgaName,
  suburb: capitalizeFirstLetterOfEachWord(suburb?.Suburb),
  postCode: suburb?.PostCode,
})

/** The home's own page address tells where it stands. */
function reportHome(suburb: Maybe<TrackedSuburb>, home: ListedHome, saleMethod: ESaleMethod) {
  const url = home.listingUrl ?? ''
  const listing = UrlService.ListingDetail.getDataFromListingDetailUrl(url)
  const place = listing ?? UrlService.ProjectDetail.getDataFromProjectDetailUrl(url)
  const kind =
    home.entityType === 'project'
      ? {
          listingId_GnafId: home.projectSlug,
          bedroomRange: home.bedroomText,
          bathroomRange: home.bathroomText,
          carparkRange: home.carparkText,
        }
      : {
          listingId_GnafId: listing?.listingId,
          listingType: getListingSrPageType([saleMethod]),
          bedroom: home.bed,
          bathroom: home.bath,
          carpark: home.car,
        }
  trackMatomoEvent({
    customEventCategory: AppStrings.listingEventCategory,
    customEventAction: AppStrings.inSearchResult,
    customInformation: mapEventDimensions({
      ...kind,
      state: place?.state?.toUpperCase(),
      lgaName: capitalizeFirstLetterOfEachWord(suburb?.lgaName),
      suburb: capitalizeFirstLetterOfEachWord(place?.suburbName),
      postCode: place?.postcode,
      listingSource: home.listingSource,
      agencySource: home.agencySource,
      street: home.streetName?.toLowerCase().replace(' ', '-'),
    }),
  })
}
