/*
 * Checks the page links of UrlService in both directions. A table pairs each address with its
 * record, and one test reads the address and writes the record back, so reader and writer cannot
 * drift apart unseen. Further tests cover whole web addresses, values that cannot be read and the
 * choice of profile level. The last one collects the readers by name and feeds them broken links,
 * where the one demand is that none throws.
 */
import { apiConstants } from '#/shell/configuration'
import { UrlService } from './url-service'

/**
 * The table below passes these members' methods on as bare functions, so a reader or writer that
 * relied on `this` would fail there.
 */
const { AgencyDetails, AgentDetails, AgencySr, AgentSr, AiSearchResultUrl, Article } = UrlService
const { Auctions, ListingDetail, ListingSr, LocationProfiles, PriceEstimator, ProjectDetail } =
  UrlService
const { TrackedPropertyDetail } = UrlService

/**
 * Has no state, because the cases need it in different forms: 'vic' as it is read from a link,
 * 'VIC' as a record may bring it.
 */
const richmond = { suburbName: 'Richmond', suburbNameSlug: 'richmond', postcode: '3121' }
const tower = { ...richmond, state: 'vic', projectSlug: 'the-tower' }

/** A row keeps its record type inside, so that pages with different records share one table. */
function page<Data>(
  url: string,
  data: Data,
  read: (url: string) => Data | undefined,
  write: (data: Data) => string | undefined,
) {
  // Both calls wait until the test runs. A reader that throws then fails its own row instead of
  // stopping the whole table from being built.
  return { url, data, read: () => read(url), write: () => write(data) }
}

/**
 * A row works only with an address in the exact form that the writer gives: lower-case path,
 * closing slash, query keys in the writer's order. Looser links that are merely readable belong in
 * the tests further down. Some rows guard a close call: Darwin City has "city" in its name and is
 * still a suburb, and its postcode must stay text, as a number would turn 0800 into 800.
 */
const pages = [
  page(
    '/vic/',
    { state: 'vic' },
    LocationProfiles.getDataFromStateProfileUrl,
    LocationProfiles.getUrlFromStateProfileData,
  ),
  page(
    '/vic/melbourne-city-2/?x=1',
    { state: 'vic', city: 'Melbourne', cityId: 2, queryParams: { x: '1' } },
    LocationProfiles.getDataFromCityProfileUrl,
    LocationProfiles.getUrlFromCityProfileData,
  ),
  page(
    '/vic/gippsland-region-12/',
    { state: 'vic', region: 'Gippsland', regionId: 12 },
    LocationProfiles.getDataFromRegionProfileUrl,
    LocationProfiles.getUrlFromRegionProfileData,
  ),
  page(
    '/vic/yarra-city-council/',
    { state: 'vic', lgaName: 'Yarra City Council' },
    LocationProfiles.getDataFromLgaProfileUrl,
    LocationProfiles.getUrlFromLgaProfileData,
  ),
  page(
    '/nt/darwin-city-0800/',
    { state: 'nt', suburb: 'Darwin City', postalCode: '0800' },
    LocationProfiles.getDataFromSuburbProfileUrl,
    LocationProfiles.getUrlFromSuburbProfileData,
  ),
  page(
    '/vic/st-kilda-3182/fitzroy-street/',
    { state: 'vic', suburb: 'St Kilda', postalCode: '3182', streetName: 'Fitzroy Street' },
    LocationProfiles.getDataFromStreetProfileUrl,
    LocationProfiles.getUrlFromStreetProfileData,
  ),
  page(
    '/sales-and-auction-results/in-vic-st-kilda-3182/',
    {
      locations: [
        { state: 'vic', suburbName: 'St Kilda', suburbNameSlug: 'st-kilda', postcode: '3182' },
      ],
    },
    Auctions.getAuctionDataFromUrl,
    Auctions.getAuctionUrlFromData,
  ),
  page(
    '/sales-and-auction-results/victoria/suburbs/?loc=ST%20KILDA%7CVIC%7C3182,RICHMOND%7CVIC%7C3121',
    {
      locations: [
        { state: 'vic', suburbName: 'ST KILDA', suburbNameSlug: 'st-kilda', postcode: '3182' },
        { state: 'vic', suburbName: 'RICHMOND', suburbNameSlug: 'richmond', postcode: '3121' },
      ],
    },
    Auctions.getAuctionDataFromUrl,
    Auctions.getAuctionUrlFromData,
  ),
  page(
    '/real-estate-agency/smith-partners-richmond-4321/rent/?page=2',
    { agencyId: 4321, agencySlug: 'smith-partners-richmond', saleMethod: 'Lease', page: 2 },
    AgencyDetails.getAgencyDataFromUrl,
    AgencyDetails.getAgencyUrlFromData,
  ),
  page(
    '/agent-profile/jane-citizen-876/',
    { agentId: 876, agentName: 'Jane Citizen', saleMethod: 'Sold' },
    AgentDetails.getAgentDataFromUrl,
    AgentDetails.getAgentUrlFromData,
  ),
  page(
    '/property/vic/richmond-3121/12-smith-street-765/',
    {
      listingId: 765,
      streetAddress: '12 Smith Street',
      state: 'vic',
      suburbName: 'Richmond',
      postcode: '3121',
    },
    ListingDetail.getDataFromListingDetailUrl,
    ListingDetail.getUrlFromListingDetailData,
  ),
  page(
    '/property/vic/richmond-3121/765/',
    { listingId: 765, state: 'vic', suburbName: 'Richmond', postcode: '3121' },
    ListingDetail.getDataFromListingDetailUrl,
    ListingDetail.getUrlFromListingDetailData,
  ),
  page(
    '/new-developments/vic/richmond-3121/the-tower/',
    tower,
    ProjectDetail.getDataFromProjectDetailUrl,
    ProjectDetail.getUrlFromProjectDetailData,
  ),
  page(
    '/new-developments/vic/richmond-3121/the-tower/?id=987',
    { ...tower, id: 987 },
    ProjectDetail.getDataFromProjectChildDetailUrl,
    ProjectDetail.getUrlFromProjectChildDetailData,
  ),
  page(
    '/account/track-properties/details/?trackId=12',
    { trackId: 12 },
    TrackedPropertyDetail.getDataFromTrackedPropertyDetailUrl,
    TrackedPropertyDetail.getUrlFromTrackedPropertyDetailData,
  ),
  page(
    '/real-estate-agencies/north-melbourne-vic-3051/?propertyTypes=House,Apartment&sort=for-sale&page=2',
    {
      suburbName: 'North Melbourne',
      suburbNameSlug: 'north-melbourne',
      state: 'vic',
      postcode: '3051',
      propertyTypes: ['House', 'Apartment & Unit'],
      sort: 'for-sale',
      page: 2,
    },
    AgencySr.getDataFromAgencySrUrl,
    AgencySr.getUrlFromAgencySrData,
  ),
  page(
    '/real-estate-agents/richmond-vic-3121/',
    { ...richmond, state: 'vic' },
    AgentSr.getDataFromAgentSrUrl,
    AgentSr.getUrlFromAgentSrData,
  ),
  page(
    '/ai-search/results?q=MiUyMGJlZCUyMG5lYXIlMjB0aGUlMjBiZWFjaA%3D%3D&saleMethod=Lease',
    { queryString: '2 bed near the beach', saleMethod: 'Lease' },
    AiSearchResultUrl.getDataFromAiSearchUrl,
    AiSearchResultUrl.getUrlFromAiSearchData,
  ),
  page(
    '/news/some-story-123/',
    { articleSlug: 'some-story-123' },
    Article.getArticleDetailDataFromUrl,
    ({ articleSlug }) => Article.getArticleDetailUrlFromData({ articleSlug }),
  ),
  page(
    '/author/jane-citizen-42/3/',
    { name: 'Jane Citizen', id: 42, page: 3 },
    Article.getAuthorDetailDataFromUrl,
    ({ name, id, page }) => Article.getAuthorDetailUrlFromData({ name, id, page }),
  ),
  page(
    '/guides-insights/first-home-buyers/2/',
    { categorySlug: 'guides-insights', subCategorySlug: 'first-home-buyers', page: 2 },
    Article.getArticleCategoryDataFromUrl,
    ({
      queryParams,
      ...category
    }: {
      /**
       * Named only to be taken off: the rest of the record, without the query, goes to the writer.
       */
      queryParams?: unknown
      categorySlug: string
      subCategorySlug: string
      page?: number
    }) => Article.getArticleCategoryUrlFromData(category),
  ),
  page(
    '/news/search/?query=auction&category=vic',
    { categorySlug: 'news', queryParams: { query: 'auction', category: 'vic' } },
    Article.getArticleSearchDataFromUrl,
    Article.getArticleSearchUrlFromData,
  ),
]

test.each(pages)('$url is read and written back', ({ url, data, read, write }) => {
  // toEqual passes over keys whose value is undefined, so a reader may return such keys. The
  // address below must match to the letter.
  expect(read()).toEqual(data)
  expect(write()).toBe(url)
})

/**
 * Must not end in a slash, because the paths joined to it bring their own.
 */
const site = apiConstants.domainUrl

test.each([
  ['estimate', PriceEstimator.getDataFromUrl, '/property/vic/kew-3101/5-high-street/'],
  [
    'listing',
    ListingDetail.getDataFromListingDetailUrl,
    '/property/vic/kew-3101/5-high-street-765/',
  ],
  ['search', ListingSr.getDataFromAnyListingSrUrl, '/for-sale/vic/in-kew-3101/'],
  [
    'day',
    ListingSr.getDataFromAnyListingSrUrl,
    '/for-sale/upcoming-auctions/vic/in-kew-3101/?auctionDate=2027-01-02',
  ],
])('the link to a %s may be a whole address of the site, and of no other', (_, read, path) => {
  // Comes first because the next two checks would also hold if the reader gave undefined for every
  // form of the link.
  expect(read(path)).toBeDefined()
  expect(read(site + path)).toEqual(read(path))
  expect(read(site.replace('//', '//www.') + path)).toEqual(read(path))
  // This host starts with the site's own name but goes on with .other.test where the path should
  // begin. Comparing the start of the address alone would let it through.
  expect(read(`${site}.other.test${path}`)).toBeUndefined()
})

test('an estimate page names its property', () => {
  // The path holds street, suburb, state and postcode apart; the reader puts them together again,
  // once as a readable address and once as a slug.
  expect(PriceEstimator.getDataFromUrl('/property/vic/richmond-3121/12-smith-street/')).toEqual({
    streetAddressWithSuburb: '12 Smith Street, Richmond',
    seoSlug: '12-smith-street-richmond-vic-3121',
    state: 'vic',
    postcode: '3121',
  })
  // The state is given in capitals here and still has to come out as vic in the path.
  const data = { state: 'VIC', ...richmond, streetAddress: '12 Smith Street' }
  expect(PriceEstimator.getUrlFromData(data)).toBe('/property/vic/richmond-3121/12-smith-street/')
})

test('what a link cannot say right is left out, and the rest is read', () => {
  // The page is not a number, so it is left out. The ref value holds the path of another agent,
  // whose 12 must not be taken for the id 876. With no sale method in the path, the result is
  // Sold.
  const shared = '/agent-profile/jane-citizen-876/?page=x&ref=/agent-profile/john-smith-12/'
  expect(AgentDetails.getAgentDataFromUrl(shared)).toEqual({
    agentId: 876,
    agentName: 'Jane Citizen',
    saleMethod: 'Sold',
  })
  // Four cases in one query: a keyword of digits stays the text '42', an escaped comma and space
  // stay inside one name, the unknown type castle is dropped while House is kept, and a page of x
  // is left out.
  const agencies =
    '/real-estate-agencies/richmond-vic-3121/?searchKeyword=42&lgaName=A,%20B&propertyTypes=House,castle&page=x'
  expect(AgencySr.getDataFromAgencySrUrl(agencies)).toEqual({
    ...richmond,
    state: 'vic',
    searchKeyword: '42',
    lgaName: 'A, B',
    propertyTypes: ['House'],
  })
  // An entry that cannot be read leaves an empty list, not undefined: the link is still that of a
  // results page.
  const auctions = '/sales-and-auction-results/victoria/suburbs/?loc=BAD'
  expect(Auctions.getAuctionDataFromUrl(auctions)).toEqual({ locations: [] })
})

test('a profile is looked for at the level that its link has', () => {
  const read = LocationProfiles.getProfileDataFromUrl
  // The council's name contains "city", yet the link must be read as a council and not as a city.
  expect(read('/vic/yarra-city-council/')).toEqual({ state: 'vic', lgaName: 'Yarra City Council' })
  expect(read('/location/')).toBeUndefined()
  expect(read('/xyz/richmond-3121/')).toBeUndefined()
  expect(read('https://example.org/vic/richmond-3121/')).toBeUndefined()
  const street = '/vic/st-kilda-3182/fitzroy-street/'
  // The suburb reader has to refuse the longer link of a street, or the street would be lost
  // without a sign.
  expect(LocationProfiles.getDataFromSuburbProfileUrl(street)).toBeUndefined()
  // The fallback is there for the type. If the read failed, the record would have no place and the
  // written address could not equal the street's.
  expect(LocationProfiles.getUrlFromProfileData(read(street) ?? { state: '' })).toBe(street)
})

/**
 * The wider type lets the code below list the methods by name, whatever their parameters are.
 */
const facade: Record<string, Record<string, unknown>> = UrlService
/**
 * Takes in functions by their name alone, so a new reader called like getXDataFromYUrl is tested
 * without a change here, and one named otherwise is not.
 */
const readers = Object.values(facade).flatMap((member) =>
  Object.entries(member).filter(([name]) => /^get.*DataFrom.*Url$/.test(name)),
)

// The links mix malformed escapes, a key called __proto__, numbers where text or lists belong,
// empty list entries, an id too large for an exact number and a segment of 10,000 characters. %#
// puts the row's index in the title in place of these texts.
test.each([
  '/%/?%=%',
  '/vic/richmond-3121/%E0%A4%A/?loc=%ZZ&__proto__=1&street=1&propertyTypes=1',
  '/for-sale/vic/in-richmond-3121/?street=42&page=a,b&keywords=%&loc=,,&topLeft=1&bottomRight=',
  '/new-developments/vic/in-1/?street=42&loc=1&propertyTypes=,',
  '/property/vic/richmond-3121/99999999999999999999/',
  '/ai-search/results?q=%25&saleMethod=Sale',
  `/agent-profile/${'-1'.repeat(5000)}`,
])('no reader fails on broken link %#', (url) => {
  // Without this check the loop would pass with nothing tested if the name pattern stopped
  // matching.
  expect(readers.length).toBeGreaterThan(25)
  for (const [, read] of readers) {
    // What a reader returns does not matter here, undefined included; only a throw fails the test.
    expect(() => (read as (url: string) => unknown)(url)).not.toThrow()
  }
})
