import { apiConstants } from '#/shell/configuration'
import type { FaqItem } from '#/ui/sections/FaqAccordion'

const { domainText } = apiConstants

const reasons = [
  'You see what homes like yours, or like the one you want, really sold for.',
  'You notice early when a market becomes stronger or weaker.',
  'You can compare suburbs before you decide where to look.',
  'You know what to expect before you bid or set a reserve.',
  'You learn how often homes in a suburb sell before their auction.',
]

/** What people ask about the results; the answers are HTML. */
export const auctionQuestions: readonly FaqItem[] = [
  {
    heading: 'How are the auction results gathered?',
    bodyText: `<p>${domainText} publishes the results together with the Real Estate Institute of Victoria.</p><p>Agents report how their auctions ended to the institute during the week and on the day of the auction. The results are updated every Saturday evening; those that come in later are added in the days after.</p>`,
  },
  {
    heading: 'What is a clearance rate?',
    bodyText:
      '<p>The share of the reported auctions that ended in a sale, whether under the hammer or before the day.</p><p>When 100 auctions were reported and 70 of the homes were sold, the clearance rate is 70%.</p>',
  },
  {
    heading: 'Why should I follow auction results?',
    bodyText: `<p>${reasons.map((reason, index) => `${index + 1}. ${reason}`).join('<br/>')}</p>`,
  },
  {
    heading: 'Who is the Real Estate Institute of Victoria?',
    bodyText:
      '<p>The professional association of the real estate industry in Victoria. It collects sales and auction results from agents all over the state.</p>',
  },
  {
    heading: 'Why are some results undisclosed?',
    bodyText:
      '<p>Buyers and sellers can agree to keep the price to themselves. The sale is then reported without it, and still counts towards the clearance rate.</p>',
  },
  {
    heading: 'What is a private sale?',
    bodyText:
      '<p>A home that is offered at a price, or for offers, instead of at an auction. The seller and the buyer agree on the price through the agent.</p>',
  },
]
