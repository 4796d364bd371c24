import type { ListingRecord } from '#/core/records/listing'
import { type Day, today } from '../country/calendar'
import { kept } from '../country/kept'
import { listingsOf } from '../country/listings'
import { projectsOf } from '../country/projects'
import { dayOf, frontArticles, pictureOf } from '../site/articles'
import { listingRecord } from './listing-record'
import { busiestPlaces } from './matching'
import { projectRecord } from './project-record'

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

const DAY_MS = 86_400_000

const newsOf = (site: string): Article[] =>
  frontArticles.map((article) => ({
    href: article.path,
    thumbnail: site + pictureOf(article),
    title: article.title,
    date: dayOf(article) * DAY_MS,
  }))

/** `site` is the address under which the pictures are found. */
export const homePage = (site: string) => ({
  featuredListings: featuredListings(today()),
  articles: { news: newsOf(site) },
  recentlyViewedListings: [],
})

/** The front page of the new developments: one from each of the busiest suburbs that have any. */
export const projectsHomePage = () => ({
  projects: busiestPlaces
    .flatMap((place) => projectsOf(place).slice(0, 1))
    .slice(0, MOST_FEATURED)
    .map(projectRecord),
})
