import { configureStore } from '@reduxjs/toolkit'
import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { listingSrReducer, StateManagementProvider } from '#/core'
import type { ListingPinRecord, MarkerSelection, OrbelPropertyRecord } from '#/core/records'
import { SelectedProperty } from './MarkerPreview'

jest.mock('#/core', () => ({
  ...jest.requireActual('#/core'),
  useServices: () => ({ listingSrService: jest.requireActual('#/core/search/markers') }),
}))
jest.mock('./ListingPreviewCard', () => ({
  ListingDetails: ({ listingDetail }: { listingDetail: ListingPinRecord }) => (
    <MockCard name={`home ${listingDetail.id}`} />
  ),
}))
jest.mock('./EstimatePreviewCard', () => ({
  OffMarketCard: ({ propertyDetail }: { propertyDetail: OrbelPropertyRecord }) => (
    <MockCard name={`estimate ${propertyDetail.seoSlug}`} />
  ),
}))
const MockCard = ({ name }: { name: string }) => <Text>{name}</Text>

const listing = (id: number): MarkerSelection => ({ id, isListing: true })
const estimate = (id: string): MarkerSelection => ({ id, isListing: false })

test.each<[MarkerSelection[], string[]]>([
  [[], []],
  [[listing(1)], ['home 1']],
  [[listing(9)], []],
  [[estimate('a')], ['estimate a']],
  [
    [estimate('a'), listing(9), listing(2)],
    ['3 places at this location', 'home 2', 'estimate a'],
  ],
])('for %j the map shows %j', (previewSelection, texts) => {
  const start = listingSrReducer(undefined, { type: 'start' })
  const pins = [1, 2].map((id) => ({
    id,
    isListing: true as const,
    entityType: 'listing' as const,
  }))
  const orbelProperties = { total: 1, data: [{ seoSlug: 'a' }] }
  const listingSrResponse = { ...start.listingSrResponse, pins, orbelProperties }
  const store = configureStore({
    reducer: { listingSr: listingSrReducer },
    preloadedState: { listingSr: { ...start, previewSelection, listingSrResponse } },
  })
  render(
    <StateManagementProvider type="redux" store={store} rootStateType={store}>
      <SelectedProperty />
    </StateManagementProvider>,
  )
  const shown = screen.queryAllByText(/./).map((text) => text.props.children)
  expect(shown).toEqual(texts)
})
