import { getStartPosition, getTabs } from './results-tabs'

test.each([
  [['Sale'], ['listTab', 'inspectionTab', 'auctionTab']],
  [['Lease'], ['listTab', 'inspectionTab']],
  [['Sold'], ['listTab']],
  [['Sale', 'Lease'], ['listTab']],
])('%j has the tabs %j', (saleMethods, tabs) => {
  expect(getTabs(saleMethods)).toEqual(tabs)
})

test.each([
  ['listTab', 'auctionTab', 0],
  ['auctionTab', 'auctionTab', 2],
  ['inspectionTab', undefined, 1],
] as const)('the route %s with %s starts at %i', (route, selectedTab, position) => {
  expect(getStartPosition(route, selectedTab)).toBe(position)
})
