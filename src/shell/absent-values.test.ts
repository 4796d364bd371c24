import { handleResponseService } from './response-policy'

test.each([
  [
    'members and list entries, however deep',
    { data: { stats: null, agents: [null, { id: 1, phone: null, tags: ['a', null] }] } },
    { data: { agents: [{ id: 1, tags: ['a'] }] } },
  ],
  ['nothing that is merely empty', { a: 0, b: '', c: false, d: [], e: {} }, undefined],
  ['no price that is withheld or cleared', [{ priceText: null, priceTo: null }], undefined],
  ['no place in a chart', { Labels: ['a', 'b'], Values: [null, 2] }, undefined],
  [
    'no place among the trends of a suburb',
    { suburbMonthlyYearlyTrend: [null, { growth: null }] },
    { suburbMonthlyYearlyTrend: [null, {}] },
  ],
  [
    'no hidden price of a listing, whose status is null, but the status of others',
    { data: { status: null, similarListings: [{ id: 1, status: null }] } },
    { data: { status: null, similarListings: [{ id: 1 }] } },
  ],
  [
    'no place among the pictures of a place, but those of others',
    { profile: { images: [null, { fileName: 'a' }] }, images: [null, 'b'] },
    { profile: { images: [null, { fileName: 'a' }] }, images: ['b'] },
  ],
])('an answer loses its nulls: %s', (_, data, expected) => {
  expect(handleResponseService({ status: 200, data }).data).toStrictEqual(expected ?? data)
})
