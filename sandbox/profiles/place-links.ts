import type {
  CityProfileRecord,
  ProfileLinkRecord,
  StateProfileRecord,
} from '#/features/locations/place-records'
import { type Area, areas } from '../country/areas'
import { fixed } from '../country/kept'
import { stockOf } from '../country/listings'
import { capitals, type Place, places } from '../country/places'
import { withCommas } from '../country/prices'

/** Councils reach over the borders of their states with a place or two. */
const FEWEST_PLACES = 3

const councilsOf = (members: Place[]) => {
  const [first] = members
  const counts = new Map<string, number>()
  for (const { council } of members) counts.set(council, (counts.get(council) ?? 0) + 1)
  return areas.filter(
    ({ type, state, name }) =>
      type === 'lga' && state === first?.state && (counts.get(name) ?? 0) >= FEWEST_PLACES,
  )
}

/** How many homes are on the market. */
const marketOf = fixed((area: Area) => {
  let sale = 0
  let lease = 0
  for (const place of area.places) {
    const stock = stockOf(place)
    sale += stock.sale
    lease += stock.lease
  }
  return { buy_count: sale, rent_count: lease }
})

const pathOf = ({ type, state, slug, id }: Area) =>
  type === 'lga'
    ? `/${state.toLowerCase()}/${slug}/`
    : `/${state.toLowerCase()}/${slug}-city-${id}/`

const linkTo = (area: Area): ProfileLinkRecord => ({
  id: area.id,
  name: area.name,
  slug: pathOf(area),
  state_code: area.state,
})

const withMarket = (area: Area): ProfileLinkRecord => ({ ...linkTo(area), ...marketOf(area) })

const states = areas.filter(({ type }) => type === 'state').sort((a, b) => b.people - a.people)

/** Every state with its councils. */
export const landingPage = (): ProfileLinkRecord[] =>
  states.map((state) => ({
    id: state.id,
    name: state.name,
    code: state.state,
    profileSlug: `/${state.state.toLowerCase()}/`,
    lgas: councilsOf(state.places).map((council) => ({
      ...linkTo(council),
      suburbCount: council.places.length,
    })),
  }))

/** Regions around a town of their name; the others are stretches of country. */
const isCity = ({ type, name, state }: Area) =>
  type === 'city' ||
  (type === 'region' && places.some((place) => place.name === name && place.state === state))

export function statePage(code: string): StateProfileRecord | undefined {
  const state = states.find((one) => one.state === code.toUpperCase())
  if (!state) return undefined
  const councils = councilsOf(state.places)
  const cities = areas.filter((area) => area.state === state.state && isCity(area))
  const capital = capitals[state.state]?.city
  const inText = state.name.endsWith('Territory') ? `the ${state.name}` : state.name
  return {
    id: state.id,
    state: state.state,
    name: state.name,
    synopsis: `Property, people and places in ${inText}, from ${capital} to its smallest towns.`,
    description: `About ${withCommas(state.people)} people live in ${withCommas(state.places.length)} suburbs and towns of ${inText}. ${capital} is its capital${councils.length ? `, and ${councils.length} councils look after its streets, parks and planning` : ''}. Open a city or a council to see what is for sale and for rent there, how prices went and who lives there.`,
    cities: cities.map(withMarket),
    lgas: councils.map(withMarket),
  }
}

export function cityPage(id: number): CityProfileRecord | undefined {
  const city = areas.find((area) => area.id === id && (area.type === 'city' || isCity(area)))
  if (!city) return undefined
  return {
    id: city.id,
    name: city.name,
    city: city.name,
    state: city.state,
    headline: `${city.name} Real Estate`,
    synopsis: `Everything about the property market of ${city.name} and the councils around it.`,
    description: `${city.name} and its surroundings have about ${withCommas(city.people)} people in ${city.places.length} suburbs. Prices differ a lot between them: the profile of each council shows its medians, and the profile of each suburb those for houses and units.`,
    lgas: councilsOf(city.places).map(withMarket),
  }
}
