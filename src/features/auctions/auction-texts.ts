import type { Maybe } from '#/core/records/api-record'
import { getRelativeDay } from '#/core/text/dates'
import { placeName } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import type {
  AuctionLocationRecord,
  AuctionResultsRecord,
  AuctionSaleRecord,
  AuctionWeekRecord,
  NeighbouringSuburbRecord,
  SuburbAuctionRecord,
} from './auction-records'

export type ShownSale = AuctionSaleRecord & {
  /** "Today", "Last Saturday" or "Nov 25" */
  day: string
  /** "3/12 Smith St" */
  auctiontitle: string
}

export type ShownSuburb = Omit<SuburbAuctionRecord, 'SuburbResults'> & {
  SuburbResults: readonly ShownSale[]
}

export const transformAuction = (sales: SuburbAuctionRecord['SuburbResults']): ShownSale[] =>
  (sales ?? []).map((sale) => ({
    ...sale,
    day: sale.soldDateHR ? getRelativeDay(sale.soldDateHR) : '',
    auctiontitle: getStreetLine(sale),
  }))

/** The suburbs with their sales ready to be shown. An entry without a name has none to show. */
export const transformAuctionByAlphabet = ({
  auctionResults,
}: AuctionResultsRecord): ShownSuburb[] =>
  (auctionResults?.WeeklyResultsList ?? []).map((suburb) => ({
    ...suburb,
    SuburbResults: suburb.Suburb ? transformAuction(suburb.SuburbResults) : [],
  }))

function getStreetLine(sale: AuctionSaleRecord): string {
  const { unitNumber, streetNumber, street, streetExt } = sale
  const number = [unitNumber, streetNumber].filter(Boolean).join('/')
  const name = placeName([street, streetExt].filter(Boolean).join(' '))
  return [number, name].filter(Boolean).join(' ')
}

/** "3/12 Smith St, Abbotsford VIC 3067" */
export function getSaleAddress(
  sale: Pick<ShownSale, 'auctiontitle'>,
  suburb: Maybe<AuctionLocationRecord>,
) {
  const { suburbName, state, postcode } = suburb ?? {}
  const place = [placeName(suburbName), state?.toUpperCase(), postcode]
  return [sale.auctiontitle, place.filter(Boolean).join(' ')].filter(Boolean).join(', ')
}

/** The number in "67.5%"; nothing where there is none. */
export function removePercentagefromString(text: Maybe<string>): number | undefined {
  const number = text?.replace('%', '').trim()
  return number && Number.isFinite(Number(number)) ? Number(number) : undefined
}

export const getWeekCounts = (week: Maybe<AuctionWeekRecord>) => [
  { title: AppStrings.SoldatAuctionHomePage, count: week?.soldAtAuction ?? 0 },
  { title: AppStrings.SoldPriortoAuctionHomePage, count: week?.soldBeforeAuction ?? 0 },
  { title: AppStrings.PassedInHomePage, count: week?.passedIn ?? 0 },
]

const sortName = ({ suburbName }: NeighbouringSuburbRecord) => suburbName?.toUpperCase() ?? ''

export const suburbNameInAplahabeticOrder = (
  suburbs: Maybe<readonly NeighbouringSuburbRecord[]>,
): NeighbouringSuburbRecord[] =>
  [...(suburbs ?? [])].sort((a, b) => {
    const [first, second] = [sortName(a), sortName(b)]
    return first < second ? -1 : Number(first > second)
  })
