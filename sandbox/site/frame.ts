/*
 * Wraps the body of a page in the common HTML shell and answers the request with it. The query
 * decides once per request whether header and footer are drawn, and the same decision shapes the
 * link function handed to the body, so a reader who arrived without the frame stays without it
 * from page to page. The body also receives the origin of the request, for addresses that must be
 * absolute.
 */
import type { Context } from 'hono'
import { html } from 'hono/html'

/**
 * Taken from the html helper itself, so that whatever it returns, a string or a promise of one,
 * fits as a page body.
 */
type Html = ReturnType<typeof html>

/** The app shows pages inside its own header, and asks them to leave theirs out. */
const BARE = 'hideHeaderFooter=true'

/** Leads to another page of the site in the way this one was asked for. */
export type To = (path: string) => string

/**
 * Fixes the choice for one request and returns the function that page bodies call for each link.
 */
const toWithin = (isBare: boolean): To => {
  return (path) => {
    if (!isBare) return path
    // The query has to stand before the anchor, because a browser does not send what follows the
    // #. So /a/#b becomes /a/?hideHeaderFooter=true#b. A path handed in must not carry a query of
    // its own, since a question mark is added regardless.
    const [page, anchor] = path.split('#')
    return `${page}?${BARE}${anchor ? `#${anchor}` : ''}`
  }
}

const menu = [
  ['/news/', 'News'],
  ['/advice/', 'Advice'],
  ['/home-loans/', 'Home loans'],
  ['/contact-us/', 'Contact us'],
] as const

const smallPrint = [
  ['/terms-of-use/', 'Terms of use'],
  ['/privacy-policy/', 'Privacy policy'],
] as const

/**
 * These links skip the To function: they are drawn only in the header and footer, which exist only
 * when the page is not bare.
 */
const links = (pages: typeof menu | typeof smallPrint) =>
  pages.map(([path, title]) => html`<a href="${path}">${title}</a>`)

/** A page of the portal's web site. */
export function sitePage(
  context: Context,
  title: string,
  body: (to: To, site: string) => Html | Promise<Html>,
) {
  // Only the exact text true counts; a missing parameter or any other value gives the full page.
  const isBare = context.req.query('hideHeaderFooter') === 'true'
  return context.html(html`<!doctype html>
    <html lang="en-AU">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} | Halvo</title>
        <style>${style}</style>
      </head>
      <body>
        ${isBare ? '' : html`<header><a href="/news/"><b>Halvo</b></a><nav>${links(menu)}</nav></header>`}
        <main><h1>${title}</h1>${body(toWithin(isBare), new URL(context.req.url).origin)}</main>
        ${isBare ? '' : html`<footer>${links(smallPrint)}<span>© Halvo</span></footer>`}
      </body>
    </html>`)
}

/**
 * The html template escapes this text, and a style element does not decode entities, so a quote,
 * an ampersand or an angle bracket in here would break the rule it stands in. The [hidden] rule
 * must stay after .button: both weigh the same, and the later one wins, which lets the calculators
 * hide a link that is styled as a button.
 */
const style = `
  * { box-sizing: border-box }
  body { margin: 0; color: #25292e; font: 16px/1.55 system-ui, sans-serif }
  a { color: #0073cf }
  header, footer { display: flex; flex-wrap: wrap; gap: 8px 20px; padding: 16px 20px; font-size: 14px }
  header { border-bottom: 1px solid #eaeaea }
  header b { font-size: 22px }
  header a, footer a { text-decoration: none }
  nav { display: flex; flex-wrap: wrap; align-items: center; gap: 16px }
  footer { background: #f4f6f8 }
  main { max-width: 680px; margin: 0 auto; padding: 24px 20px 48px }
  h1 { margin: 0 0 12px; font-size: 28px; line-height: 1.2 }
  h2 { margin: 28px 0 8px; font-size: 20px; line-height: 1.3 }
  p, ul, ol { margin: 0 0 16px }
  small, .quiet { color: #666; font-size: 14px }
  img { display: block; width: 100%; aspect-ratio: 3 / 2; object-fit: cover; border-radius: 12px }
  .cards { display: grid; gap: 28px; margin-top: 20px }
  .cards a { color: inherit; text-decoration: none }
  .cards b { display: block; margin-top: 2px; font-size: 18px; line-height: 1.3 }
  .cards img { margin-bottom: 10px }
  .box { margin: 24px 0; padding: 20px; border: 1px solid #eaeaea; border-radius: 12px }
  .box h2 { margin-top: 0 }
  details { padding: 14px 0; border-bottom: 1px solid #eaeaea }
  summary { font-weight: 600; cursor: pointer }
  details p { margin: 8px 0 0 }
  label { display: block; margin-bottom: 16px; font-weight: 600 }
  input, select, textarea { display: block; width: 100%; margin-top: 6px; padding: 12px; border: 1px solid #c9ced4; border-radius: 8px; background: #fff; color: inherit; font: inherit; font-weight: 400 }
  button, .button { display: block; width: 100%; padding: 13px; border: 1px solid #0073cf; border-radius: 10px; background: #0073cf; color: #fff; font: inherit; font-weight: 600; text-align: center; text-decoration: none; cursor: pointer }
  button + button, button + .button { margin-top: 12px }
  .second { background: #fff; color: #0073cf }
  output { display: block; margin: 4px 0 12px; color: #0073cf; font-size: 34px; font-weight: 700 }
  [hidden] { display: none }
`
