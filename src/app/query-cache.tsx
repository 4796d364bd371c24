import { createAsyncStoragePersister } from '@tanstack/query-async-storage-persister'
import { QueryClient } from '@tanstack/react-query'
import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client'
import type { ReactNode } from 'react'
import { asyncStore } from '#/platform/async-store'

export const queryClient = new QueryClient()

const persister = createAsyncStoragePersister({
  storage: {
    getItem: asyncStore.get,
    setItem: asyncStore.set,
    removeItem: asyncStore.remove,
  },
})

/** Answers of the back end that outlive a launch, so that the next one has something to show. */
export const QueryCacheProvider = ({ children }: { children: ReactNode }) => (
  <PersistQueryClientProvider
    client={queryClient}
    persistOptions={{ persister, maxAge: Number.POSITIVE_INFINITY }}
  >
    {children}
  </PersistQueryClientProvider>
)
