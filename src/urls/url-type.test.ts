import { EResiPageType } from './page-types'
import { UrlType } from './url-type'

const examples: Partial<Record<keyof typeof EResiPageType | 'nothing', string[]>> = {
  BuyLanding: ['/'],
  RentLanding: [
    '/for-rent/',
    '/rental-properties',
    '/for-rent/?loc=vic-richmond-3121,vic-cremorne-3121',
  ],
  SoldLanding: ['/sold-properties/'],
  ListignSearchResult: [
    '/for-sale/?loc=vic-richmond-3121,vic-cremorne-3121',
    '/all/?loc=vic-richmond-3121',
    '/for-rent/houses/?loc=a,b',
    '/for-sale/vic/',
    '/for-sale/vic/in-richmond-3121/',
    '/for-sale/vic/in-richmond-3121/houses/',
  ],
  InspectionListignSearchResult: [
    '/for-sale/open-for-inspection/vic/in-richmond-3121/',
    '/all/open-for-inspection/vic/in-richmond-3121/?saleMethod=Sale,Lease',
  ],
  AuctionListignSearchResult: ['/auction/upcoming-auctions/vic/in-richmond-3121/'],
  PropertyDetail: [
    '/property/vic/richmond-3121/12-smith-street-456/',
    '/property/vic/richmond-3121/456/',
    '/property/vic/richmond-3121/12-highway-1/',
  ],
  PriceEstimatorSearchResult: [
    '/property/vic/richmond-3121/12-smith-street/',
    '/property/vic/richmond-312/12-smith-street-5/',
  ],
  PriceEstimatorLanding: ['/property/'],
  FindAgentLanding: ['/find-agent/', '/find-agent/?x=1'],
  AgencySearchResult: ['/find-agent/?loc=vic'],
  AgentDetail: ['/agent-profile/john-smith-1234/sale/'],
  AgencyDetail: ['/real-estate-agency/abc-12/sale/'],
  AuctionLanding: [
    '/sales-and-auction-results/victoria/',
    '/sales-and-auction-results/in-richmond/',
  ],
  AuctionSearchResult: ['/sales-and-auction-results/in-vic-richmond-3121/'],
  AuctionMultipleSearchResult: ['/sales-and-auction-results/victoria/suburbs/?loc=X'],
  ProjectLanding: ['/new-developments/'],
  ProjectSr: [
    '/new-developments/?loc=vic-richmond-3121',
    '/new-developments/vic/',
    '/new-developments/vic/in-richmond-3121/',
  ],
  ProjectDetail: [
    '/new-developments/vic/richmond-3121/the-tower/',
    '/new-developments/vic/richmond-3121/the-tower-2024/',
  ],
  ProjectChildDetail: ['/new-developments/vic/richmond-3121/the-tower/?id=55'],
  SchoolCatchmentLanding: ['/school-catchment/'],
  SchoolCatchmentSr: [
    '/school-catchment/richmond+primary+school-richmond-vic-3121/',
    '/school-catchment/?topLeft=1,2&bottomRight=3,4',
  ],
  ProfileLandingPage: ['/location/'],
  StateProfile: ['/vic/', '/VIC', '/ot/'],
  CityProfile: ['/vic/melbourne-city-2/', '/vic/greater-melbourne-city-2/'],
  RegionProfile: ['/vic/gippsland-region-12/'],
  SuburbProfile: [
    '/vic/richmond-3121/',
    '/xyz/richmond-3121/',
    '/For-Sale/vic/in-richmond-3121/',
    '/all/open-for-inspection/vic/in-richmond-3121/',
  ],
  StreetProfile: ['/vic/richmond-3121/smith-street/'],
  LgaProfile: ['/vic/yarra-city-council/'],
  TrackedPropertyDetail: ['/account/track-properties/details/?trackId=12'],
  AgentsSearchResult: ['/real-estate-agents/richmond-vic-3121/'],
  AgenciesSearchResult: ['/real-estate-agencies/richmond-vic-3121/'],
  AiSearchResult: ['/ai-search/results', '/ai-search/results/?q=abc'],
  nothing: [
    '',
    '/#budget',
    '/for-sale/',
    '/for-sale/open-for-inspection/',
    '/sales-and-auction-results/',
    '/xx/',
    '/vic/ballarat-city-9/',
    '/account/track-properties/details/',
    '/real-estate-agents/St-Kilda-vic-3182/',
    '/news/national/',
  ],
}

test.each(Object.entries(examples).flatMap(([name, urls]) => urls.map((url) => [url, name])))(
  '"%s" is %s',
  (url, name) => {
    const expected =
      name === 'nothing' ? undefined : EResiPageType[name as keyof typeof EResiPageType]
    expect(UrlType.getType(url)).toBe(expected)
  },
)

test('every page type but the two that no page has is recognised', () => {
  const unknown = Object.keys(EResiPageType).filter((name) => !(name in examples))
  expect(unknown).toEqual(['AgencyListignSearchResult', 'MapListignSearchResult'])
})
