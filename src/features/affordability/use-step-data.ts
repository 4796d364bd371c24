import { useEffect, useEffectEvent, useState } from 'react'
import {
  AffordabilitySearchRepositoryImpl,
  RetrieveStatesUseCase,
  RetrieveSuburbsUseCase,
  RetrieveTouristRegionsUseCase,
  useSharedService,
} from '#/core'
import type { StateOption } from '#/core/affordability/records'
import type { AffordabilityStepper } from '#/core/affordability/useAffordabilityStepper'
import { useLatestLoad } from './use-latest-load'

/** Loads the states, regions and suburbs that the steps choose among. */
export function useStepData(stepper: AffordabilityStepper) {
  const { httpService, configService } = useSharedService()
  const repository = new AffordabilitySearchRepositoryImpl(httpService, configService)
  const { stepperDetails, mapService, suburbs } = stepper
  const { currentStep, currentSubStep, selectedStateId, selectedTouristRegionId } = stepperDetails
  const { propertyFilters, budgetRange } = stepperDetails
  const [, priceTo] = budgetRange

  const [stateOptions, setStateOptions] = useState<readonly StateOption[]>([])
  const offerStates = useEffectEvent(() => {
    const command = { mapService, selectedStateId }
    setStateOptions(new RetrieveStatesUseCase(repository).execute(command))
  })
  const isAtStates = currentStep === 3 && currentSubStep === 1
  // biome-ignore lint/correctness/useExhaustiveDependencies(mapService): a new map shows them too
  useEffect(() => {
    if (isAtStates) offerStates()
  }, [isAtStates, mapService])

  const loadRegions = async (state: string) => {
    const useCase = new RetrieveTouristRegionsUseCase(repository)
    const regions = await useCase.execute({ state: state.toLowerCase() })
    // Every state has some.
    if (!regions.length) throw new Error(`No regions of ${state} have come`)
    return () => stepper.setTouristRegions(regions)
  }

  const loadSuburbs = async (touristRegionId: string) => {
    const { propertyType, bedrooms, bathrooms } = propertyFilters
    const found = await new RetrieveSuburbsUseCase(repository).execute({
      touristRegionId,
      priceTo,
      propertyType,
      bedrooms: Number(bedrooms) || undefined,
      bathrooms: Number(bathrooms) || undefined,
    })
    return () => stepper.setSuburbs(found)
  }

  const regionsOf = currentStep === 3 && currentSubStep === 2 ? selectedStateId : null
  const suburbsOf = currentStep === 4 ? selectedTouristRegionId : null
  const loading = useLatestLoad({
    request: suburbsOf ? `${suburbsOf} ${priceTo}` : (regionsOf ?? undefined),
    // The budget can change several times in a row.
    delay: suburbsOf && suburbs ? 300 : 0,
    load: () => (suburbsOf ? loadSuburbs(suburbsOf) : loadRegions(regionsOf ?? '')),
    discard: () => (suburbsOf ? stepper.setSuburbs(null) : stepper.setTouristRegions([])),
  })

  return { stateOptions, ...loading }
}
