import { act, renderHook } from '@testing-library/react-native'
import { getInitialStepperState } from './stepper-state'
import { useAffordabilityStepper } from './useAffordabilityStepper'

const key = 'affordability-search-state'
const mockStored = new Map<string, string>()
const mockTrackEvent = jest.fn()

jest.mock('../contexts', () => ({
  useSharedService: () => ({
    storageService: {
      getItem: (name: string) => mockStored.get(name) ?? null,
      setItem: (name: string, value: string) => mockStored.set(name, value),
    },
    analyticsService: { trackEvent: mockTrackEvent, trackPageView: jest.fn() },
  }),
}))

const stored = () => JSON.parse(mockStored.get(key) ?? 'null')
const start = () => renderHook(() => useAffordabilityStepper('/affordability-search/'))
const open = () => start().result

beforeEach(() => {
  mockStored.clear()
  mockTrackEvent.mockClear()
})

test('a search that the end of the app has cut off goes on where it was', () => {
  mockStored.set(key, JSON.stringify({ currentStep: 3, selectedStateId: 'VIC' }))
  expect(open().current.stepperDetails).toEqual({
    ...getInitialStepperState(),
    currentStep: 3,
    selectedStateId: 'VIC',
  })
  // Another one above it is new.
  expect(open().current.stepperDetails).toEqual(getInitialStepperState())
})

test('a suburb chosen on the last step comes back with its own postcode', () => {
  mockStored.set(key, JSON.stringify({ currentStep: 5, selectedPostcode: '3030' }))
  const { result: stepper, unmount } = start()
  act(() => {
    const tarneit = { suburbId: 1, suburbName: 'Tarneit', postcode: '3029' }
    stepper.current.updateStepper('selectedSuburb', tarneit)
    stepper.current.updateStepper('selectedPostcode', '3029')
  })
  unmount()
  expect(open().current.stepperDetails.selectedPostcode).toBe('3029')
})

test('a stored text that cannot be read starts a new search, which is kept again', () => {
  mockStored.set(key, 'not JSON')
  const stepper = open()
  expect(stepper.current.stepperDetails).toEqual(getInitialStepperState())
  act(() => stepper.current.executeNext({ skipAnalytics: true }))
  expect(stored()).toMatchObject({ currentStep: 2 })
  expect(mockTrackEvent).not.toHaveBeenCalled()
})

test('changes in one event build on each other, and lists of another place go', () => {
  mockStored.set(key, JSON.stringify({ currentStep: 3, selectedStateId: 'VIC' }))
  const stepper = open()
  act(() => stepper.current.setTouristRegions([{ id: 1, tourismRegionName: 'Hume' }]))
  act(() => {
    stepper.current.updateStepper('selectedTouristRegionId', '1')
    stepper.current.updateStepper('selectedTouristRegionName', 'Hume')
  })
  expect(stepper.current.stepperDetails).toMatchObject({
    selectedTouristRegionId: '1',
    selectedTouristRegionName: 'Hume',
  })
  expect(stepper.current.touristRegions).toHaveLength(1)

  act(() => stepper.current.updateStepper('selectedStateId', 'NSW'))
  expect(stepper.current.touristRegions).toEqual([])
  expect(stepper.current.allowNext()).toBe(true)
  act(() => stepper.current.executeNext())
  expect(stepper.current.allowNext()).toBe(false)
  expect(mockTrackEvent.mock.calls[0].slice(0, 3)).toEqual(['Common', 'OnClickNext', 'SelectState'])
})
