import type { AffordabilitySuburb } from './records'
import { StepProgressMapper } from './step-progress-mapper'
import {
  allowNextClick,
  changeField,
  getEventName,
  getInitialStepperState,
  getMapMode,
  type StepperState,
  stepBack,
  stepForward,
} from './stepper-state'

const kew: AffordabilitySuburb = {
  suburbId: 7,
  suburbName: 'KEW',
  state: 'VIC',
  postcode: '3101',
  lgaName: '',
}
const chosen: Partial<StepperState> = {
  selectedStateId: 'VIC',
  selectedTouristRegionId: 'vic-melbourne',
  selectedTouristRegionName: 'Melbourne',
  selectedSuburb: kew,
  selectedPostcode: '3101',
}
const at = (currentStep: number, currentSubStep = 1, state: Partial<StepperState> = chosen) => ({
  ...getInitialStepperState(),
  ...state,
  currentStep,
  currentSubStep,
})
const placeOf = ({ currentStep, currentSubStep }: StepperState) => [currentStep, currentSubStep]

test.each([
  [at(1), [2, 1], [1, 1]],
  [at(2), [3, 1], [1, 1]],
  [at(3), [3, 2], [2, 1]],
  [at(3, 1, {}), [3, 1], [2, 1]],
  [at(3, 2), [4, 1], [3, 1]],
  [at(3, 2, { selectedStateId: 'VIC' }), [3, 2], [3, 1]],
  [at(4), [5, 1], [3, 2]],
  [at(4, 1, { selectedStateId: 'VIC' }), [5, 1], [3, 1]],
  [at(5), [5, 1], [4, 1]],
])('from each step on and back', (state, next, previous) => {
  expect(placeOf(stepForward(state))).toEqual(next)
  expect(placeOf(stepBack(state))).toEqual(previous)
  expect(stepBack(state).selectedSuburb).toBe(state.selectedSuburb)
})

const suburbs = (...ids: number[]) => ({
  data: {
    suburbListingCount: {
      data: ids.map((suburbId) => ({ ...kew, suburbId })),
      total: ids.length,
    },
    totalSuburbs: 9,
  },
})

test.each([
  ['the first budget', at(1), undefined, true],
  ['no budget at all', at(1, 1, { budgetRange: [0, 10_000_000] }), undefined, false],
  ['a state', at(3), undefined, true],
  ['no region', at(3, 2, { selectedStateId: 'VIC' }), undefined, false],
  ['a suburb of the list', at(4), suburbs(3, 7), true],
  ['a suburb that is not in the list', at(4), suburbs(3), false],
  ['an empty list', at(4), suburbs(), false],
])('with %s', (_what, state, list, isAllowed) => {
  expect(allowNextClick(state, list)).toBe(isAllowed)
})

test('another state or region drops the places inside of the earlier one', () => {
  expect(changeField(at(3), 'selectedStateId', 'VIC')).toEqual(at(3))
  expect(changeField(at(3), 'selectedStateId', 'NSW')).toEqual(at(3, 1, { selectedStateId: 'NSW' }))
  expect(changeField(at(3, 2), 'selectedTouristRegionId', 'vic-hume')).toMatchObject({
    selectedStateId: 'VIC',
    selectedSuburb: null,
    selectedPostcode: null,
  })
})

test.each([
  [1, 1, 'Budget', 'state'],
  [2, 1, 'PropertyNeeds', 'state'],
  [3, 1, 'SelectState', 'state'],
  [3, 2, 'SelectTouristRegion', 'touristRegion'],
  [4, 1, 'SelectSuburb', 'suburb'],
  [5, 1, 'ViewListings', 'listing'],
])('step %i.%i is reported as %s', (step, subStep, name, mode) => {
  expect(getEventName(step, subStep)).toBe(name)
  expect(getMapMode(at(step, subStep))).toBe(mode)
})

test('events tell what has been answered by then', () => {
  const { toTrackOnNextAnalytics, toTrackOnBackAnalytics } = StepProgressMapper
  const budget = { lowerPrice: 200_000, upperPrice: 10_000_000 }
  const needs = { bedroom: 3, bathroom: 'Any', propertyType: 'House' }
  const propertyFilters = { propertyType: 'House', bedrooms: '3', bathrooms: 'any' }
  const answered = (step: number, subStep = 1) => at(step, subStep, { ...chosen, propertyFilters })

  expect(toTrackOnNextAnalytics(answered(2))).toEqual(budget)
  expect(toTrackOnNextAnalytics(answered(3))).toEqual({ ...budget, ...needs })
  expect(toTrackOnNextAnalytics(answered(4))).toEqual({ ...budget, ...needs, state: 'VIC' })
  const all = { ...budget, ...needs, state: 'VIC', suburb: 'KEW', postCode: '3101' }
  expect(toTrackOnNextAnalytics(answered(5))).toEqual(all)
  expect(toTrackOnBackAnalytics(answered(3, 2))).toEqual(all)
  expect(toTrackOnBackAnalytics(answered(3))).toEqual({ ...budget, ...needs, state: 'VIC' })
})
