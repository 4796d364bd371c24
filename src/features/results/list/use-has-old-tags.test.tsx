import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { listingSrReducer, StateManagementProvider } from '#/core'
import { budgetChanged, globalReducer, setBorrowingPowerSaved } from '#/shell/store/global-slice'
import { useHasOldTags } from './use-has-old-tags'

test.each([budgetChanged(), setBorrowingPowerSaved(true)])(
  'after %j the tags are old until another search has an answer',
  (change) => {
    const store = configureStore({
      reducer: { listingSr: listingSrReducer, global: globalReducer },
    })
    const wrapper = ({ children }: { children: ReactNode }) => (
      <StateManagementProvider type="redux" store={store}>
        {children}
      </StateManagementProvider>
    )
    const { result } = renderHook(useHasOldTags, { wrapper })
    expect(result.current).toBe(false)
    act(() => {
      store.dispatch(change)
    })
    expect(result.current).toBe(true)

    const payload = { ...store.getState().listingSr.runningSearches, written: 1 }
    act(() => {
      store.dispatch({ type: 'listingSr/setRunningSearches', payload })
    })
    expect(result.current).toBe(false)
  },
)
