import { knownSuburbs } from './known-suburbs'
import { type Place, places } from './places'

type PricedPoint = { x: number; y: number; logPrice: number }

/** Degrees of longitude are shorter than those of latitude, here by about a fifth. */
const SHORTENING = 0.82

const byName = new Map(places.map((place) => [`${place.postcode} ${place.name}`, place]))
const anchors: PricedPoint[] = knownSuburbs.flatMap(({ postcode, name, housePrice }) => {
  const place = byName.get(`${postcode} ${name}`)
  return place ? [{ x: place.lon * SHORTENING, y: place.lat, logPrice: Math.log(housePrice) }] : []
})

function drawnFromKnownSuburbs(place: Place) {
  let sum = 0
  let weights = 0
  for (const { x, y, logPrice } of anchors) {
    const dx = x - place.lon * SHORTENING
    const dy = y - place.lat
    const squared = dx * dx + dy * dy
    const weight = 1 / (squared * squared + 1e-9)
    sum += logPrice * weight
    weights += weight
  }
  return Math.exp(sum / weights)
}

const housePrices = new Map<number, number>()

/** What a usual three-bedroom house costs there. */
export function housePriceOf(place: Place) {
  const found = housePrices.get(place.id)
  if (found) return found
  // A village is cheaper than the towns around it.
  const village = place.setting === 'country' && !place.isMetropolitan ? 0.86 : 1
  const price = drawnFromKnownSuburbs(place) * village
  housePrices.set(place.id, price)
  return price
}

/** Units follow the houses of their suburb, but dear suburbs have dearer land, not dearer flats. */
export const unitPriceOf = (place: Place) => 610_000 * (housePriceOf(place) / 1_450_000) ** 0.62

export const weeklyRentOf = (value: number) => 470 * (value / 480_000) ** 0.52

/** Prices as people write them: the dearer, the rounder. */
export function roundedPrice(price: number) {
  const step =
    price < 5000
      ? 5
      : price < 300_000
        ? 1000
        : price < 1_000_000
          ? 5000
          : price < 3_000_000
            ? 10_000
            : 50_000
  return Math.max(step, Math.round(price / step) * step)
}

/** The locale's own formatting takes longer than making the home. */
export const withCommas = (amount: number) => String(amount).replace(/\B(?=(\d{3})+$)/g, ',')

export const dollars = (amount: number) => `$${withCommas(amount)}`
