import { settings } from '#/platform/settings'

/** Makes the site leave out its own header and footer. */
export const HIDE_HEADER_FOOTER = '?hideHeaderFooter=true'

const page = (path: string) => `${settings.siteUrl}${path}`
const bare = (path: string, rest = '') => `${page(path)}${HIDE_HEADER_FOOTER}${rest}`

export const WebLinks = {
  hideHeaderFooter: HIDE_HEADER_FOOTER,
  conveyancingLink: bare('/conveyancing'),
  homeLoansLink: bare('/home-loans/'),
  adviceLink: bare('/advice/'),
  contactUsLink: bare('/contact-us/'),
  borrowingPowerCalculatorLink: bare('/home-loans/borrowing-power-calculator/'),
  borrowingPowerCalculatorLinkFromProfile: bare(
    '/home-loans/borrowing-power-calculator/',
    '&isFromProfile=true',
  ),
  findAgentFAQLink: page('/find-agent/'),
  homeEnergyScoreLink: bare('/home-energy-score/'),
  termsOfUseLink: bare('/terms-of-use/'),
  privacyPolicyLink: bare('/privacy-policy/'),
  agentArticle1: page('/advice/selling/choosing-the-right-agent-to-sell-your-property/'),
  agentArticle2: page(
    '/advice/buying/real-estate-conveyancing-how-does-the-legal-transfer-of-property-ownership-work/',
  ),
  agentArticle3: page('/advice/buying/how-seriously-should-you-take-price-guides/'),
  agentArticle4: page(
    '/advice/firsthomebuyer/property-valuation-vs-appraisal-the-differences-you-need-to-know/',
  ),
  newsUrl: bare('/news/'),
  homeLoanGuideFirstHome: bare('/advice/buying/a-guide-to-buying-your-first-home/'),
  homeLoanBorrowingIncrease: bare(
    '/news/how-to-boost-your-borrowing-power-when-applying-for-a-home-loan/',
  ),
  homeLoanBuyerGuarantee: bare(
    '/news/first-home-guarantee-launches-today-how-it-can-help-first-home-buyers-get-off-the-rental-rollercoaster/',
  ),
  homeLoanBuyerCap: bare(
    '/news/the-first-home-buyer-cap-has-increased-across-australia-here-s-what-you-can-buy/',
  ),
  homeLoanGuidePropertyInvesting: bare('/news/a-guide-to-property-investing/'),
  homeLoanGuidePropertyBestInvesting: bare('/news/is-real-estate-the-best-investment-/'),
  homeLoanGuideInsuranceEssential: bare('/news/landlords-insurance-essential/'),
  homeLoanGuidepropertyhotspot: bare(
    '/news/where-is-australia-s-most-undervalued-property-hotspot/',
  ),
  homeLoanGuideRefinancing: bare('/news/a-guide-to-refinancing/'),
  homeLoanGuideUpgrading: bare('/news/a-guide-to-upgrading/'),
  homeLoanGuideDownsizing: bare('/news/a-guide-to-downsizing/'),
  homeLoanWhatYouAfford: bare('/news/home-loans-what-can-you-afford/'),
  homeLoanAtAuction: bare('/news/what-to-do-after-you-win-at-auction/'),
  homeLoanOvercomingBankBarriers: bare(
    '/news/a-smarter-holiday-investment-why-boutique-hotels-now-deliver/',
  ),
  homeLoanWhyDoINeedOne: bare(
    '/news/scrooge-rba-rate-freeze-as-aussies-battle-cost-of-living-crunch-at-christmas/',
  ),
  homeLoanRentsRocket: bare('/news/rents-rocket-while-vacancy-vanishes/'),
  financeAdvice: bare('/zadizi/refinance/', '&#book-call-form'),
  homeLoanNewsBuyes: bare('/news/how-hecs-debt-changes-impact-aussie-homebuyers/'),
  homeLoanNewsInvestors: bare(
    '/news/with-inflation-on-target-here-s-what-i-m-telling-buyers-and-sellers-to-do-right-now/',
  ),
  homeLoanNewsRefinancers: bare('/news/selling-vs-buying-property-navigating-borrowing-power/'),
  homeLoanNewsUpgraders: bare('/news/do-you-need-to-own-a-home-to-be-financially-secure/'),
  homeLoanFAQ: bare('/home-loans/frequently-asked-questions/'),
  devadUrlRefinance: bare('/devad/refinance/'),
  homeEnergyScoreHowToBoostTheScoreLink: bare('/home-energy-score/', '&#how-to-boost-the-score'),
  purchasingPowerCalculatorLink: bare('/home-loans/purchase-power-calculator/'),
  contactBrokerLink: bare('/home-loans/', '&#book-call-form'),
  mapBoxLink: 'https://www.mapbox.com/about/maps',
} as const
