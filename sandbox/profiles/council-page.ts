import type { CouncilProfileRecord, CouncilTrendRecord } from '#/features/locations/place-records'
import type { Area } from '../country/areas'
import type { Place } from '../country/places'
import { dollars, housePriceOf, roundedPrice, withCommas } from '../country/prices'
import { type MapView, staticMapUrl } from '../pages/static-map'
import { marketTrendOf } from '../surroundings/market-trend'
import { pocketInsightsOf } from '../surroundings/neighbours'
import { schoolsNear } from '../surroundings/schools'
import { recentHomes } from './recent-homes'

const LARGEST = 8

const medianOf = (values: number[]) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0

/** The middle of the medians that the largest suburbs have; years without any are left out. */
function trendOf(suburbs: Place[], propertyType: 'House' | 'Apartment & Unit'): CouncilTrendRecord {
  const seriesOf = (saleMethod: 'Sale' | 'Rent') => {
    const trends = suburbs.map((place) =>
      marketTrendOf(place, { saleMethod, propertyType, bedroom: 0 }),
    )
    const years = (trends[0]?.yearTrend ?? []).map(({ label }, index) => ({
      label,
      prices: trends.flatMap(({ yearTrend }) => yearTrend[index]?.medianPrice ?? []),
    }))
    const known = years.filter(({ prices }) => prices.length > 0)
    return {
      SortLabels: known.map(({ label }) => label),
      Series: known.map(({ prices }) => medianOf(prices)),
    }
  }
  const sale = seriesOf('Sale')
  const rent = seriesOf('Rent')
  return {
    MedianSalePrice: sale,
    MedianRentalPrice: rent,
    LatestMedianPrice: sale.Series.at(-1),
    LatestMedianLease: rent.Series.at(-1),
  }
}

function textsOf({ name, people }: Area, suburbs: Place[], largest: Place[]) {
  const byPrice = [...suburbs].sort((a, b) => housePriceOf(a) - housePriceOf(b))
  const [cheapest, dearest] = [byPrice[0], byPrice.at(-1)]
  const priceIn = (place?: Place) =>
    place ? `${dollars(roundedPrice(housePriceOf(place)))} in ${place.name}` : ''
  const names = largest.slice(0, 3).map((place) => place.name)
  return {
    headline: `${name} Real Estate and Council Profile`,
    description: `The ${name} looks after ${suburbs.length} suburbs with about ${withCommas(people)} people. Most of them live in ${names.join(', ')}. The council keeps the local roads, parks, libraries and pools, collects the rubbish and decides what may be built where. Before you buy, ask it for the planning rules of the street: they tell how high the neighbours may build and whether an old front has to stay.`,
    description2: `A usual house costs from ${priceIn(cheapest)} to ${priceIn(dearest)}. Homes near a station and a good school sell first, whatever the season.`,
  }
}

/** Everything known about a council. */
export function councilPage(council: Area, view: MapView): CouncilProfileRecord | undefined {
  const suburbs = [...council.places].sort((a, b) => (a.name < b.name ? -1 : 1))
  const largest = [...suburbs].sort((a, b) => b.people - a.people).slice(0, LARGEST)
  const [main] = largest
  if (!main) return undefined
  const { AreaStatistics, Wages } = pocketInsightsOf({ ...main, id: council.id })
  return {
    LgaId: council.id,
    LgaName: council.name,
    State: council.state,
    LgaMapImgUrl: staticMapUrl(main, view),
    profile: {
      ...textsOf(council, suburbs, largest),
      images: [1, 2, 3].map((number) => ({ fileName: `council-${council.slug}-${number}.jpg` })),
    },
    LgaTrends: {
      LocalityTrendsHouse: trendOf(largest, 'House'),
      LocalityTrendsApartmentAndUnit: trendOf(largest, 'Apartment & Unit'),
    },
    listings: recentHomes(largest),
    PocketInsights: {
      AreaStatistics,
      Wages: { Labels: Wages.Labels, LgaValues: { Values: Wages.SuburbValues.Values } },
    },
    suburbs: suburbs.map(({ name, state, postcode, city }) => ({
      suburbName: name.toUpperCase(),
      state,
      postcode,
      city,
    })),
    nearbySchoolsKor: schoolsNear(main, main),
  }
}
