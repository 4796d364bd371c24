import { configureStore } from '@reduxjs/toolkit'
import { act, renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import {
  getStateManager,
  listingSrReducer,
  StateManagementProvider,
  type StateManager,
  setStateManagementStrategy,
  useAppliedFilters,
} from '.'
import { useRootStateSelectors } from './store-state'
import type { StateStrategy } from './strategy'

const newStore = () =>
  configureStore({
    reducer: { listingSr: listingSrReducer },
    middleware: (defaults) => defaults({ serializableCheck: false }),
  })

function renderState<Result>(type: StateStrategy, use: (state: StateManager) => Result) {
  const store = newStore()
  setStateManagementStrategy(type)
  return renderHook(() => use(getStateManager()), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <StateManagementProvider type={type} store={store} rootStateType={store}>
        {children}
      </StateManagementProvider>
    ),
  })
}

afterEach(() => setStateManagementStrategy('redux'))

describe.each(['redux', 'context'] as const)('the search values in the %s store', (type) => {
  it('start empty and are replaced whole', () => {
    const { result } = renderState(type, (state) => ({
      filters: state.useAppliedFilters(),
      setFilters: state.useSetAppliedFilters(),
      module: state.useIsFrom(),
      device: state.useDeviceType(),
      address: state.useIpAddress(),
    }))
    expect(result.current).toMatchObject({
      filters: { saleMethod: ['Sale'] },
      module: 'HOME',
      device: 'mobile-web',
      address: type === 'context' ? '' : undefined,
    })

    const filters = { saleMethod: ['Lease'], page: 2 }
    act(() => result.current.setFilters(filters))
    act(() => result.current.setFilters({ saleMethod: ['Lease'] }))
    expect(result.current.filters).toEqual({ saleMethod: ['Lease'] })
  })

  it('cannot be used without their provider', () => {
    setStateManagementStrategy(type)
    expect(() => renderHook(useAppliedFilters)).toThrow(/must be used within a \w+Provider/)
  })
})

it('keeps some values of a seeded screen tree at their start', () => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <StateManagementProvider
      type="context"
      initialData={{ isShowSchoolDisclaimer: true, schoolInfo: [{ id: 1 }], srPageUrl: '/a/' }}
    >
      {children}
    </StateManagementProvider>
  )
  setStateManagementStrategy('context')
  const { result } = renderHook(
    () => {
      const state = getStateManager()
      return [state.useIsShowSchoolDisclaimer(), state.useSchoolInfo(), state.useSrPageUrl()]
    },
    { wrapper },
  )
  expect(result.current).toEqual([false, [], '/a/'])
})

it('selects one value of the whole store', () => {
  const { result } = renderState('redux', useRootStateSelectors)
  expect(result.current.selectIsFrom(newStore().getState())).toBe('HOME')
})

it('does not freeze the map object, which changes inside', () => {
  class MovingMap {
    moves = 0
  }
  const store = newStore()
  const map = new MovingMap()
  store.dispatch({ type: 'listingSr/setSrMapInstance', payload: map })
  map.moves += 1
  expect(store.getState().listingSr.srMapInstance).toBe(map)
})
