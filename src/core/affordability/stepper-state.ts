import { EAnalyticsEventName } from '#/analytics/events'
import type { AffordabilitySuburb, SuburbsWithListingCount } from './records'

/** What the map highlights and lets the user tap. */
export const MapMode = {
  State: 'state',
  TouristRegion: 'touristRegion',
  Suburb: 'suburb',
  Listing: 'listing',
} as const
export type MapMode = (typeof MapMode)[keyof typeof MapMode]

export const FilterType = {
  PropertyType: 'propertyType',
  Bedrooms: 'bedrooms',
  Bathrooms: 'bathrooms',
} as const
export type FilterType = (typeof FilterType)[keyof typeof FilterType]

/** Rooms are "any" or the least number of them. */
export type PropertyFilters = Record<FilterType, string>

export type BudgetRange = [minimum: number, maximum: number]

/** Where the user is in the search by affordability, and what has been chosen. Kept as JSON text. */
export type StepperState = {
  /** 1 budget, 2 property needs, 3 location, 4 suburb, 5 suburb details. */
  currentStep: number
  /** Of the location: 1 asks for the state, 2 for its region. */
  currentSubStep: number
  /** The state's code in capitals. */
  selectedStateId: string | null
  selectedTouristRegionId: string | null
  selectedTouristRegionName: string | null
  selectedSuburb: AffordabilitySuburb | null
  selectedPostcode: string | null
  budgetRange: BudgetRange
  propertyFilters: PropertyFilters
}

export const TOTAL_STEPS = 5

export const getInitialStepperState = (): StepperState => ({
  currentStep: 1,
  currentSubStep: 1,
  selectedStateId: null,
  selectedTouristRegionId: null,
  selectedTouristRegionName: null,
  selectedSuburb: null,
  selectedPostcode: null,
  budgetRange: [200_000, 10_000_000],
  propertyFilters: { propertyType: 'House', bedrooms: 'any', bathrooms: 'any' },
})

/** Whether what the step asks for has been chosen; the last step leads nowhere. */
export function allowNextClick(
  state: StepperState,
  suburbs?: SuburbsWithListingCount | null,
): boolean {
  switch (state.currentStep) {
    case 1: {
      const [minimum, maximum] = state.budgetRange
      return minimum !== 0 || maximum !== 10_000_000
    }
    case 2:
      return state.propertyFilters.propertyType !== ''
    case 3:
      return state.currentSubStep === 1
        ? state.selectedStateId !== null
        : state.selectedTouristRegionId !== null
    case 4: {
      const found = suburbs?.data.suburbListingCount
      const chosenId = state.selectedSuburb?.suburbId
      if (!found?.total || !chosenId) return false
      return found.data.some(({ suburbId }) => suburbId === chosenId)
    }
    default:
      return false
  }
}

export function getMapMode({ currentStep, currentSubStep }: StepperState): MapMode {
  if (currentStep === 5) return MapMode.Listing
  if (currentStep === 4) return MapMode.Suburb
  return currentStep === 3 && currentSubStep === 2 ? MapMode.TouristRegion : MapMode.State
}

export function getEventName(step: number, subStep: number): EAnalyticsEventName {
  if (step === 1) return EAnalyticsEventName.Budget
  if (step === 2) return EAnalyticsEventName.PropertyNeeds
  if (step === 4) return EAnalyticsEventName.SelectSuburb
  if (step !== 3) return EAnalyticsEventName.ViewListings
  return subStep === 2 ? EAnalyticsEventName.SelectTouristRegion : EAnalyticsEventName.SelectState
}

/** The state with one more choice, without what was chosen inside of an earlier place. */
export function changeField<Field extends keyof StepperState>(
  state: StepperState,
  field: Field,
  value: StepperState[Field],
): StepperState {
  const changed = { ...state, [field]: value }
  if (value === state[field]) return changed
  const noSuburb = { selectedSuburb: null, selectedPostcode: null }
  if (field === 'selectedStateId') {
    const noRegion = { selectedTouristRegionId: null, selectedTouristRegionName: null }
    return { ...changed, ...noRegion, ...noSuburb }
  }
  return field === 'selectedTouristRegionId' ? { ...changed, ...noSuburb } : changed
}

/** The state one step on; the same state where something is still to be chosen, and at the end. */
export function stepForward(state: StepperState): StepperState {
  const { currentStep, currentSubStep, selectedStateId, selectedTouristRegionId } = state
  if (currentStep === TOTAL_STEPS) return state
  if (currentStep !== 3) return { ...state, currentStep: currentStep + 1 }
  if (!selectedStateId) return state
  if (currentSubStep === 1) return { ...state, currentSubStep: 2 }
  return selectedTouristRegionId ? { ...state, currentStep: 4, currentSubStep: 1 } : state
}

/** The state one step back, with everything that has been chosen. */
export function stepBack(state: StepperState): StepperState {
  const { currentStep, currentSubStep, selectedStateId, selectedTouristRegionId } = state
  if (currentStep === 1) return state
  if (currentStep === 3 && currentSubStep === 2) return { ...state, currentSubStep: 1 }
  const hasRegion = Boolean(selectedStateId && selectedTouristRegionId)
  const currentSubStepBefore = currentStep === 4 && hasRegion ? 2 : 1
  return { ...state, currentStep: currentStep - 1, currentSubStep: currentSubStepBefore }
}
