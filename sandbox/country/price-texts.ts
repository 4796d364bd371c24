import type { Listing } from './listings'
import { dollars, roundedPrice } from './prices'
import { drawsFrom } from './random'

const millions = (price: number) => `$${Number((price / 1_000_000).toFixed(2))}M`
const thousands = (price: number) => `$${Math.round(price / 1000)}k`

/** "$940k" or "$1.25M" */
export const shortPrice = (price: number) =>
  price < 1_000_000 ? thousands(price) : millions(price)

function askingText(price: number, byAuction: boolean, style: number) {
  const range = `${dollars(roundedPrice(price * 0.96))} - ${dollars(roundedPrice(price * 1.05))}`
  if (byAuction) return style < 0.75 ? range : `Auction Guide ${shortPrice(price)}`
  if (style < 0.35) return dollars(price)
  if (style < 0.65) return range
  if (style < 0.8) return `Offers over ${shortPrice(price)}`
  return style < 0.9 ? `From ${dollars(price)}` : `Private Sale ${dollars(price)}`
}

/** The price as the agent words it. */
export function priceTextOf(listing: Listing) {
  const { id, market, price, isPriceHidden, byAuction } = listing
  const style = drawsFrom(id * 23)()
  if (isPriceHidden)
    return byAuction && market === 'sale' && style < 0.5 ? 'Auction' : 'Contact Agent'
  if (market === 'lease') return style < 0.8 ? `${dollars(price)} per week` : `${dollars(price)} pw`
  if (market === 'sold') return dollars(price)
  return askingText(price, byAuction, style)
}
