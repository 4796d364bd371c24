import { HOMES_IN_ROW, type Housing, housingOf } from './housing'
import type { Point } from './nearby'
import { type Place, placeById, places, slugOf } from './places'
import { housePriceOf, unitPriceOf } from './prices'
import { drawsFrom, wholeFrom } from './random'
import { pointAt, streetNamesOf, streetsOf } from './streets'

export type HomeType =
  'House' | 'Apartment' | 'Unit' | 'Studio' | 'Townhouse' | 'Villa' | 'Land' | 'Rural'

/** A dwelling at an address, on the market or not. */
export type Home = {
  place: Place
  /** Its number in the place, from 0. */
  number: number
  type: HomeType
  bedrooms: number
  bathrooms: number
  carparks: number
  /** Square metres of its own; 0 for a flat. */
  landSize: number
  value: number
}

export type HomeAddress = { unitNumber?: string; streetNumber: string; streetName: string }

const chosenBy = (roll: number, shares: number[], first: number) => {
  let index = 0
  let sum = shares[0] ?? 1
  while (roll > sum && index < shares.length - 1) sum += shares[++index] ?? 1
  return first + index
}

const priceSpread = (next: () => number) => 0.8 + (next() + next()) * 0.2

function flatOf(place: Place, number: number, next: () => number): Home {
  const isStudio = next() < 0.05
  const bedrooms = isStudio ? 0 : chosenBy(next(), [0.3, 0.55, 0.15], 1)
  return {
    place,
    number,
    type: isStudio ? 'Studio' : place.setting === 'inner city' ? 'Apartment' : 'Unit',
    bedrooms,
    bathrooms: bedrooms > 1 && next() < 0.6 ? 2 : 1,
    carparks: bedrooms === 0 ? 0 : next() < 0.8 ? 1 : bedrooms > 2 ? 2 : 0,
    landSize: 0,
    value: unitPriceOf(place) * (0.55 + bedrooms * 0.23) * priceSpread(next),
  }
}

function rowHomeOf(place: Place, number: number, next: () => number): Home {
  const bedrooms = chosenBy(next(), [0.35, 0.5, 0.15], 2)
  const between = Math.sqrt(unitPriceOf(place) * housePriceOf(place))
  return {
    place,
    number,
    type: next() < 0.75 ? 'Townhouse' : 'Villa',
    bedrooms,
    bathrooms: next() < 0.6 ? 2 : 1,
    carparks: next() < 0.6 ? 1 : 2,
    landSize: wholeFrom(next, 90, 260),
    value: between * (0.6 + bedrooms * 0.13) * priceSpread(next),
  }
}

const USUAL_LAND = { 'inner city': 240, suburb: 560, town: 800, country: 6000 }
const LAND_SHARE = { 'inner city': 0.01, suburb: 0.06, town: 0.09, country: 0.16 }

function houseOf(place: Place, number: number, next: () => number): Home {
  const { setting } = place
  const price = housePriceOf(place) * priceSpread(next)
  const size = 0.6 + next() ** 2 * 1.6
  const landSize = Math.round(USUAL_LAND[setting] * size)
  if (next() < LAND_SHARE[setting]) {
    const value = price * (0.42 + size * 0.12)
    return { place, number, type: 'Land', bedrooms: 0, bathrooms: 0, carparks: 0, landSize, value }
  }
  const isRural = setting === 'country' && next() < 0.35
  const bedrooms = chosenBy(next(), [0.13, 0.44, 0.33, 0.08, 0.02], 2)
  return {
    place,
    number,
    type: isRural ? 'Rural' : 'House',
    bedrooms,
    bathrooms: bedrooms > 3 ? wholeFrom(next, 2, 3) : wholeFrom(next, 1, 2),
    carparks: wholeFrom(next, setting === 'inner city' ? 0 : 1, bedrooms > 3 ? 3 : 2),
    landSize: isRural ? Math.round(landSize * wholeFrom(next, 4, 60)) : landSize,
    value: price * (0.58 + bedrooms * 0.13 + size * 0.04) * (isRural ? 1.5 : 1),
  }
}

export function homeAt(place: Place, number: number): Home {
  const housing = housingOf(place)
  const next = drawsFrom(place.id * 30_011 + number)
  if (number < housing.flats) return flatOf(place, number, next)
  if (number < housing.flats + housing.rowHomes) return rowHomeOf(place, number, next)
  return houseOf(place, number, next)
}

/** The plot a home stands on, and which of the homes on that plot it is. */
function plotOf(number: number, housing: Housing) {
  const { flats, flatsInBuilding, rowHomes, buildings, rows } = housing
  if (number < flats) {
    return { plot: Math.floor(number / flatsInBuilding), unit: (number % flatsInBuilding) + 1 }
  }
  const inRows = number - flats
  if (inRows < rowHomes) {
    return {
      plot: buildings + Math.floor(inRows / HOMES_IN_ROW),
      unit: (inRows % HOMES_IN_ROW) + 1,
    }
  }
  return { plot: buildings + rows + inRows - rowHomes, unit: 0 }
}

/** In the country a number tells how far along the road a gate is. */
const houseNumberOf = (place: Place, position: number) =>
  place.setting === 'country' ? 11 + position * 27 : position + 1

function spotOf({ place, number }: Home) {
  const housing = housingOf(place)
  const { plot, unit } = plotOf(number, housing)
  const order = housing.plotOrder.at(plot)
  return {
    street: order % housing.streets,
    position: Math.floor(order / housing.streets),
    positions: Math.ceil(housing.plots / housing.streets),
    unit,
  }
}

export function addressOf(home: Home): HomeAddress {
  const { street, position, unit } = spotOf(home)
  return {
    ...(unit ? { unitNumber: String(unit) } : {}),
    streetNumber: String(houseNumberOf(home.place, position)),
    streetName: streetNamesOf(home.place)[street] ?? '',
  }
}

export const streetSlugOf = (home: Home) =>
  slugOf(streetNamesOf(home.place)[spotOf(home).street] ?? '')

const KERB_TO_HOUSE_KM = 0.018

export function positionOfHome(home: Home): Point {
  const { street: index, position, positions } = spotOf(home)
  const street = streetsOf(home.place)[index]
  if (!street) return { lat: home.place.lat, lon: home.place.lon }
  const { from, to } = street
  const share = (position + 0.5) / positions
  const length = Math.hypot(to.x - from.x, to.y - from.y) || 1
  const side = position % 2 ? KERB_TO_HOUSE_KM : -KERB_TO_HOUSE_KM
  return pointAt(home.place, {
    x: from.x + (to.x - from.x) * share - ((to.y - from.y) / length) * side,
    y: from.y + (to.y - from.y) * share + ((to.x - from.x) / length) * side,
  })
}

/** The homes at a number of a street: one, or all of a building. */
export function homesAtNumber(place: Place, streetName: string, streetNumber: number): Home[] {
  const housing = housingOf(place)
  const street = streetNamesOf(place).indexOf(streetName)
  const position = place.setting === 'country' ? (streetNumber - 11) / 27 : streetNumber - 1
  const order = position * housing.streets + street
  if (street < 0 || !Number.isInteger(position) || order < 0 || order >= housing.plots) return []
  const plot = housing.plotOrder.indexOf(order)
  const { buildings, rows, flats, flatsInBuilding, rowHomes } = housing
  const [first, count] =
    plot < buildings
      ? [plot * flatsInBuilding, flatsInBuilding]
      : plot < buildings + rows
        ? [flats + (plot - buildings) * HOMES_IN_ROW, HOMES_IN_ROW]
        : [flats + rowHomes + plot - buildings - rows, 1]
  return Array.from({ length: count }, (_, index) => homeAt(place, first + index))
}

export const streetAddressOf = (home: Home) => {
  const { unitNumber, streetNumber, streetName } = addressOf(home)
  return `${unitNumber ? `${unitNumber}/` : ''}${streetNumber} ${streetName}`
}

/** "3-12-smith-street-richmond-vic-3121" */
export const homeSlugOf = (home: Home) =>
  slugOf(`${streetAddressOf(home)} ${home.place.name} ${home.place.state} ${home.place.postcode}`)

export function homeBySlug(slug: string): Home | undefined {
  // "East Ballina" ends in "Ballina": the longest name is the place.
  const [place] = places
    .filter(({ slug: name, state, postcode }) =>
      slug.endsWith(`-${name}-${state.toLowerCase()}-${postcode}`),
    )
    .sort((a, b) => b.slug.length - a.slug.length)
  if (!place) return undefined
  const numbers = /^(?:(\d+)-)?(\d+)-/.exec(slug)
  const streetName = streetNamesOf(place).find((name) => slug.includes(`-${slugOf(name)}-`))
  if (!numbers || !streetName) return undefined
  return homesAtNumber(place, streetName, Number(numbers[2])).find(
    (home) => homeSlugOf(home) === slug,
  )
}

/** The number of an address in the national address file. */
export const gnafIdOf = ({ place, number }: Home) =>
  `GA${place.state}${String(place.id).padStart(5, '0')}${String(number).padStart(5, '0')}`

export function homeByGnafId(gnafId: string): Home | undefined {
  const [, placeId, number] = /^GA[A-Z]+(\d{5})(\d{5})$/.exec(gnafId) ?? []
  const place = placeById(Number(placeId))
  return place && Number(number) < housingOf(place).homes
    ? homeAt(place, Number(number))
    : undefined
}
