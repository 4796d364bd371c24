import { act, renderHook } from '@testing-library/react-native'
import { useWindowPlaces } from './use-window-places'

test('an answer completes the places of the window, and leaves alone what the user has chosen', () => {
  const { result, rerender } = renderHook(
    ({ places, isOpen }: { places: string[]; isOpen: boolean }) => useWindowPlaces(places, isOpen),
    { initialProps: { places: ['Kew'], isOpen: true } },
  )
  rerender({ places: ['Kew, VIC 3101'], isOpen: true })
  expect(result.current[0]).toEqual(['Kew, VIC 3101'])

  act(() => result.current[1]([]))
  rerender({ places: ['Kew, VIC 3101'], isOpen: true })
  expect(result.current[0]).toEqual([])

  rerender({ places: ['Kew, VIC 3101'], isOpen: false })
  rerender({ places: ['Kew, VIC 3101'], isOpen: true })
  expect(result.current[0]).toEqual(['Kew, VIC 3101'])
})
