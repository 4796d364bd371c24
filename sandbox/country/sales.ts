import { type Day, lastAuctionDay, today } from './calendar'
import type { Home } from './homes'
import { type Listing, listingsOf, soldListingOf } from './listings'
import type { Place } from './places'
import { roundedPrice } from './prices'
import { drawsFrom, wholeFrom } from './random'

export type Sale = { day: Day; price: number; byAuction: boolean }

const YEARS_BACK = 30

/** The sales of a home, the latest first. */
export function salesHistoryOf(home: Home, now = today()): Sale[] {
  const latest = soldListingOf(home)
  const sales: Sale[] = latest
    ? [{ day: now - latest.soldDaysAgo, price: latest.price, byAuction: latest.byAuction }]
    : []
  const next = drawsFrom(home.place.id * 70_001 + home.number)
  let yearsAgo = (latest ? latest.soldDaysAgo / 365 : 5) + 2 + next() * 9
  while (yearsAgo < YEARS_BACK) {
    const price = roundedPrice(home.value * 0.945 ** yearsAgo * (0.92 + next() * 0.16))
    sales.push({ day: now - Math.floor(yearsAgo * 365), price, byAuction: next() < 0.25 })
    yearsAgo += 3 + next() * 12
  }
  return sales
}

export type AuctionResult = {
  listing: Listing
  day: Day
  outcome: 'Sold at Auction' | 'Sold Prior to Auction' | 'Passed In'
}

/** How the auctions of the last Saturday ended. */
export function auctionResultsOf(place: Place, now = today()): AuctionResult[] {
  const day = lastAuctionDay(now)
  const sold = listingsOf(place, 'sold').filter(
    ({ byAuction, soldDaysAgo }) => byAuction && soldDaysAgo <= 7,
  )
  const passedIn = listingsOf(place, 'sale').filter(({ byAuction, id }) => {
    const next = drawsFrom(id * 17)
    return byAuction && wholeFrom(next, 0, 11) === 0
  })
  return [
    ...sold.map((listing): AuctionResult => {
      const isEarly = drawsFrom(listing.id * 19)() < 0.2
      return { listing, day, outcome: isEarly ? 'Sold Prior to Auction' : 'Sold at Auction' }
    }),
    ...passedIn.map((listing): AuctionResult => ({ listing, day, outcome: 'Passed In' })),
  ]
}
