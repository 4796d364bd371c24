/*
 * Holds the texts and the logo of the provider of estimates, as one nested object ready for the
 * app. The state code picks the name used in the land registry notice, and the site address is
 * needed for the logo and the link to the source. The logo is also exported by itself, for pages
 * that show it without the texts.
 */
import { STATE_NAMES } from '../country/areas'
import { partnerPage } from '../partners/address'

export const partnerLogo = (site: string) =>
  `${site}/halvostatic/images/listing/376-min/logo-1-tolv-12355b-ffffff.png`

const paragraph = (text: string) => `<p>${text}</p>`

/**
 * Wraps each text in a paragraph of its own and joins them without a gap. Nothing is escaped, so a
 * text must already be valid HTML; the link to the source relies on that.
 */
const notice = (heading: string, ...texts: string[]) => ({
  heading,
  bodyText: texts.map(paragraph).join(''),
})

/** What the company behind the estimates wants people to read, in the words for their state. */
export function partnerDisclaimer(stateCode: string, site: string) {
  // Lower-case codes work too, as vic is looked up as VIC. A code that is not in the table gives
  // texts that speak of Australia.
  const state = STATE_NAMES[stateCode.toUpperCase()] ?? 'Australia'
  const source = `<a href="${partnerPage(site, 'estimate-data')}">TOLV</a>`
  // The three levels of confidence and the footer are plain text, while bodies made by notice
  // contain HTML.
  return {
    partnerDisclaimersLogo: partnerLogo(site),
    propertyPriceEstimator: {
      ...notice(
        'Estimate information',
        'An estimate is worked out by a computer from recent sales, the size and kind of the home and its surroundings. Nobody has looked at the home.',
        'It is no valuation and should not be relied on for a decision to buy, sell or lend.',
      ),
      copyright: notice('Copyright', 'TOLV owns the data behind the estimates.'),
      stateCopyright: notice(
        `${state} property data`,
        `Contains property sales information provided under licence from the land registry of ${state}.`,
      ),
      absData: notice(
        'Population data',
        'Figures on neighbours come from the national census. Small numbers are changed a little to protect people.',
      ),
      suburbTrendsCopyright: notice(
        'Suburb trends',
        'Medians cover the sales and leases of the past 12 months. At least 10 are needed.',
      ),
    },
    confidence: {
      heading: 'How sure is the estimate?',
      highConfidence: {
        heading: 'High',
        bodyText:
          'Many like homes were sold nearby of late. The price should lie close to the range.',
      },
      mediumConfidence: {
        heading: 'Medium',
        bodyText: 'Some like homes were sold nearby. The price may lie somewhat outside the range.',
      },
      lowConfidence: {
        heading: 'Low',
        bodyText:
          'Few like homes were sold, or little is known about this one. Take it as a rough guide.',
      },
      footerText: 'Tell us more about the home to improve its estimate.',
    },
    avmPrice: notice(
      'Where the price comes from',
      'We compare the home with those sold around it in the past months, weigh how alike they are and follow the market since.',
    ),
    disclaimerSource: { heading: paragraph(`Estimates and sales data are provided by ${source}.`) },
  }
}
