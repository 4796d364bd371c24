import type { EventDimensions } from '#/analytics/events'
import type { StepperState } from './stepper-state'

const toRooms = (filter: string) => (filter === 'any' ? 'Any' : Number(filter))

const budgetOf = ({ budgetRange: [lowerPrice, upperPrice] }: StepperState): EventDimensions => ({
  lowerPrice,
  upperPrice,
})

const needsOf = ({ propertyFilters }: StepperState): EventDimensions => ({
  bedroom: toRooms(propertyFilters.bedrooms),
  bathroom: toRooms(propertyFilters.bathrooms),
  propertyType: propertyFilters.propertyType,
})

const stateOf = ({ selectedStateId }: StepperState): EventDimensions =>
  selectedStateId ? { state: selectedStateId } : {}

function suburbOf({ selectedSuburb }: StepperState): EventDimensions {
  const { suburbName, lgaName, postcode } = selectedSuburb ?? {}
  return {
    ...(suburbName && { suburb: suburbName }),
    ...(lgaName && { lgaName }),
    ...(postcode && { postCode: postcode }),
  }
}

/** What the steps of the search tell about the choices so far. */
export const StepProgressMapper = {
  /** Of the state after the move: what the steps left behind have asked for. */
  toTrackOnNextAnalytics(state: StepperState): EventDimensions {
    const { currentStep, currentSubStep } = state
    return {
      ...(currentStep > 1 && budgetOf(state)),
      ...(currentStep > 2 && needsOf(state)),
      ...((currentStep > 3 || (currentStep === 3 && currentSubStep === 2)) && stateOf(state)),
      ...(currentStep > 4 && suburbOf(state)),
    }
  },

  /** For the way back and the end, where later steps may have been answered already. */
  toTrackOnBackAnalytics(state: StepperState): EventDimensions {
    const { currentStep, currentSubStep } = state
    return {
      ...budgetOf(state),
      ...needsOf(state),
      ...(currentStep >= 2 && stateOf(state)),
      ...((currentStep >= 4 || (currentStep === 3 && currentSubStep === 2)) && suburbOf(state)),
    }
  },
}
