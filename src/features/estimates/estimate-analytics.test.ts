import { getMatomoCalculatorDetails } from './estimate-analytics'

const counted = ['bedroom', 'bathroom', 'carpark', 'agencyId']

test.each([
  ['0', []],
  ['"0"', []],
  ['2', counted],
  ['"2"', counted],
])('counts and an agency of %s tell the calculators %j', (sent, told) => {
  const value = JSON.parse(sent)
  const estimate = {
    bedrooms: value,
    bathrooms: value,
    carSpaces: value,
    sponsor: { agencyId: value },
  }
  const details = getMatomoCalculatorDetails(estimate, undefined)
  expect(counted.filter((name) => name in details)).toEqual(told)
})
