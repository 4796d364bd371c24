import type { AffordabilitySuburb, SuburbsWithListingCount } from '#/core/affordability/records'
import { agencyOf } from '../country/agencies'
import type { Area } from '../country/areas'
import { neighboursOf } from '../country/nearby'
import type { Place } from '../country/places'
import { cornersOfSuburb } from '../map/boundaries/suburbs'
import { find } from '../search/find'
import { isProject } from '../search/item'
import { listingPin } from '../search/listing-record'
import { projectLink, projectPin } from '../search/project-record'
import { readSearch } from '../search/request'
import { marketTrendOf, type TrendQuestion } from '../surroundings/market-trend'

/** What somebody wants to buy; 0 rooms stand for any number. */
export type Wish = {
  propertyType: TrendQuestion['propertyType']
  priceTo: number
  bedrooms: number
  bathrooms: number
}

/** The same search that the results make for the suburb, so that the counts agree. */
const homesIn = (place: Place, wish: Partial<Wish> = {}, saleMethod = 'Sale') =>
  find(readSearch({ ...wish, propertyTypes: wish.propertyType, saleMethod }), {
    parts: [{ places: [place] }],
    named: [place],
    streets: [],
    schools: [],
    around: [],
  })

const trendOf = (place: Place, { propertyType, bedrooms }: Wish) =>
  marketTrendOf(place, { saleMethod: 'Sale', propertyType, bedroom: bedrooms })

function isAffordable(place: Place, wish: Wish) {
  const { medianPrice } = trendOf(place, wish)
  return medianPrice !== null && medianPrice <= wish.priceTo
}

const suburbRecord = (place: Place, wish: Wish): AffordabilitySuburb => ({
  suburbId: place.id,
  suburbName: place.name.toUpperCase(),
  postcode: place.postcode,
  state: place.state,
  lgaName: place.council,
  listingCount: homesIn(place, wish).total,
  bboxCoordinates: cornersOfSuburb(place) ?? [],
})

const affordableAmong = (places: Place[], wish: Wish) =>
  places
    .filter((place) => isAffordable(place, wish))
    .map((place) => suburbRecord(place, wish))
    .sort((a, b) => (b.listingCount ?? 0) - (a.listingCount ?? 0))

export function suburbsIn(region: Area | undefined, wish: Wish): SuburbsWithListingCount['data'] {
  const places = region?.places ?? []
  const data = affordableAmong(places, wish)
  return { suburbListingCount: { data, total: data.length }, totalSuburbs: places.length }
}

export function suburbDetail(place: Place, wish: Wish) {
  const trend = trendOf(place, wish)
  const found = homesIn(place, wish)
  const rent = marketTrendOf(place, {
    saleMethod: 'Rent',
    propertyType: wish.propertyType,
    bedroom: wish.bedrooms,
  })
  return {
    suburbTrendsMetrics: {
      medianPrice: trend.medianPrice,
      entryLevelPrice: trend.entryLevelPrice,
      highEndPrice: trend.highEndPrice,
      last12MonthsGrowth: trend.growth && Number(trend.growth),
      last12MonthsRentalYield: trend.rentalYield,
      last12MonthsRentalMedianWeeklyPrice: rent.medianPrice,
      soldYearTrends: trend.yearTrend,
      soldMonthTrends: trend.monthTrend,
    },
    listingCountMetrics: {
      totalSaleCount: homesIn(place).total,
      filterSaleCount: found.total,
      totalSoldCount: homesIn(place, {}, 'Sold').total,
      filterSoldCount: homesIn(place, wish, 'Sold').total,
      totalLeaseCount: homesIn(place, {}, 'Lease').total,
    },
    surroundingSuburbs: affordableAmong(neighboursOf(place), wish),
    listings: {
      data: found.items.map((item) =>
        isProject(item)
          ? { ...projectPin(item), url: projectLink(item) }
          : { ...listingPin(item), agencySource: agencyOf(item)?.source },
      ),
      total: found.total,
    },
  }
}
