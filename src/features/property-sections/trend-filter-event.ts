import { mapEventDimensions } from '#/analytics/events'
import { trackMatomoEvent } from '#/analytics/tracker'
import type { Loose } from '#/core/records/api-record'
import { leadingNumber, type TrendFilterType } from '#/core/suburb-trends/trend-filter'
import { capitalizeEachWord } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'

export type SuburbOfTrend = { suburbName: string; postcode: string; state: string }

/** How the page of a trend reports its filters. */
export type TrendMatomoDetails = { category: string; customUrl: string } & Loose<{
  action: string
  listingId_GnafId: string | number
  tierType: string
  agencyId: string | number
  agentId: string | number
  city: string
  lgaName: string
  sa1Code: string | number
  street: string
  listingSource: string
  agencySource: string
}>

/** The user has chosen another kind of home or another period. */
export function trackOnChangeFilterMatomoEvent(
  { category, customUrl, action, city, lgaName, ...details }: TrendMatomoDetails,
  { suburbName, postcode, state }: SuburbOfTrend,
  type: TrendFilterType,
  value: string,
): void {
  trackMatomoEvent({
    customEventCategory: category,
    customEventAction: action || AppStrings.changeMarketInsightFilters,
    customUrl,
    customInformation: mapEventDimensions({
      ...details,
      state: state.toUpperCase(),
      city: capitalizeEachWord(city ?? ''),
      lgaName: capitalizeEachWord(lgaName ?? ''),
      suburb: capitalizeEachWord(suburbName),
      postCode: postcode,
      ...getChoice(type, value),
    }),
  })
}

function getChoice(type: TrendFilterType, value: string) {
  switch (type) {
    case 'saleMethod':
      return { listingType: value.toUpperCase() }
    case 'bedrooms':
      return { bedroom: leadingNumber(value) || 'Any' }
    case 'propertyType':
      return { propertyType: value }
    case 'trendPeriod':
      return { userAction: `${leadingNumber(value)}-year` }
  }
}
