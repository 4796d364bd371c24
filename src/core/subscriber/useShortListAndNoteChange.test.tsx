/*
 * Runs the hook with a real Redux store and a real `ListingService`, while the storage and the
 * server's answer are fixed. It follows one shortlist from the answer to the listings, homes, pins
 * and Orbel properties in the store. `diContainer.get` is mocked before anything renders, so that
 * the provider is given these services.
 */
import { configureStore } from '@reduxjs/toolkit'
import { renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { SharedServiceProvider } from '../contexts'
import { ListingService } from '../listing/listing-service'
import { diContainer } from '../registry'
import { listingSrReducer, StateManagementProvider, useListingSrResponse } from '../state'
import { startValues } from '../state/values'
import type { SubscriberInfoRecord } from './records'
import { useShortListAndNoteChange } from './useShortListAndNoteChange'

/**
 * One entry of each kind: listing 101 with a note, home 70 of project 7, and a property known by
 * its slug.
 */
const info: SubscriberInfoRecord = {
  shortListings: {
    listings: [{ id: 101, note: 'Nice', subscriberShortlistListingId: 5 }],
    projects: [{ projectId: 7, projectPropertiesId: 70 }],
    seoSlugs: ['1-low-street'],
  },
}

/**
 * The stored text is what makes `useSubscriberInfo` load on mount; without it nothing would be
 * marked.
 */
const services: Record<string, unknown> = {
  StorageService: { getItem: () => '{"userId":12}' },
  SubscriberService: { getSubscriberPropertyDetails: async () => ({ data: info }) },
  ListingService: new ListingService({} as never, {} as never, {} as never),
}

it('marks the results in the store, whose records are frozen', async () => {
  jest.spyOn(diContainer, 'get').mockImplementation((name) => services[name] as never)
  const store = configureStore({ reducer: { listingSr: listingSrReducer } })
  store.dispatch({
    type: 'listingSr/setListingSrResponse',
    payload: {
      ...startValues.listingSrResponse,
      listings: [{ id: 101 }, { id: 7, properties: [{ id: 70 }, { id: 71 }] }],
      pins: [{ id: 101 }, { id: 7 }],
      orbelProperties: { total: 3, data: [{ seoSlug: '1-low-street' }] },
    },
  })
  // The hook returns nothing, so the callback runs it and then gives back the store's results for
  // checking.
  const { result } = renderHook(
    () => {
      useShortListAndNoteChange()
      return useListingSrResponse()
    },
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <StateManagementProvider type="redux" store={store} rootStateType={store}>
          <SharedServiceProvider>{children}</SharedServiceProvider>
        </StateManagementProvider>
      ),
    },
  )

  // The entry's `subscriberShortlistListingId` of 5 comes out as `noteId` 5.
  const noted = { id: 101, isShortListed: true, note: 'Nice', noteId: 5 }
  // The marks arrive after an awaited answer, hence the waiting. `toMatchObject` compares just the
  // keys written here, so home 71 and pin 7 are checked by their ids.
  await waitFor(() =>
    expect(result.current).toMatchObject({
      listings: [noted, { id: 7, properties: [{ id: 70, isShortListed: true }, { id: 71 }] }],
      pins: [noted, { id: 7 }],
      orbelProperties: { total: 3, data: [{ isShortListed: true }] },
    }),
  )
  jest.restoreAllMocks()
})
