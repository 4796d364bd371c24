import { configureStore } from '@reduxjs/toolkit'
import { act, render } from '@testing-library/react-native'
import { listingSrReducer, PriceEstimatorService, StateManagementProvider } from '#/core'
import type { OrbelPropertyRecord } from '#/core/records'
import { useListingSrResponse, useSetListingSrResponse } from '#/core/state'
import { ConfigService } from '#/shell/core-http'
import { useEstimateView } from './use-estimate-view'

const mockReport = jest.fn()
const mockAnswers = new Map<string, (found: object[] | undefined) => void>()

jest.mock('#/core', () => ({
  ...jest.requireActual('#/core'),
  useServices: () => ({ srAnalyticsService: { trackPropertyViewInteraction: mockReport } }),
  usePropertyImage: () => ({
    fetchImage: ([{ seoSlug }]: [{ seoSlug: string }]) =>
      new Promise((resolve) => mockAnswers.set(seoSlug, resolve)),
  }),
}))

const estimator = new PriceEstimatorService(
  { getDetailUrl: async () => null },
  new ConfigService(),
  { trackFilterSearchInteraction() {} },
  { setItem() {} },
)

const home = (seoSlug: string): OrbelPropertyRecord => ({ seoSlug, gnafId: seoSlug })

let response: ReturnType<typeof useListingSrResponse>
let setResponse: ReturnType<typeof useSetListingSrResponse>

function Cards() {
  response = useListingSrResponse()
  setResponse = useSetListingSrResponse()
  return response.orbelProperties.data.map((shown) => <Card key={shown.seoSlug} shown={shown} />)
}

function Card({ shown }: { shown: OrbelPropertyRecord }) {
  useEstimateView(shown, estimator)
  return null
}

test('two cards find their pictures without losing the other one', async () => {
  const store = configureStore({ reducer: { listingSr: listingSrReducer } })
  render(
    <StateManagementProvider type="redux" store={store} rootStateType={store}>
      <Cards />
    </StateManagementProvider>,
  )
  const { listings } = response
  const data = [home('a'), { ...home('b'), image: {} }, { ...home('c'), image: { photo: 'c.jpg' } }]
  act(() => setResponse({ ...response, orbelProperties: { total: 3, data } }))
  expect([...mockAnswers.keys()]).toEqual(['a', 'b'])

  await act(async () => {
    for (const [seoSlug, answer] of mockAnswers) {
      answer([{ seoSlug, image: { google: `${seoSlug}.png` } }])
    }
  })
  expect(response.orbelProperties.data.map(({ image }) => image)).toEqual([
    { google: expect.stringMatching(/a\.png$/) },
    { google: expect.stringMatching(/b\.png$/) },
    { photo: 'c.jpg' },
  ])
  // The list of results takes another object for a further page.
  expect(response.listings).toBe(listings)
  expect(mockReport.mock.calls.map(([{ seoSlug }, source]) => [seoSlug, source])).toEqual([
    ['c', 'KOR'],
    ['a', 'GOOGLE'],
    ['b', 'GOOGLE'],
  ])
})
