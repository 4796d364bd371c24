import { type Day, today } from '../country/calendar'
import { randomFrom, shuffled } from '../country/random'
import { type Subject, sections } from './article-texts'

export type Article = { path: string; title: string; subject: Subject }

const articles = (
  [
    [
      '/news/national/auction-season-opens-1000000/',
      'market',
      'Auction season opens with more homes than last year',
    ],
    [
      '/news/national/first-home-checklist-1000001/',
      'buying',
      'Buying your first home: what to ask at an inspection',
    ],
    ['/news/national/small-gardens-1000002/', 'living', 'Small gardens that feel twice their size'],
    ['/news/national/rents-settle-1000003/', 'market', 'Rents settle as more homes come to market'],
    [
      '/news/national/what-a-school-zone-is-worth-1000004/',
      'buying',
      'What a school zone is worth',
    ],
    [
      '/news/national/winter-warmth-1000005/',
      'living',
      'Five ways to keep a weatherboard house warm',
    ],
    [
      '/news/how-to-boost-your-borrowing-power-when-applying-for-a-home-loan/',
      'loans',
      'How to boost your borrowing power when applying for a home loan',
    ],
    [
      '/news/first-home-guarantee-launches-today-how-it-can-help-first-home-buyers-get-off-the-rental-rollercoaster/',
      'buying',
      'First Home Guarantee launches today: how it can help first-home buyers get off the rental rollercoaster',
    ],
    [
      '/news/the-first-home-buyer-cap-has-increased-across-australia-here-s-what-you-can-buy/',
      'buying',
      'The first-home buyer cap has increased across Australia: here’s what you can buy',
    ],
    ['/news/a-guide-to-property-investing/', 'investing', 'A guide to property investing'],
    [
      '/news/is-real-estate-the-best-investment-/',
      'investing',
      'Is real estate the best investment?',
    ],
    ['/news/landlords-insurance-essential/', 'investing', 'Why landlords insurance is essential'],
    [
      '/news/where-is-australia-s-most-undervalued-property-hotspot/',
      'market',
      'Where is Australia’s most undervalued property hotspot?',
    ],
    ['/news/a-guide-to-refinancing/', 'loans', 'A guide to refinancing'],
    ['/news/a-guide-to-upgrading/', 'selling', 'A guide to upgrading'],
    ['/news/a-guide-to-downsizing/', 'selling', 'A guide to downsizing'],
    ['/news/home-loans-what-can-you-afford/', 'loans', 'Home loans: what can you afford?'],
    ['/news/what-to-do-after-you-win-at-auction/', 'buying', 'What to do after you win at auction'],
    [
      '/news/a-smarter-holiday-investment-why-boutique-hotels-now-deliver/',
      'investing',
      'A smarter holiday investment: why boutique hotels now deliver',
    ],
    [
      '/news/scrooge-rba-rate-freeze-as-aussies-battle-cost-of-living-crunch-at-christmas/',
      'loans',
      'Scrooge RBA: rate freeze as Aussies battle cost-of-living crunch at Christmas',
    ],
    ['/news/rents-rocket-while-vacancy-vanishes/', 'market', 'Rents rocket while vacancy vanishes'],
    [
      '/news/how-hecs-debt-changes-impact-aussie-homebuyers/',
      'loans',
      'How HECS debt changes impact Aussie homebuyers',
    ],
    [
      '/news/with-inflation-on-target-here-s-what-i-m-telling-buyers-and-sellers-to-do-right-now/',
      'market',
      'With inflation on target, here’s what I’m telling buyers and sellers to do right now',
    ],
    [
      '/news/selling-vs-buying-property-navigating-borrowing-power/',
      'loans',
      'Selling vs buying property: navigating borrowing power',
    ],
    [
      '/news/do-you-need-to-own-a-home-to-be-financially-secure/',
      'investing',
      'Do you need to own a home to be financially secure?',
    ],
    [
      '/advice/buying/a-guide-to-buying-your-first-home/',
      'buying',
      'A guide to buying your first home',
    ],
    [
      '/advice/selling/choosing-the-right-agent-to-sell-your-property/',
      'selling',
      'Choosing the right agent to sell your property',
    ],
    [
      '/advice/buying/real-estate-conveyancing-how-does-the-legal-transfer-of-property-ownership-work/',
      'buying',
      'Real estate conveyancing: how does the legal transfer of property ownership work?',
    ],
    [
      '/advice/buying/how-seriously-should-you-take-price-guides/',
      'buying',
      'How seriously should you take price guides?',
    ],
    [
      '/advice/firsthomebuyer/property-valuation-vs-appraisal-the-differences-you-need-to-know/',
      'selling',
      'Property valuation vs appraisal: the differences you need to know',
    ],
  ] satisfies [path: string, subject: Subject, title: string][]
).map(([path, subject, title]): Article => ({ path, subject, title }))

const below = (folder: string) => articles.filter(({ path }) => path.startsWith(folder))

export const newsArticles = below('/news/')
export const adviceArticles = below('/advice/')
/** What the app's home screen shows. */
export const frontArticles = below('/news/national/')

const DAYS_BETWEEN = 2

export const dayOf = (article: Article): Day => today() - articles.indexOf(article) * DAYS_BETWEEN

export const pictureOf = ({ path }: Article) =>
  `/halvostatic/images/news/${path.split('/').at(-2)?.replace(/-\d+$/, '')}/front-house.jpg`

/** Some of what there is to say on the subject, in an order of the article's own. */
export const sectionsOf = ({ path, subject }: Article) =>
  shuffled(sections[subject], randomFrom(path)).slice(0, 4)
