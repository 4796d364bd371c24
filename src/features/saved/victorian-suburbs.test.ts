import { findVictorianSuburbs } from './victorian-suburbs'

const mockPlaces = [
  { displayText: 'Yarraville', locationType: 'Suburb', state: 'VIC' },
  { displayText: 'Yarra City Council', locationType: 'lga', state: 'vic' },
  { displayText: 'Yarrabah Shire', locationType: 'lga', state: 'QLD' },
]
jest.mock('#/shell/requests', () => ({ post: async () => ({ data: { data: mockPlaces } }) }))

test('suburbs of Victoria are told in any letter case', async () => {
  expect(await findVictorianSuburbs('yarra', [])).toEqual(mockPlaces.slice(0, 1))
})
