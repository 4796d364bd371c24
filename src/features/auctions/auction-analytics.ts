import {
  EAnalyticsEventCategory,
  type EventDimensions,
  mapEventDimensions,
} from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { renderMulSearchLocation } from '#/core'
import { getListingSrPageType, getListingTierType } from '#/core/analytics/listing-words'
import type { Maybe } from '#/core/records/api-record'
import type { ChosenLocation } from '#/features/search/search-input'
import { AppStrings } from '#/theme/strings'
import { capitalizeFirstLetterOfEachWord } from '#/ui/display/common-helpers'
import { EListingEntityType } from '#/urls'
import type {
  AuctionLocationRecord,
  AuctionSaleRecord,
  SuburbAuctionRecord,
} from './auction-records'

/** Only Victoria's auctions are reported. */
const state = AppStrings.suburbSate

export const trackAuctionAlphabetPageViewPost = (letter: string) =>
  trackMatomoPageView({
    customTitle: AppStrings.auctionbyAlphabet,
    customUrl: customUrl.auctionResultsAll,
    customInformation: mapEventDimensions({ state, pageName: letter }),
  })

export function trackAuctionSuburbSearchPageViewPost(
  results: readonly SuburbAuctionRecord[],
  chosen: readonly ChosenLocation[],
  searchedText = '',
): void {
  trackMatomoPageView({
    customTitle: AppStrings.auctionbySuburb,
    customUrl: customUrl.auctionResults,
    customInformation: mapEventDimensions({
      state,
      lgaName: results[0]?.locationRecords?.lgaName,
      suburb: capitalizeFirstLetterOfEachWord(chosen[0]?.suburbName),
      postCode: Number(chosen[0]?.postcode) || undefined,
      searchKeyword: searchedText,
      suburbMul: nameSuburbs(chosen),
    }),
  })
}

/** The user has started a search for some suburbs. */
export const trackAuctionSearchTrackEvent = (
  chosen: readonly ChosenLocation[],
  searchedText: string,
) =>
  send(AppStrings.AuctionResults, AppStrings.searchHome, {
    state: chosen[0]?.state,
    suburb: capitalizeFirstLetterOfEachWord(chosen[0]?.suburbName),
    postCode: chosen[0]?.postcode,
    searchKeyword: searchedText,
    suburbMul: nameSuburbs(chosen),
  })

export const trackAuctionAlertAsUserTrackEvent = (suburb: AuctionLocationRecord) =>
  send(AppStrings.AuctionResults, AppStrings.SaveAuctionAlert, {
    state: suburb.state,
    suburb: capitalizeFirstLetterOfEachWord(suburb.suburbName),
    postCode: suburb.postcode,
  })

/** The results of a suburb are on show. */
export function trackLocationProfileInSearchResult(suburb: Maybe<AuctionLocationRecord>): void {
  if (!suburb) return
  send(AppStrings.LocationProfile, AppStrings.InSearchResult, {
    state: suburb.state?.toUpperCase(),
    city: suburb.city,
    lgaName: suburb.lgaName,
    suburb: capitalizeFirstLetterOfEachWord(suburb.suburbName),
    postCode: suburb.postcode,
    suburbMul: nameSuburb(suburb),
  })
}

export const REIVSiteOutlinkTrack = (address: string) =>
  send(EAnalyticsEventCategory.Common, AppStrings.outlink, { domainName: address })

/** Every home whose auction is on show. */
export function trackAlphabetInSearchList(suburb: SuburbAuctionRecord): void {
  for (const sale of suburb.SuburbResults ?? []) {
    const isProject = sale.entityType === EListingEntityType.project
    send(
      isProject ? EAnalyticsEventCategory.NewDevelopments : EAnalyticsEventCategory.Listings,
      AppStrings.InSearchResult,
      {
        ...(isProject ? describeProject(sale) : describeHome(sale)),
        agencyId: sale.agencyId,
        agentId: [sale.agentId].flat()[0],
        state: sale.state?.toUpperCase(),
        city: capitalizeFirstLetterOfEachWord(sale.city),
        lgaName: capitalizeFirstLetterOfEachWord(suburb.locationRecords?.lgaName),
        suburb: capitalizeFirstLetterOfEachWord(suburb.Suburb),
        propertyType: sale.primaryPropertyType || sale.propertyType,
        postCode: sale.postcode,
        propertyTypeMul:
          sale.propertyTypes && sale.propertyTypes.length > 1
            ? sale.propertyTypes.join('||')
            : undefined,
        street: sale.street && sale.streetExt && `${sale.street} ${sale.streetExt}`,
        listingSource: sale.listingSource,
        agencySource: sale.agencySource,
      },
    )
  }
}

const describeProject = (sale: AuctionSaleRecord): EventDimensions => ({
  listingId_GnafId: sale.projectSlug,
  bedroomRange: sale.bedroomText,
  bathroomRange: sale.bathroomText,
  carparkRange: sale.carparkText,
})

const describeHome = (sale: AuctionSaleRecord): EventDimensions => ({
  listingId_GnafId: sale.id,
  listingType: getListingSrPageType([sale.saleMethod ?? '']) ?? 'BUY',
  tierType: sale.rank && getListingTierType(sale.rank),
  bedroom: sale.bedrooms,
  bathroom: sale.bathrooms,
  carpark: sale.carparks,
})

const nameSuburb = ({ suburbName, state, postcode }: AuctionLocationRecord) =>
  [suburbName, state, postcode].filter(Boolean).join('|')

/** A single suburb is named with its name first, several with the state first. */
const nameSuburbs = (chosen: readonly ChosenLocation[]) =>
  chosen.length > 1
    ? renderMulSearchLocation(
        chosen.map((suburb) => ({ ...suburb, state: suburb.state ?? '' })),
      ).join('||')
    : chosen.map(({ suburbName, state, postcode }) =>
        nameSuburb({ suburbName, state, postcode }),
      )[0]

function send(customEventCategory: string, customEventAction: string, dimensions: EventDimensions) {
  trackMatomoEvent({
    customEventCategory,
    customEventAction,
    customInformation: mapEventDimensions(dimensions),
  })
}
