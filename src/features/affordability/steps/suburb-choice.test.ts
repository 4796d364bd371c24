import { getFilterTags, getFinalSuburbsList, getSuburbsHeading } from './suburb-choice'

const suburb = (suburbId: number) => ({ suburbId, suburbName: `S${suburbId}`, state: 'VIC' })
const all = Array.from({ length: 30 }, (_, index) => suburb(index + 1))

test.each([
  [12, 30, 40],
  [1, 8, 13],
  [0, 0, 0],
])('%i of %i suburbs', (affordable, total, share) => {
  expect(getSuburbsHeading(affordable, total, 'Hume')).toBe(
    `Explore ${affordable} Hume suburbs, ${share}% have median prices within your budget and preferences`,
  )
})

test.each([
  ['the whole list', all, undefined, 1, 20],
  ['the chosen one before those on the map', all.slice(4, 8), 25, 25, 5],
  ['all when the map shows none', [], undefined, 1, 20],
])('offers %s', (_what, visible, selectedId, firstId, count) => {
  const list = getFinalSuburbsList({ all, visible, selectedId })
  expect([list[0]?.suburbId, list.length]).toEqual([firstId, count])
})

test('tags leave out what can be any', () => {
  const propertyFilters = { propertyType: 'House', bedrooms: 'any', bathrooms: '2' }
  const tags = getFilterTags({ propertyFilters, budgetRange: [200_000, 10_000_000] })
  expect(tags.map(({ text }) => text)).toEqual(['House', '2+', '$200k - $10.0m'])
})
