/*
 * Registers a GET route for each page of the site: the two article lists, the articles, the
 * information pages and the calculators. The add helper joins path, title and body, and sitePage
 * draws the frame when a request comes in.
 */
import { Hono } from 'hono'
import { html } from 'hono/html'
import { partnerPage } from '../partners/address'
import {
  type Article,
  adviceArticles,
  dayOf,
  newsArticles,
  pictureOf,
  sectionsOf,
} from './articles'
import { borrowingPower, purchasePower, usableEquity } from './calculators'
import { sitePage, type To } from './frame'
import { informationPages } from './information'

const DAY_MS = 86_400_000

/**
 * UTC matters: a day number times DAY_MS is midnight UTC, and a time zone to the west would show
 * the day before. Day 1 reads as 2 January 1970.
 */
const dates = new Intl.DateTimeFormat('en-AU', { dateStyle: 'long', timeZone: 'UTC' })
const dateOf = (article: Article) => dates.format(dayOf(article) * DAY_MS)

const cards = (articles: readonly Article[], to: To) => html`
  <div class="cards">${articles.map(
    (article) => html`
      <a href="${to(article.path)}">
        <img src="${pictureOf(article)}" alt="" loading="lazy" />
        <small>${dateOf(article)}</small><b>${article.title}</b>
      </a>`,
  )}</div>`

const articleBody = (article: Article, to: To) => {
  const list = article.path.startsWith('/news/') ? newsArticles : adviceArticles
  // Leaves out the article itself by identity, so the article passed in must be the very object
  // from the list. Without others on the subject, the Read on heading is dropped too.
  const others = list.filter((one) => one !== article && one.subject === article.subject)
  return html`
    <p class="quiet">${dateOf(article)} · The Halvo newsroom</p>
    <img src="${pictureOf(article)}" alt="" />
    ${sectionsOf(article).map(([heading, text]) => html`<h2>${heading}</h2><p>${text}</p>`)}
    ${others.length ? html`<h2>Read on</h2>${cards(others.slice(0, 3), to)}` : ''}`
}

/** The portal's web site, of which the app shows pages. */
export function siteRoutes() {
  const routes = new Hono()

  const add = (path: string, title: string, body: Parameters<typeof sitePage>[2]) =>
    // Requests come with and without a slash at the end; the routes are looked up without.
    routes.get(path.replace(/\/$/, ''), (context) => sitePage(context, title, body))

  add('/news/', 'Property news', (to) => cards(newsArticles, to))
  add('/advice/', 'Advice for buyers and sellers', (to) => cards(adviceArticles, to))
  for (const article of [...newsArticles, ...adviceArticles]) {
    add(article.path, article.title, (to) => articleBody(article, to))
  }
  for (const [path, { title, body }] of Object.entries(informationPages)) add(path, title, body)
  // Wrapped in a function because the calculator needs finished addresses, while purchasePower and
  // usableEquity take no arguments and can be passed as they are.
  add('/home-loans/borrowing-power-calculator/', 'Borrowing power', (to, site) =>
    borrowingPower(to('/devad/refinance/'), partnerPage(site, 'hostile')),
  )
  add('/home-loans/purchase-power-calculator/', 'Purchase power', purchasePower)
  add('/home-loans/equity-calculator/', 'Home equity', usableEquity)
  return routes
}
