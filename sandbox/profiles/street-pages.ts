import { Hono } from 'hono'
import { html } from 'hono/html'
import { streetAddressOf } from '../country/homes'
import { type Listing, listingsOf } from '../country/listings'
import type { Place } from '../country/places'
import { slugOf } from '../country/places'
import { priceTextOf } from '../country/price-texts'
import { streetNamesOf } from '../country/streets'
import { streetOf } from '../search/item'
import { placeFrom } from '../search/scope'
import { sitePage } from '../site/frame'

const MARKETS = [
  ['sale', 'For sale'],
  ['lease', 'For rent'],
  ['sold', 'Sold in the past year'],
] as const

const homeLine = (listing: Listing) =>
  html`<li>${streetAddressOf(listing.home)}, ${priceTextOf(listing)}</li>`

function streetBody(place: Place, slug: string) {
  const markets = MARKETS.map(([market, title]) => ({
    title,
    homes: listingsOf(place, market).filter(
      (listing) => !listing.isStreetHidden && streetOf(listing) === slug,
    ),
  })).filter(({ homes }) => homes.length > 0)
  return html`
    <p>A street in ${place.name}, ${place.state} ${place.postcode}.</p>
    ${markets.map(({ title, homes }) => html`<h2>${title}</h2><ul>${homes.map(homeLine)}</ul>`)}
    ${markets.length ? '' : html`<p>No home here has been on the market in the past year.</p>`}`
}

/** The pages that the web site has for every street. */
export function streetPageRoutes() {
  const routes = new Hono()
  routes.get('/:state{nsw|vic|qld|sa|wa|tas|nt|act}/:suburb{.+-[0-9]{4}}/:street', (context) => {
    const { state, suburb, street } = context.req.param()
    const place = placeFrom({
      state,
      suburbNameSlug: suburb.slice(0, -5),
      postcode: suburb.slice(-4),
    })
    const name = place && streetNamesOf(place).find((one) => slugOf(one) === street)
    return place && name
      ? sitePage(context, name, () => streetBody(place, street))
      : context.notFound()
  })
  return routes
}
