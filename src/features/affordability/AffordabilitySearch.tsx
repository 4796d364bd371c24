import {
  type NavigationProp,
  type RouteProp,
  useIsFocused,
  useNavigation,
  useRoute,
} from '@react-navigation/native'
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react'
import { BackHandler, type LayoutChangeEvent, StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { MapMovementUseCase, useAffordabilityStepper, useSharedService } from '#/core'
import type { StepperDimensions } from '#/core/affordability/listing-card-mapper'
import type { TappedArea } from '#/core/affordability/map-use-cases'
import type { AffordabilitySuburb } from '#/core/affordability/records'
import type { PropertyFilters, StepperState } from '#/core/affordability/stepper-state'
import type { BoundingBox } from '#/core/ports'
import { formatVisibleBounds } from '#/features/map/map-library'
import { saveSelectedProperty, setRouteValue } from '#/features/search/listing-search-slice'
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from '#/platform/keyboard'
import { NavigationService } from '#/shell/navigation'
import type { RouteNames, Routes } from '#/shell/routes'
import { AFFORDABILITY_STORAGE_KEY } from '#/shell/session-keys'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { MainHeader } from '#/ui/screen/MainHeader'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { EListingSrTabs } from '#/ui/search/search-navigation'
import { Loader } from '#/ui/states/SectionLoader'
import { TextView } from '#/ui/text/TextView'
import { SuburbDetails } from './details/SuburbDetails'
import { getHandOffFilter, getHandOffLocation } from './hand-off'
import { LoadFailure } from './LoadFailure'
import { AffordabilitySearchMap } from './map/AffordabilitySearchMap'
import { AffordabilityFilter } from './steps/AffordabilityFilter'
import { BudgetInput } from './steps/BudgetInput'
import { StateFilter } from './steps/StateFilter'
import { SuburbFilterWrapper } from './steps/SuburbFilterWrapper'
import { TouristRegionFilter } from './steps/TouristRegionFilter'
import { useMapTouch } from './use-map-touch'
import { useStepData } from './use-step-data'

type Name = typeof RouteNames.affordabilitySearch

/** Leads from a budget to a suburb in which it is enough, step by step. */
export function AffordabilitySearch() {
  const navigation = useNavigation<NavigationProp<Routes, Name>>()
  const { params } = useRoute<RouteProp<Routes, Name>>()
  const stepper = useAffordabilityStepper(customUrl.affordabilitySearch)
  const { stepperDetails, updateStepper, executeNext, executeBack } = stepper
  const { currentStep, currentSubStep, budgetRange, selectedSuburb } = stepperDetails
  const { stateOptions, isLoading, hasFailed, tryAgain } = useStepData(stepper)
  const dispatch = useAppDispatch()
  const [view, setView] = useState<BoundingBox>()
  const { isMapTouched, touches } = useMapTouch()
  const isLastStep = currentStep === stepper.TOTAL_STEPS
  /** The suburbs that show meanwhile are those of another budget. */
  const isLoadingSuburbs = currentStep === 4 && isLoading

  const { page, scrollToStep, stepHeight, ...layout } = useStepScroll(currentStep, currentSubStep)

  useStatusBarEffect(false)
  useForgetting()
  useBackKey(currentStep > 1, executeBack)

  const budgetToTake = params?.budgetRange
  const takeBudget = useEffectEvent(() => {
    if (!budgetToTake) return
    updateStepper('budgetRange', budgetToTake)
    if (currentStep === 1) executeNext({ skipAnalytics: true })
    navigation.setParams({ budgetRange: undefined })
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies(budgetToTake): each one is taken once
  useEffect(() => takeBudget(), [budgetToTake])

  const selectRegion = (name: string, id: string) => {
    updateStepper('selectedTouristRegionId', id)
    updateStepper('selectedTouristRegionName', name)
  }
  const selectSuburb = (suburb: AffordabilitySuburb) => {
    updateStepper('selectedSuburb', { state: stepperDetails.selectedStateId ?? '', ...suburb })
    updateStepper('selectedPostcode', suburb.postcode ?? '')
  }
  const changeBudget = (minimum: number, maximum: number) =>
    updateStepper('budgetRange', [minimum, maximum])
  const changeFilters = (filters: PropertyFilters) => {
    updateStepper('propertyFilters', filters)
    stepper.setPreviewSelection([])
  }

  const suburbs = stepper.suburbs?.data.suburbListingCount.data ?? []
  const pressArea = (area: TappedArea) => {
    if ('stateId' in area) updateStepper('selectedStateId', area.stateId)
    else if ('regionName' in area) selectRegion(area.regionName, area.id)
    else {
      const suburb = suburbs.find(({ suburbId }) => suburbId === area.suburbId)
      if (suburb) selectSuburb(suburb)
    }
  }

  const goOn = () => {
    const location = isLastStep && getHandOffLocation(stepperDetails)
    if (location) {
      dispatch(setRouteValue(EListingSrTabs.listTab))
      dispatch(saveSelectedProperty([location]))
      NavigationService.navigateToListingSearch({
        locations: [location],
        filter: getHandOffFilter(stepperDetails),
        isFromAffordabilitySearch: true,
      })
    }
    executeNext()
  }

  const renderStep = (): ReactNode => {
    if (currentStep === 1) {
      const [priceFrom, priceTo] = budgetRange
      return <BudgetInput priceFrom={priceFrom} priceTo={priceTo} onValueChanged={changeBudget} />
    }
    if (currentStep === 2) {
      const { propertyFilters } = stepperDetails
      return (
        <AffordabilityFilter selectedFilters={propertyFilters} onFilterChange={changeFilters} />
      )
    }
    if (currentStep === 3 && currentSubStep === 1) {
      return (
        <StateFilter
          selectedStateId={stepperDetails.selectedStateId}
          stateOptions={stateOptions}
          onStateSelect={(code) => updateStepper('selectedStateId', code)}
        />
      )
    }
    if (isLastStep) {
      return (
        <SuburbDetails
          stepper={stepper}
          onFilterChange={changeFilters}
          onBudgetChange={changeBudget}
          onSuburbSelect={(suburb) => {
            selectSuburb(suburb)
            scrollToStep()
          }}
        />
      )
    }
    if (hasFailed) {
      const places = currentStep === 3 ? 'regions' : 'suburbs'
      return <LoadFailure text={`The ${places} could not be loaded.`} onTryAgain={tryAgain} />
    }
    if (currentStep === 3 && stepper.touristRegions.length) {
      return (
        <TouristRegionFilter
          selectedTouristRegion={stepperDetails.selectedTouristRegionId}
          selectedStateId={stepperDetails.selectedStateId}
          touristRegions={stepper.touristRegions}
          onTouristRegionSelect={selectRegion}
        />
      )
    }
    if (currentStep === 4 && stepper.suburbs) {
      return (
        <View style={isLoading && styles.outdated} aria-busy={isLoading}>
          <SuburbFilterWrapper
            suburbs={stepper.suburbs}
            filteredSuburbs={new MapMovementUseCase().execute({
              suburbs,
              mapService: stepper.mapService,
              existingBoundingBox: view,
            })}
            stepperDetails={stepperDetails}
            onSuburbSelect={selectSuburb}
            onBudgetChange={changeBudget}
          />
        </View>
      )
    }
    return <Loader containerStyle={styles.loader} />
  }

  return (
    <View style={styles.screen}>
      <KeyboardAwareScrollView
        ref={page}
        scrollEnabled={!isMapTouched}
        keyboardShouldPersistTaps="handled"
        bottomOffset={120}
        onLayout={layout.onPageLayout}
      >
        <MainHeader
          heading={AppStrings.affordabilitySearchHeaderTitle}
          subHeading={AppStrings.affordabilitySearchHeaderDesc}
          headingStyle={styles.heading}
        />
        <View style={[styles.content, { minHeight: stepHeight }]} onLayout={layout.onStepLayout}>
          {currentStep >= 3 && (
            <AffordabilitySearchMap
              {...touches}
              stepper={stepper}
              details={getReportedDetails(stepperDetails)}
              onPressArea={pressArea}
              onRegionChange={({ visibleBounds }) => setView(formatVisibleBounds(visibleBounds))}
            />
          )}
          <TextView
            title={`Step ${currentStep} of ${stepper.TOTAL_STEPS}`}
            style={styles.counter}
          />
          {renderStep()}
        </View>
      </KeyboardAwareScrollView>
      <Footer
        nextTitle={isLastStep ? AppStrings.showMeProperty : AppStrings.nextText}
        isNextAllowed={
          isLastStep ? selectedSuburb !== null : !isLoadingSuburbs && stepper.allowNext()
        }
        onPressNext={goOn}
        onPressBack={currentStep > 1 ? executeBack : undefined}
      />
    </View>
  )
}

type FooterProps = {
  nextTitle: string
  isNextAllowed: boolean
  onPressNext: () => void
  /** Not on the first step. */
  onPressBack?: () => void
}

const Footer = ({ nextTitle, isNextAllowed, onPressNext, onPressBack }: FooterProps) => {
  const nextColor = isNextAllowed ? AppColors.white : AppColors.subTitleGray
  const { isResting, press } = useRests()
  return (
    <View style={[styles.footer, isResting && styles.untouchable]}>
      {onPressBack ? (
        <Button
          buttonTitle={AppStrings.NavigateToBackText}
          buttonTitleStyle={[styles.buttonTitle, styles.backTitle]}
          containerStyle={styles.back}
          leftIconName={iconConstants.leftArrowSearch}
          leftIconSize={24}
          leftIconColor={AppColors.subTitleGray}
          onPress={() => press(onPressBack)}
        />
      ) : (
        <View />
      )}
      <Button
        buttonTitle={nextTitle}
        buttonTitleStyle={[styles.buttonTitle, { color: nextColor }]}
        containerStyle={[styles.next, !isNextAllowed && styles.disabledNext]}
        rightIconName={iconConstants.chevronright}
        rightIconSize={24}
        rightIconColor={nextColor}
        isDisabled={!isNextAllowed}
        onPress={() => press(onPressNext)}
      />
    </View>
  )
}

/** Lets buttons rest after a press: the second half of a double tap would press them for the next step. */
function useRests() {
  const [isResting, setIsResting] = useState(false)
  useEffect(() => {
    if (!isResting) return
    const timer = setTimeout(() => setIsResting(false), 400)
    return () => clearTimeout(timer)
  }, [isResting])

  return {
    isResting,
    press: (action: () => void) => {
      // A tap can have been on its way while the next step was drawn.
      if (isResting) return
      setIsResting(true)
      action()
    },
  }
}

/** What has been kept in case the app ends in the middle is of no use once the screen has closed. */
function useForgetting() {
  const { storageService } = useSharedService()
  const forget = useEffectEvent(() => storageService.removeItem(AFFORDABILITY_STORAGE_KEY))
  useEffect(() => () => forget(), [])
}

/** Brings each step after the first to the top of the screen, however short it is. */
function useStepScroll(step: number, subStep: number) {
  const page = useRef<KeyboardAwareScrollViewRef>(null)
  const top = useRef(0)
  const [pageHeight, setPageHeight] = useState(0)

  const scrollToStep = () => page.current?.scrollTo({ y: step > 1 ? top.current : 0 })
  const showStep = useEffectEvent(scrollToStep)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new step is what it waits for
  useEffect(() => showStep(), [step, subStep])

  return {
    page,
    scrollToStep,
    stepHeight: step > 1 ? pageHeight : 0,
    onPageLayout: ({ nativeEvent }: LayoutChangeEvent) => setPageHeight(nativeEvent.layout.height),
    onStepLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      top.current = nativeEvent.layout.y
    },
  }
}

/** Lets the phone's back key lead through the steps while the screen is on top. */
function useBackKey(isInUse: boolean, onPress: () => void) {
  const isFocused = useIsFocused()
  const press = useEffectEvent(onPress)
  useEffect(() => {
    if (!isInUse || !isFocused) return
    const listener = BackHandler.addEventListener('hardwareBackPress', () => {
      press()
      return true
    })
    return () => listener.remove()
  }, [isInUse, isFocused])
}

function getReportedDetails(state: StepperState): StepperDimensions {
  const { selectedStateId, selectedSuburb, selectedPostcode, propertyFilters } = state
  const { propertyType, bedrooms, bathrooms } = propertyFilters
  const [lowerPrice, upperPrice] = state.budgetRange
  return {
    state: selectedStateId ?? '',
    suburb: selectedSuburb?.suburbName ?? '',
    bedroom: bedrooms === 'any' ? 'Any' : bedrooms,
    bathroom: bathrooms === 'any' ? 'Any' : bathrooms,
    lowerPrice,
    upperPrice,
    propertyType,
    postCode: selectedPostcode ?? '',
    lgaName: selectedSuburb?.lgaName ?? '',
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
  heading: { fontSize: 28, lineHeight: 34 },
  content: {
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderTopWidth: 1,
    borderTopColor: AppColors.grayShade1,
  },
  counter: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  outdated: { opacity: 0.4 },
  loader: { paddingVertical: 40 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: AppColors.grayShade1,
    backgroundColor: AppColors.white,
  },
  untouchable: { pointerEvents: 'none' },
  buttonTitle: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14 },
  back: { gap: 4, borderColor: AppColors.transparent, backgroundColor: AppColors.transparent },
  backTitle: { color: AppColors.subTitleGray },
  next: { flexShrink: 1, gap: 4, paddingLeft: 16 },
  disabledNext: { borderColor: AppColors.whiteShade1, backgroundColor: AppColors.whiteShade1 },
})
