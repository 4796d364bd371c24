import { getTabTitlesSuburbProfile, type SuburbProfileContents } from './suburb-profile-tabs'

it.each<[SuburbProfileContents, string[]]>([
  [{ streets: ['Church Street'], agencies: [{}] }, ['AGENTS', 'STREETS']],
  [{ PocketInsights: { AreaStatistics: { Occupancy: { Renting: 0 } } } }, ['YOUR NEIGHBOURS']],
  [{ PocketInsights: { Wages: { SuburbValues: { Values: [0, 0] } } } }, []],
  [
    {
      profile: { images: [null, { fileName: 'street.jpg' }] },
      suburbMonthlyYearlyTrend: [null, {}],
      listings: { sale: [], lease: [{}] },
      nearbySchoolsKor: { primary: [] },
    },
    ['INTRODUCTION', 'SUBURB TRENDS', 'RECENTLY LISTED', 'EDUCATION'],
  ],
])('names the sections that a suburb has', (suburb, titles) => {
  expect(getTabTitlesSuburbProfile(suburb)).toEqual(titles)
})
