import type { People, Person } from '../account/people'
import { momentAgo, today } from '../country/calendar'
import { streetAddressOf } from '../country/homes'
import {
  homesOffMarket,
  type Listing,
  listingById,
  listingsOf,
  type Market,
} from '../country/listings'
import type { Place } from '../country/places'
import { projectsOf, shownHomesOf } from '../country/projects'
import { listingRecord } from '../search/listing-record'
import { placeFrom } from '../search/scope'
import type { Enquiries } from './enquiries'
import { type Finances, preApprovalFrom, resultFrom } from './finances'
import type { Notification } from './notifications'
import { nextNumber } from './numbering'
import { type SavedItem, type Subject, subjectOfListing } from './saved-items'
import { homesFoundBy, type SavedSearch, searchFrom } from './saved-searches'
import type { Subscriber, Subscribers } from './subscribers'
import type { TrackedHome } from './tracked-homes'

function suburb(suburbNameSlug: string, postcode: string): Place {
  const place = placeFrom({ state: 'vic', suburbNameSlug, postcode })
  if (!place) throw new Error(`There is no ${suburbNameSlug}`)
  return place
}

const suburbs = () => ({
  richmond: suburb('richmond', '3121'),
  fitzroy: suburb('fitzroy', '3065'),
  northcote: suburb('northcote', '3070'),
})

/** Homes that show well: with rooms, a picture and an address. */
const shown = (place: Place, market: Market, status?: Listing['status']) =>
  listingsOf(place, market).filter(
    (listing) =>
      listing.home.bedrooms > 1 &&
      !listing.isStreetHidden &&
      (!status || listing.status === status) &&
      listingRecord(listing).heroImageUrl,
  )

const listings = (...found: (Listing | undefined)[]): Subject[] =>
  found.flatMap((listing) => (listing ? [subjectOfListing(listing)] : []))

function developmentIn(place: Place): Subject[] {
  const project = projectsOf(place).find(({ title }) => title)
  const home = project && shownHomesOf(project)[0]
  if (!project || !home) return []
  return [
    { kind: 'project', project },
    { kind: 'projectHome', project, home },
  ]
}

const estimateIn = (place: Place, index: number): Subject[] =>
  homesOffMarket(place, index, 1).map((home) => ({ kind: 'estimate', home }))

/** Saved a few days apart, the first one yesterday. Notes go to the items in turn. */
const saved = (subjects: Subject[], notes: string[] = []): SavedItem[] =>
  subjects.map((subject, index) => ({
    id: nextNumber(),
    subject,
    savedAt: momentAgo(1 + index * 3, 600 + index * 7),
    note: notes[index] ?? '',
  }))

function shortlist(): SavedItem[] {
  const { richmond, fitzroy, northcote } = suburbs()
  return saved(
    [
      ...listings(shown(richmond, 'sale', 'On Market').find(({ byAuction }) => byAuction)),
      ...developmentIn(richmond),
      ...listings(
        shown(northcote, 'sale', 'Under Contract')[0],
        shown(fitzroy, 'lease')[0],
        shown(richmond, 'sold')[0],
        shown(northcote, 'sale', 'Coming Soon')[0],
      ),
      ...estimateIn(fitzroy, 3),
    ],
    [
      'Ask about the roof, and whether the shed stays.',
      'Display suite is open on Saturday.',
      'North-facing balcony. Second car space?',
    ],
  )
}

const FRIENDS = [
  { email: 'maeve.larkenby@example.com', firstName: 'Maeve', lastName: 'Larkenby' },
  { email: 'theo.quorn@example.com', firstName: 'Theo', lastName: 'Quorn' },
]

function shortlistOfFriend(index: number): SavedItem[] {
  const { richmond, fitzroy, northcote } = suburbs()
  const own = index ? fitzroy : northcote
  return saved([
    ...listings(...shown(own, 'sale', 'On Market').slice(4, 7)),
    // What both like, and the person too.
    ...listings(shown(richmond, 'sale', 'On Market').find(({ byAuction }) => byAuction)),
    ...(index ? developmentIn(northcote) : estimateIn(richmond, 11)),
  ])
}

function searches(): SavedSearch[] {
  const { richmond, fitzroy, northcote } = suburbs()
  const at = ({ id }: Place) => ({ locationId: id, locationType: 'suburb', state: 'vic' })
  const bodies = [
    {
      saleMethod: 'Sale',
      locations: [at(richmond)],
      priceFrom: 800_000,
      priceTo: 1_600_000,
      bedrooms: 3,
      exactBeds: true,
      bathrooms: 1,
      propertyTypes: [1, 5],
    },
    {
      saleMethod: 'Lease',
      locations: [at(fitzroy), at(northcote), at(richmond)],
      priceTo: 850,
      bedrooms: 2,
      sendAlert: false,
    },
    {
      saleMethod: 'Sale',
      topLeftLatitude: northcote.lat + 0.02,
      topLeftLongitude: northcote.lon - 0.03,
      bottomRightLatitude: northcote.lat - 0.02,
      bottomRightLongitude: northcote.lon + 0.03,
      landSizeFrom: 300,
    },
    {
      saleMethod: 'Sale',
      alertType: 'AI_SEARCH',
      content: 'A sunny terrace near a park in Fitzroy with room for two desks',
      locations: [at(fitzroy)],
    },
  ]
  return bodies.flatMap((body) => searchFrom(body) ?? [])
}

const HOUR_MS = 3_600_000
const hoursAgo = (hours: number) => new Date(Date.now() - hours * HOUR_MS).toISOString()

const nameOf = (listing?: Listing) =>
  listing ? `${streetAddressOf(listing.home)}, ${listing.place.name}` : ''

function notifications([search]: SavedSearch[]): Notification[] {
  const { richmond, fitzroy, northcote } = suburbs()
  const found = search ? homesFoundBy(search) : []
  const [first, second] = [found.slice(0, 1), found.slice(9, 10)]
  const contract = shown(northcote, 'sale', 'Under Contract').slice(0, 1)
  const auction = shown(richmond, 'sale', 'On Market')
    .filter(({ byAuction }) => byAuction)
    .slice(0, 1)
  const rental = shown(fitzroy, 'lease').slice(0, 1)
  const told: (Omit<Notification, 'id' | 'sentAt' | 'readAt'> & { hours: number; read?: true })[] =
    [
      {
        type: 'single-saved-search-listing',
        title: 'New home in Richmond',
        body: `${nameOf(first[0])} matches your saved search.`,
        listings: first,
        search,
        hours: 2,
      },
      {
        type: 'multiple-shortlist-listings',
        title: 'News from your shortlist',
        body: 'Two homes you saved have new pictures.',
        listings: [...auction, ...rental],
        hours: 7,
      },
      {
        type: 'multiple-saved-search-listings',
        title: '9 new homes in Richmond',
        body: 'They match your saved search. Be among the first to look.',
        listings: found.slice(0, 9),
        search,
        hours: 26,
      },
      {
        type: 'single-shortlist-listing',
        title: 'Under offer',
        body: `${nameOf(contract[0])} is now under contract.`,
        listings: contract,
        hours: 51,
      },
      {
        type: 'single-saved-search-listing',
        title: 'New home in Richmond',
        body: `${nameOf(second[0])} matches your saved search.`,
        listings: second,
        search,
        hours: 98,
        read: true,
      },
      {
        type: 'single-shortlist-listing',
        title: 'Auction date set',
        body: `${nameOf(auction[0])} goes to auction.`,
        listings: auction,
        hours: 170,
        read: true,
      },
      {
        type: 'multiple-saved-search-listings',
        title: '4 new homes in Richmond',
        body: 'They match your saved search.',
        listings: found.slice(10, 14),
        search,
        hours: 340,
        read: true,
      },
      {
        type: 'multiple-shortlist-listings',
        title: 'News from your shortlist',
        body: 'Two homes you saved have a new price.',
        listings: [...contract, ...rental],
        hours: 700,
        read: true,
      },
    ]
  return told.map(({ hours, read, ...notification }) => ({
    ...notification,
    id: String(nextNumber()),
    sentAt: hoursAgo(hours),
    ...(read ? { readAt: hoursAgo(hours - 1) } : {}),
  }))
}

function enquiries(): Enquiries {
  const { richmond, fitzroy, northcote } = suburbs()
  const now = today()
  const spread = <About>(found: (About | undefined)[]) =>
    found.flatMap((about, index) => (about ? [{ about, day: now - 2 - index * 19 }] : []))
  /** Those behind the last advertised home were taken down. */
  const takenDown = (market: Market) => {
    const last = Math.max(...listingsOf(fitzroy, market).map(({ id }) => id))
    return [1, 2, 3].map((step) => listingById(last + step)).find((listing) => listing)
  }
  return {
    enquiry: spread([
      shown(richmond, 'sale', 'On Market')[0],
      shown(fitzroy, 'lease')[1],
      shown(northcote, 'sale', 'Coming Soon')[0],
      takenDown('sale'),
      takenDown('lease'),
    ]),
    makeAnOffer: spread([
      shown(northcote, 'sale', 'Under Contract')[0],
      shown(fitzroy, 'sale', 'On Market')[2],
    ]),
    iLoveThisProperties: spread([
      ...homesOffMarket(richmond, 20, 3),
      shown(richmond, 'sale', 'On Market')[3]?.home,
    ]),
    appraisalProperties: spread([
      ...homesOffMarket(northcote, 40, 2),
      shown(northcote, 'sale', 'On Market')[3]?.home,
    ]),
  }
}

function tracked(): TrackedHome[] {
  const { richmond, northcote } = suburbs()
  const home = (place: Place, relationship: string, loanBalance: number) =>
    homesOffMarket(place, 60, 40)
      .filter(({ type }) => type === 'House')
      .slice(0, 1)
      .map((found) => ({ trackId: nextNumber(), home: found, relationship, loanBalance }))
  return [
    ...home(richmond, 'I own and live at this property', 410_000),
    ...home(northcote, "I'm interested in this property", 0),
  ]
}

const finances = (): Finances => ({
  income: { incomeAmount: 148_000, incomeFrequency: 'ANNUAL', totalSavingsAmount: 230_000 },
  preApproval: preApprovalFrom({
    hasPreApproval: 'approved',
    preApprovalAmount: 920_000,
    preApprovalExpiryDate: momentAgo(-75, 600).slice(0, 10),
  }),
  borrowingPower: resultFrom({
    borrowingAmount: 920_000,
    monthlyRepaymentAmount: 5609,
    repaymentYears: 30,
    incomeAmount: 148_000,
    incomeFrequency: 'ANNUAL',
    calculatorMetrics: JSON.stringify({
      dataList: [
        {
          id: 'borrowing-repayment-widget',
          input: { repaymentModel: { interestRate: 0.0615, repaymentType: 'PI' } },
        },
      ],
    }),
  }),
  purchasingPower: resultFrom({
    maxPurchasePower: 1_090_000,
    loanValueRatio: 0.84,
    totalSavingsAmount: 230_000,
    calculatorMetrics: JSON.stringify({ state: 'VIC', borrowingPower: 920_000, savings: 230_000 }),
  }),
})

/** Gives a person a past in which every list holds something, in place of what was there. */
export function giveHistory(people: People, subscribers: Subscribers, person: Person): Subscriber {
  const { richmond, fitzroy, northcote } = suburbs()
  const subscriber = subscribers.of(person)
  const found = searches()
  Object.assign(subscriber, {
    profile: {
      mobile: '0491 570 156',
      gender: '',
      place: richmond,
      state: 'VIC',
      isOutsideAus: false,
      situations: ['buyMyNextProperty', 'trackPropertyValue'],
    },
    settings: { ...subscriber.settings, isAuctionAlertSet: true, auctionResultEmail: true },
    shortlist: shortlist(),
    viewed: [
      ...listings(...shown(richmond, 'sale').slice(0, 3), shown(fitzroy, 'lease')[0]),
      ...developmentIn(northcote).slice(0, 1),
      ...estimateIn(richmond, 5),
    ],
    searches: found,
    auctionSuburbs: [richmond, fitzroy, northcote],
    notifications: notifications(found),
    enquiries: enquiries(),
    tracked: tracked(),
    finances: finances(),
  } satisfies Partial<Subscriber>)
  for (const [index, { email, firstName, lastName }] of FRIENDS.entries()) {
    const friend = people.meet(email, firstName, lastName)
    if (friend === person) continue
    subscribers.of(friend).shortlist = shortlistOfFriend(index)
    subscribers.invite(person, email)
  }
  return subscriber
}
