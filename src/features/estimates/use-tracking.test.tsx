import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { notTracked, type TrackPropertyRequest } from '#/core/tracking/records'
import { trackedPropertiesReducer } from './tracked-properties-slice'
import { useTracking } from './use-tracking'

const mockShared = {
  configService: { getApiPaths: () => ({ trackProperty: 'tracked' }) },
  httpService: {
    post: async () => ({ success: true, data: { trackId: 7 } }),
    delete: jest.fn(async (_request: { body: object }) => ({ success: true })),
  },
  toasterService: { customToaster: () => {} },
}
jest.mock('#/core/contexts', () => ({ useSharedService: () => mockShared }))
jest.mock('#/shell/toasts', () => ({ handleToast: () => {} }))

const request: TrackPropertyRequest = {
  sendNotification: true,
  gnafId: 'GAVIC1',
  trackingType: 'property',
  propertyRelationship: 'I rent at this property',
  e_c: 'Orbel',
}

test('tracking that starts on one page of a home can be stopped on another, once', async () => {
  const store = configureStore({ reducer: { trackedProperties: trackedPropertiesReducer } })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  )
  const onStopped = jest.fn()
  const open = (home: { gnafId: string; trackId?: number; propertyRelationship?: string }) =>
    renderHook(() => useTracking({ home, screenName: 'page', onStopped }), { wrapper }).result

  const first = open({ gnafId: 'GAVIC1' })
  const other = open({ gnafId: 'GAVIC2', trackId: 3, propertyRelationship: 'Mine' })
  const second = open({ gnafId: 'GAVIC1' })
  await act(() => second.current.start(request))
  expect(first.current.status).toMatchObject({
    trackId: 7,
    propertyRelationship: 'I rent at this property',
  })

  mockShared.httpService.delete.mockRejectedValueOnce(new Error('No network'))
  await act(() => first.current.stop())
  expect(first.current.status.trackId).toBe(7)

  const { stop } = first.current
  await act(() => Promise.all([stop(), stop()]))
  const call = [{ path: 'tracked', body: { trackId: 7 } }]
  expect(mockShared.httpService.delete.mock.calls).toEqual([call, call])
  expect([first, second].map(({ current }) => current.status)).toEqual([notTracked, notTracked])
  expect(other.current.status.trackId).toBe(3)
})
