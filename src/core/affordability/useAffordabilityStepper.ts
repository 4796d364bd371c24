import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { EventDimensions } from '#/analytics/events'
import { useSharedService } from '../contexts'
import { AffordabilitySearchAnalyticsService } from './affordability-analytics'
import type { BoundaryMap } from './boundary-map'
import type {
  AffordabilityListing,
  Boxed,
  SuburbDetailResponse,
  SuburbsWithListingCount,
  TourismRegion,
} from './records'
import { StepProgressMapper } from './step-progress-mapper'
import { StepProgressUseCase } from './step-progress-use-case'
import {
  allowNextClick,
  changeField,
  getEventName,
  getInitialStepperState,
  type StepperState,
  stepBack,
  stepForward,
  TOTAL_STEPS,
} from './stepper-state'

type Change = <Field extends keyof StepperState>(field: Field, value: StepperState[Field]) => void

/** The last step is kept as it changes, since nothing after it would do that. */
const keptOnLastStep: readonly (keyof StepperState)[] = [
  'propertyFilters',
  'budgetRange',
  'selectedSuburb',
]

/** The search by affordability: its choices, what they have brought up, and the way through. */
export function useAffordabilityStepper(pageUrl: string) {
  const { storageService, analyticsService } = useSharedService()
  const analytics = new AffordabilitySearchAnalyticsService(analyticsService)
  const progress = new StepProgressUseCase(storageService)

  const [state, setState] = useState(() =>
    restore(openSearches ? null : progress.execute({ data: {} })),
  )
  const [mapService, setMapService] = useState<BoundaryMap | null>(null)
  const [touristRegions, setTouristRegions] = useState<readonly TourismRegion[]>([])
  const [suburbs, setSuburbs] = useState<SuburbsWithListingCount | null>(null)
  const [suburbDetailData, setSuburbDetailData] = useState<SuburbDetailResponse | null>(null)
  const [previewSelection, setPreviewSelection] = useState<readonly AffordabilityListing[]>([])

  /** Several changes in one event build on each other. */
  const latest = useRef(state)
  const apply = (next: StepperState, isKept: boolean) => {
    const before = latest.current
    latest.current = next
    setState(next)
    if (isKept) progress.execute({ data: next })
    // What belongs to another place must not be offered for this one.
    if (next.selectedStateId !== before.selectedStateId) setTouristRegions([])
    if (next.selectedTouristRegionId !== before.selectedTouristRegionId) setSuburbs(null)
    if (next.selectedSuburb?.suburbId !== before.selectedSuburb?.suburbId) setSuburbDetailData(null)
  }

  const updateStepper: Change = (field, value) => {
    const { currentStep } = latest.current
    const isKept =
      field === 'selectedTouristRegionId' ||
      (currentStep === TOTAL_STEPS && keptOnLastStep.includes(field))
    apply(changeField(latest.current, field, value), isKept)
  }

  const executeNext = ({ skipAnalytics = false } = {}) => {
    const before = latest.current
    const name = getEventName(before.currentStep, before.currentSubStep)
    if (before.currentStep === TOTAL_STEPS) {
      analytics.trackOnComplete(StepProgressMapper.toTrackOnBackAnalytics(before), name, pageUrl)
      return
    }
    const next = stepForward(before)
    if (next === before) return
    apply(next, true)
    const dimensions: EventDimensions = StepProgressMapper.toTrackOnNextAnalytics(next)
    if (!skipAnalytics) analytics.trackOnNext(dimensions, name, pageUrl)
  }

  const executeBack = () => {
    const before = latest.current
    const next = stepBack(before)
    if (next === before) return
    setPreviewSelection([])
    setSuburbDetailData(null)
    apply(next, true)
    const name = getEventName(before.currentStep, before.currentSubStep)
    analytics.trackOnBack(StepProgressMapper.toTrackOnBackAnalytics(next), name, pageUrl)
  }

  useEffect(() => {
    openSearches += 1
    return () => {
      openSearches -= 1
    }
  }, [])

  const reportView = useEffectEvent(() => analytics.trackPageView(pageUrl))
  useEffect(() => reportView(), [])

  const { currentStep, currentSubStep } = state
  const shownSuburb = currentStep === TOTAL_STEPS ? state.selectedSuburb : null

  const showAreas = useEffectEvent(() => {
    if (currentStep === TOTAL_STEPS && shownSuburb) show(shownSuburb.suburbId, [shownSuburb])
    if (currentStep === 4 && suburbs) {
      show(state.selectedTouristRegionId, suburbs.data.suburbListingCount.data)
    }
    if (currentStep === 3 && currentSubStep === 2) show(state.selectedStateId, touristRegions)
  })
  const show = (chosenId: unknown, areas: readonly Boxed[]) =>
    mapService?.fitMapToArea(chosenId, mapService, areas)
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them brings other areas
  useEffect(() => showAreas(), [mapService, currentStep, touristRegions, suburbs, shownSuburb])

  return {
    stepperDetails: state,
    TOTAL_STEPS,
    updateStepper,
    executeNext,
    executeBack,
    allowNext: () => allowNextClick(state, suburbs),
    mapService,
    setMapService,
    touristRegions,
    setTouristRegions,
    suburbs,
    setSuburbs,
    suburbDetailData,
    setSuburbDetailData,
    previewSelection,
    setPreviewSelection,
  }
}

/** What is kept while a search lies open below belongs to that one. */
let openSearches = 0

/** A suburb is kept as soon as it is chosen, which is before its postcode has followed. */
function restore(stored: StepperState | null): StepperState {
  if (!stored?.selectedSuburb) return stored ?? getInitialStepperState()
  return { ...stored, selectedPostcode: stored.selectedSuburb.postcode ?? '' }
}

export type AffordabilityStepper = ReturnType<typeof useAffordabilityStepper>
