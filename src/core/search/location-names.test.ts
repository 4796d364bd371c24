import { startValues } from '../state'
import { getSelectedLocationNameFromSrPageResponse } from './location-names'

it.each([
  [{ full_name: 'Kew High School', schoolName: 'Kew High' }, 'Kew High School, VIC 3101'],
  [{ schoolName: 'Kew High' }, 'Kew High, VIC 3101'],
])('names the school %j', (names, name) => {
  const schoolInfo = [{ id: 1, state_code: 'vic', postcode: '3101', ...names }]
  const response = { ...startValues.listingSrResponse, schoolInfo }
  expect(getSelectedLocationNameFromSrPageResponse(response)).toEqual([name])
})
