import type { ListingRecord } from '#/core/records/listing'
import { type Day, today } from '../country/calendar'
import { kept } from '../country/kept'
import { listingsOf } from '../country/listings'
import { listingRecord } from './listing-record'
import { busiestPlaces } from './matching'

type Article = { href: string; thumbnail: string; title: string; date: number }

const MOST_FEATURED = 10

/** The best presented home of each of the busiest suburbs, others every day. */
const featuredListings = kept(2, (now: Day): ListingRecord[] => {
  const suburbs = busiestPlaces.filter(({ id }) => (id + now) % 4 === 0)
  return suburbs
    .flatMap((place) => {
      const shown = listingsOf(place, 'sale').find(
        ({ rank, status, isStreetHidden, home }) =>
          rank === 'Premium' && status === 'On Market' && !isStreetHidden && home.bedrooms > 1,
      )
      return shown ? [listingRecord(shown)] : []
    })
    .filter(({ heroImageUrl }) => heroImageUrl)
    .slice(0, MOST_FEATURED)
})

const NEWS = [
  ['auction-season-opens', 'Auction season opens with more homes than last year'],
  ['first-home-checklist', 'Buying your first home: what to ask at an inspection'],
  ['small-gardens', 'Small gardens that feel twice their size'],
  ['rents-settle', 'Rents settle as more homes come to market'],
  ['what-a-school-zone-is-worth', 'What a school zone is worth'],
  ['winter-warmth', 'Five ways to keep a weatherboard house warm'],
]

const DAY_MS = 86_400_000

const newsOf = (site: string): Article[] =>
  NEWS.map(([slug, title = ''], index) => ({
    href: `/news/national/${slug}-${1_000_000 + index}/`,
    thumbnail: `${site}/halvostatic/images/news/${slug}/front-house-${index + 1}.jpg`,
    title,
    date: (today() - index * 2) * DAY_MS,
  }))

/** `site` is the address under which the pictures are found. */
export const homePage = (site: string) => ({
  featuredListings: featuredListings(today()),
  articles: { news: newsOf(site) },
  recentlyViewedListings: [],
})
