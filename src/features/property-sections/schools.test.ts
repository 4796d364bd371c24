import type { NearbySchoolRecord } from '#/core/records'
import { getCatchmentSearch, getSchoolDetails } from './schools'

const school: NearbySchoolRecord = {
  full_name: 'Richmond West Primary School',
  kor_organisation_name: 'School',
  school_level: 'Primary',
  religion: '',
  gender: 'Co-ed',
  type: 'Government',
  suburb: 'NORTH RICHMOND',
  state_code: 'VIC',
  postcode: '3121',
  schoolSrUrl: '/school-catchment/richmond+west+primary+school-richmond-vic-3121/',
}

it.each([
  ['School', ['Primary', 'Co-ed']],
  ['TAFE', ['Government', 'North richmond']],
  ['University', ['North richmond']],
])('tells of a %s what matters', (kor_organisation_name, details) => {
  expect(getSchoolDetails({ ...school, kor_organisation_name })).toEqual(details)
})

it('searches the catchment that the page of the school covers', () => {
  expect(getCatchmentSearch(school)).toMatchObject({
    locations: [
      {
        schoolNameSlug: 'richmond-west-primary-school',
        suburbName: 'Richmond',
        displayText: 'Richmond West Primary School, VIC 3121',
      },
    ],
    filter: { saleMethod: ['Sale'], pageType: 'listing' },
  })
  expect(getCatchmentSearch({ ...school, schoolSrUrl: '/buy/richmond/' })).toBeUndefined()
  expect(getCatchmentSearch({ full_name: 'Unknown' })).toBeUndefined()
})
