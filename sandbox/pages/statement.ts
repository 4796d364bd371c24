import { dateText, today } from '../country/calendar'
import { streetAddressOf } from '../country/homes'
import { type Listing, listingsOf } from '../country/listings'
import { dollars, roundedPrice } from '../country/prices'
import { trendAround } from './listing-insights'
import { type PdfLine, pdfOf } from './pdf'

/** Below the folder of listing pictures, where the app looks for it. */
export const statementPath = (id: number) => `statements/${id}/statement-of-information.pdf`

const heading = (text: string): PdfLine[] => [
  { text: '', size: 12 },
  { text, size: 13, isBold: true },
]

/** Like homes in the suburb that were sold last. */
const comparable = ({ place, home }: Listing) =>
  listingsOf(place, 'sold')
    .filter((sold) => sold.home.type === home.type && !sold.isPriceHidden && !sold.isStreetHidden)
    .sort((a, b) => a.soldDaysAgo - b.soldDaysAgo)
    .slice(0, 3)

/** What the law wants buyers to know about the price of a home. */
export function statementOf(listing: Listing) {
  const { home, place, price, isStreetHidden } = listing
  const now = today()
  const suburb = `${place.name} ${place.state} ${place.postcode}`
  const { medianPrice } = trendAround(listing)
  return pdfOf([
    { text: 'Statement of Information', size: 22, isBold: true },
    { text: `Prepared on ${dateText(now)}`, size: 10 },
    ...heading('Property offered for sale'),
    { text: isStreetHidden ? suburb : `${streetAddressOf(home)}, ${suburb}`, size: 11 },
    ...heading('Indicative selling price'),
    {
      text: `${dollars(roundedPrice(price * 0.96))} to ${dollars(roundedPrice(price * 1.05))}`,
      size: 11,
    },
    ...heading(`Median sale price in ${place.name}`),
    {
      text: medianPrice ? dollars(medianPrice) : 'Too few sales in the past 12 months',
      size: 11,
    },
    ...heading('Comparable property sales'),
    ...comparable(listing).map((sold) => ({
      text: `${streetAddressOf(sold.home)}: ${dollars(sold.price)}, sold ${dateText(now - sold.soldDaysAgo)}`,
      size: 11,
    })),
  ])
}
