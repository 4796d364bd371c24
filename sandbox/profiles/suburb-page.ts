import type { SuburbProfileRecord } from '#/features/locations/place-records'
import { homesInPlace, isSold } from '../agents/track-records'
import { type Agency, agenciesServing } from '../country/agencies'
import { neighboursOf } from '../country/nearby'
import { capitals, kilometresBetween, type Place } from '../country/places'
import { dollars, housePriceOf, roundedPrice, unitPriceOf, withCommas } from '../country/prices'
import { schoolsOf } from '../country/schools'
import { streetsOf } from '../country/streets'
import { type MapView, staticMapUrl } from '../pages/static-map'
import { inHtml } from '../search/listing-record'
import { childCareNear } from '../surroundings/child-care'
import { marketTrendOf } from '../surroundings/market-trend'
import { pocketInsightsOf } from '../surroundings/neighbours'
import { schoolsNear } from '../surroundings/schools'
import { recentHomes } from './recent-homes'

const SETTINGS = {
  'inner city': 'People come for the short way to work, the cafés and a life without a car.',
  suburb: 'People come for the room, the parks and the schools nearby.',
  town: 'People come for the quiet streets, the main street with its shops and a price they can pay.',
  country: 'People come for the land, the wide view and neighbours who are not too near.',
}

function describe(place: Place) {
  const { name, state, council, city, people, setting } = place
  const capital = capitals[state]
  const away = capital ? Math.round(kilometresBetween(place, capital)) : 0
  const where =
    away > 1 ? `lies ${away} km from the centre of ${capital?.city}` : 'is the heart of the city'
  const around = neighboursOf(place)
    .slice(0, 3)
    .map((neighbour) => neighbour.name)
  const schools = schoolsOf(place).map((school) => school.name)
  return [
    `${name} ${where}${council ? ` and belongs to the ${council}` : ''}. About ${withCommas(people)} people live here. ${SETTINGS[setting]}`,
    `Its neighbours are ${around.slice(0, -1).join(', ')} and ${around.at(-1)}.`,
    schools.length ? `Children go to ${schools.slice(0, 2).join(' or ')}.` : '',
    `A usual house costs about ${dollars(roundedPrice(housePriceOf(place)))}, a unit ${dollars(roundedPrice(unitPriceOf(place)))}. How far that is from what you see in ${city} depends on the street: those by the parks and the water are the first to go.`,
  ]
    .filter(Boolean)
    .join(' ')
}

function agencyCard(agency: Agency, place: Place) {
  const homes = homesInPlace(agency, place)
  const count = (market: string) => homes.filter((home) => home.market === market).length
  return {
    id: agency.id,
    name: inHtml(agency.name),
    streetName: `${agency.address}, ${agency.place.name}`,
    image: agency.logoFileName,
    brandColour: agency.brandColour,
    numberOfSoldListings: homes.filter(isSold).length,
    numberOfBuyListings: count('sale'),
    numberOfRentListings: count('lease'),
    agencySource: agency.source,
  }
}

/** Everything known about a suburb. */
export function suburbPage(place: Place, view: MapView): SuburbProfileRecord {
  const trendOf = (propertyType: 'House' | 'Apartment & Unit') =>
    marketTrendOf(place, { saleMethod: 'Sale', propertyType, bedroom: 0 })
  return {
    suburbId: place.id,
    Suburb: place.name.toUpperCase(),
    PostCode: place.postcode,
    State: place.state,
    city: place.city,
    lgaName: place.council,
    profile: {
      headline: `${place.name} Real Estate and Suburb Profile`,
      description: describe(place),
      images: [1, 2, 3].map((number) => ({ fileName: `suburb-${place.slug}-${number}.jpg` })),
    },
    SuburbMapImgUrl: staticMapUrl(place, view),
    streets: streetsOf(place)
      .map(({ name, slug }) => ({ streetName: name, streetSlug: slug }))
      .sort((a, b) => (a.streetName < b.streetName ? -1 : 1)),
    agencies: agenciesServing(place).map((agency) => agencyCard(agency, place)),
    PocketInsights: pocketInsightsOf(place),
    listings: recentHomes([place]),
    nearbySchoolsKor: schoolsNear(place, place),
    suburbMonthlyYearlyTrend: [trendOf('House'), trendOf('Apartment & Unit')],
    childcareData: childCareNear(place),
  }
}
