import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { trackedPropertiesReducer } from '../tracked-properties-slice'
import { useTrackedProperties } from './use-tracked-properties'

/** Ends the requests for the list, oldest first. */
const mockAnswers: ((body: object) => void)[] = []
const mockShared = {
  configService: { getApiPaths: () => ({ trackProperty: 'tracked' }) },
  httpService: { get: () => new Promise((resolve) => mockAnswers.push(resolve)) },
}
jest.mock('#/core', () => ({
  ...jest.requireActual('#/core'),
  useSharedService: () => mockShared,
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

const listOf = (...ids: number[]) => ({
  data: { result: ids.map((trackId) => ({ trackId, images: { google: 'g.jpg' } })) },
})

function open() {
  mockAnswers.length = 0
  const store = configureStore({
    reducer: {
      login: () => ({ profile: { token: 'token' } }),
      trackedProperties: trackedPropertiesReducer,
    },
  })
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  )
  const { result } = renderHook(() => useTrackedProperties('MyTrackedProperties'), { wrapper })
  return () => {
    const { trackedProperties, isLoading, hasFailed, load } = result.current
    return { ids: trackedProperties?.map(({ trackId }) => trackId), isLoading, hasFailed, load }
  }
}

test('an older list does not replace a newer one, nor does a failure empty it', async () => {
  const show = open()
  await act(async () => {
    show().load()
    show().load()
  })
  await act(async () => mockAnswers[1]?.(listOf(2)))
  await act(async () => mockAnswers[0]?.(listOf(1, 2)))
  expect(show()).toMatchObject({ ids: [2], isLoading: false, hasFailed: false })

  await act(async () => {
    show().load()
  })
  await act(async () => mockAnswers[2]?.({ err: 'no' }))
  expect(show()).toMatchObject({ ids: [2], isLoading: false, hasFailed: true })
})

test('a first list that fails is not an empty one', async () => {
  const show = open()
  await act(async () => {
    show().load()
  })
  await act(async () => mockAnswers[0]?.({}))
  expect(show()).toMatchObject({ ids: undefined, isLoading: false, hasFailed: true })
})
