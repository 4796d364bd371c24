/*
 * Gathers the market figures shown beside an advertised home, from its sales history, the trend of
 * the suburb and the other listings there. What those sources don't hold is drawn from a sequence
 * seeded with the listing id. The trend lookup is shared with the listing page, which also takes a
 * guide price from it.
 */
import { dateText, today } from '../country/calendar'
import { type Listing, listingsOf } from '../country/listings'
import { roundedPrice, unitPriceOf, weeklyRentOf } from '../country/prices'
import { drawsFrom, wholeFrom } from '../country/random'
import { salesHistoryOf } from '../country/sales'
import { marketTrendOf } from '../surroundings/market-trend'

const isFlat = ({ home }: Listing) => home.landSize === 0

/** The market of the suburb for homes like this one. */
export const trendAround = (listing: Listing) =>
  marketTrendOf(listing.place, {
    saleMethod: listing.market === 'lease' ? 'Rent' : 'Sale',
    propertyType: isFlat(listing) ? 'Apartment & Unit' : 'House',
    bedroom: 0,
  })

function priceComparison(listing: Listing) {
  const { medianPrice } = trendAround(listing)
  // Without a median there is nothing to divide by, and with a hidden price the percentage would
  // give that price away.
  if (!medianPrice || listing.isPriceHidden) return {}
  // A price of 1,100,000 against a median of 1,000,000 gives 10. An equal price gives 0, which
  // counts as POSITIVE.
  const difference = (listing.price / medianPrice - 1) * 100
  return {
    priceComparison: {
      priceDifferencePercentage: Number(difference.toFixed(1)),
      trend: difference < 0 ? 'NEGATIVE' : 'POSITIVE',
    },
  }
}

/** What the figures tell about an advertised home. */
export function insightsOf(listing: Listing) {
  const { home, place, listedDaysAgo, soldDaysAgo, market } = listing
  const now = today()
  const next = drawsFrom(listing.id * 37)
  // Leaves out the sale that ended this very listing: if it sold 20 days ago, only a sale more
  // than 20 days back will do.
  const past = salesHistoryOf(home, now).find(({ day }) => now - day > soldDaysAgo)
  const similar = listingsOf(place, 'sale').filter(({ home: { type } }) => type === home.type)
  const wasLeased = home.type !== 'Land' && next() < 0.3
  // Drawn even if the home was never leased; skipping it would shift the draws for the reductions
  // and the buyer interest below.
  const leasedDaysAgo = listedDaysAgo + wholeFrom(next, 200, 1500)
  const reductions = next() < 0.25 ? -wholeFrom(next, 1, 3) : 0
  // Seeded by the home and not by the listing, so that two listings of one home agree on the year.
  const yearBuilt = listing.isNewConstruction
    ? new Date().getFullYear()
    : wholeFrom(drawsFrom(place.id * 110_017 + home.number), 1890, 2019)
  return {
    ...(market === 'sold' ? {} : { daysOnMarket: listedDaysAgo }),
    averageDaysOnMarket: 24 + (place.id % 30),
    medianRentPerWeek: Math.round(weeklyRentOf(unitPriceOf(place))),
    ...(past ? { lastSoldPrice: past.price, lastSoldDate: dateText(past.day) } : {}),
    ...(home.type === 'Land' ? {} : { yearBuilt }),
    priceUpdateHistory: { counts: reductions },
    ...priceComparison(listing),
    ...(wasLeased
      ? {
          historicAdvertisedRent: {
            lastLeasedPrice: roundedPrice(weeklyRentOf(home.value) * 0.93),
            lastLeasedDate: dateText(now - leasedDaysAgo),
          },
        }
      : {}),
    similarPropertiesForSaleCount: similar.length,
    buyerInterests: { percentage: wholeFrom(next, -18, 24) },
    holdPeriod: { soldListing: listingsOf(place, 'sold').length },
  }
}
