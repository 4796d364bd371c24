import { apiConstants } from '#/shell/configuration'
import { AppColors } from '#/theme/colors'
import { hasCouncilCensus, hasSuburbCensus } from './census'
import { getIncomebarData, getIncomeMax } from './council-income'
import { getTabTitlesCouncilProfile } from './council-tabs'
import { getMedianPoints } from './median-points'
import { getDataLink, getTitle, rentSaleCount } from './place-links'
import { getListingPicture, getListingPrice } from './recent-listing'
import { getStreetPath } from './street-path'

test.each([
  [{ buy_count: 12, rent_count: 3 }, '12 For Sale | 3 For Rent'],
  [{ rent_count: 3 }, '3 For Rent'],
  [{ buy_count: 0, rent_count: 0 }, 'No Property Available'],
])('the homes of a place are counted: %j', (place, text) => {
  expect(rentSaleCount(place).replaceAll('\u00a0', ' ')).toBe(text)
})

test('only a text is the title of a place', () => {
  const places = [{ name: 'Yarra', headline: 'Hi' }, { name: 7, headline: 'Hi' }, { name: '' }]
  expect(places.map((place) => getTitle(place as object))).toEqual(['Yarra', 'Hi', undefined])
})

const bands = { Labels: ['one'], Values: [40] }
const zeros = { Occupancy: { Renting: 0 }, Households: { Other: 0 } }

test.each([
  [{ ...zeros, AgeGroup: bands, Occupation: bands }, true, true],
  [{ ...zeros, AgeGroup: bands, Occupation: { Labels: [] } }, false, true],
  [{ ...zeros, AgeGroup: { Labels: [], Values: [] } }, false, false],
  [{ Occupancy: { Renting: 40 }, AgeGroup: bands, Occupation: bands }, false, true],
])('neighbours are told of only with figures: %j', (figures, ofSuburb, ofCouncil) => {
  expect([hasSuburbCensus(figures), hasCouncilCensus(figures)]).toEqual([ofSuburb, ofCouncil])
})

test('only the path of a council leads to one', () => {
  const council = { state: 'vic', lgaName: 'Port Phillip City Council' }
  expect(getDataLink({ slug: '/vic/port-phillip-city-council/' })).toEqual(council)
  expect(getDataLink({ slug: '/vic/port-phillip/' })).toBeUndefined()
  expect(getDataLink({})).toBeUndefined()
})

test.each([
  [{}, []],
  [{ profile: { description2: 'Dear' } }, ['PROPERTY MARKET']],
  [
    {
      profile: { headline: 'Yarra', images: [{}, {}, { fileName: 'three.jpg' }] },
      LgaTrends: { LocalityTrendsHouse: { LatestMedianLease: 600 } },
      listings: { sale: [], lease: [] },
      PocketInsights: { AreaStatistics: { Occupancy: { Renting: 40 } } },
      nearbySchoolsKor: { primary: [] },
      suburbs: [{ suburbName: 'Fitzroy' }],
    },
    [
      'INTRODUCTION',
      'COUNCIL TRENDS',
      'RECENTLY LISTED',
      'YOUR NEIGHBOURS',
      'EDUCATION',
      'SUBURBS',
    ],
  ],
])('a council has a tab for all that is known of it', (council, tabs) => {
  expect(getTabTitlesCouncilProfile(council)).toEqual(tabs)
})

test('a period without a median is left out', () => {
  const SortLabels = ['2023', '2024', '2025']
  expect(getMedianPoints({ SortLabels, Series: [535000, null, 580000] })).toEqual([
    { label: '2023', value: 535000 },
    { label: '2025', value: 580000 },
  ])
  expect(getMedianPoints({ SortLabels })).toEqual([])
})

test('income bands are ranked by how many people are in them', () => {
  const wages = (...Values: (number | string)[]) => ({
    Labels: ['low', 'middle', 'high'],
    LgaValues: { Values },
  })
  const { quinary, iconColor } = AppColors
  expect(getIncomebarData(wages(5, 9, 5)).map((bar) => bar.frontColor)).toEqual([
    quinary,
    iconColor,
    quinary,
  ])
  expect(getIncomebarData(wages('9', '10.5')).map((bar) => bar.value)).toEqual([9, 10.5, undefined])
  expect(getIncomeMax(wages(3, 7, 7))).toEqual({ key: 'middle', value: 7 })
  expect(getIncomeMax(undefined)).toBeNull()
})

test.each([
  [{ image: 'a.jpg' }, '/376-min/a.jpg'],
  [{ image: '7/pics/a.jpg', imageUrlSlug: 'house-7' }, '/house-7/750-w/a.jpg'],
  [{ image: '7/pics/a.jpg', address: '5 High Street' }, '/5-high-street/750-w/a.jpg'],
])('a home has its picture: %j', (home, path) => {
  expect(getListingPicture(home)).toBe(`${apiConstants.imageBasePath}listing${path}`)
})

test('a price is an amount, the words of the agent, or none', () => {
  const prices = [1250000, '640000', 'Contact Agent', 0, null].map((price) =>
    getListingPrice({ price }),
  )
  expect(prices).toEqual(['$1,250,000', '$640,000', 'Contact Agent', '', ''])
})

test('the page of a street lies below its suburb', () => {
  const suburb = { State: 'VIC', Suburb: 'ST KILDA', PostCode: '3182' }
  expect(getStreetPath(suburb, { streetSlug: 'acland -street' })).toBe(
    '/vic/st-kilda-3182/acland-street/?hideHeaderFooter=true',
  )
})
