import { StyleSheet, View } from 'react-native'
import {
  AffordabilitySearchRepositoryImpl,
  FilterType,
  SuburbDetailUseCase,
  useSharedService,
} from '#/core'
import type { AffordabilitySuburb } from '#/core/affordability/records'
import type { PropertyFilters } from '#/core/affordability/stepper-state'
import type { AffordabilityStepper } from '#/core/affordability/useAffordabilityStepper'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { Loader } from '#/ui/states/SectionLoader'
import { TextView } from '#/ui/text/TextView'
import { filterOptions } from '../filter-options'
import { LoadFailure } from '../LoadFailure'
import { AffordabilityPriceSlider } from '../steps/AffordabilityPriceSlider'
import { StepsHeading } from '../steps/StepsHeading'
import { useLatestLoad } from '../use-latest-load'
import { AffordabilityMortgage } from './AffordabilityMortgage'
import { AffordabilitySuburbTrends } from './AffordabilitySuburbTrends'
import { StatsHorizontalList } from './StatsHorizontalList'
import { SuburbsList } from './SuburbsList'
import { getMarketStats, getRentalStats, getShareText } from './suburb-figures'

type Props = {
  stepper: AffordabilityStepper
  onFilterChange: (filters: PropertyFilters) => void
  onBudgetChange: (minimum: number, maximum: number) => void
  onSuburbSelect: (suburb: AffordabilitySuburb) => void
}

/** What the chosen suburb offers for the budget. */
export function SuburbDetails({ stepper, onFilterChange, onBudgetChange, onSuburbSelect }: Props) {
  const { stepperDetails, suburbDetailData } = stepper
  const { propertyFilters, budgetRange, selectedSuburb, selectedPostcode } = stepperDetails
  const [priceFrom, priceTo] = budgetRange
  const { isLoading, hasFailed, answered, tryAgain } = useSuburbDetail(stepper)

  const place = {
    suburbName: selectedSuburb?.suburbName ?? '',
    stateName: selectedSuburb?.state ?? '',
    postcode: selectedPostcode ?? '',
  }
  const {
    suburbTrendsMetrics: trends = {},
    listingCountMetrics: counts,
    surroundingSuburbs,
  } = suburbDetailData?.data ?? {}

  return (
    <View style={styles.step}>
      <StepsHeading title={getPlaceText(place)} />
      {hasFailed && <LoadFailure text="These figures could not be loaded." onTryAgain={tryAgain} />}
      <FilterSelects filters={propertyFilters} onChange={onFilterChange} />
      <View style={styles.budget}>
        <TextView title={AppStrings.moveThisSliderToSetBudget} style={styles.budgetText} />
        <AffordabilityPriceSlider
          priceFrom={priceFrom}
          priceTo={priceTo}
          onValueChanged={onBudgetChange}
        />
      </View>
      {isLoading && !suburbDetailData && <Loader />}
      {suburbDetailData && (
        <View style={[styles.figures, isLoading && styles.outdated]} aria-busy={isLoading}>
          <TextView title={getShareText(counts)} style={styles.share} />
          {trends.medianPrice ? (
            <AffordabilityMortgage key={trends.medianPrice} medianPrice={trends.medianPrice} />
          ) : null}
          <AffordabilitySuburbTrends
            key={answered}
            metrics={trends}
            homes={{ ...propertyFilters, ...place }}
          />
          <StatsHorizontalList
            title={AppStrings.marketPerformanceTitle}
            items={getMarketStats(trends, counts)}
          />
          <StatsHorizontalList
            title={AppStrings.rentalPerformanceTitle}
            items={getRentalStats(trends, counts)}
          />
          {surroundingSuburbs?.length ? (
            <SuburbsList
              title={AppStrings.surroundingAffordableSuburbs}
              suburbs={surroundingSuburbs}
              initialDisplayCount={6}
              onSuburbClick={onSuburbSelect}
            />
          ) : null}
        </View>
      )}
    </View>
  )
}

function useSuburbDetail({
  stepperDetails,
  suburbDetailData,
  setSuburbDetailData,
  setPreviewSelection,
}: AffordabilityStepper) {
  const { httpService, configService } = useSharedService()
  const { propertyFilters, budgetRange, selectedSuburb } = stepperDetails
  const { propertyType, bedrooms, bathrooms } = propertyFilters
  const command = {
    propertyType,
    suburbId: String(selectedSuburb?.suburbId ?? ''),
    priceTo: String(budgetRange[1]),
    ...(bedrooms !== 'any' && { bedrooms }),
    ...(bathrooms !== 'any' && { bathrooms }),
  }

  return useLatestLoad({
    request: JSON.stringify(command),
    delay: suburbDetailData ? 300 : 0,
    load: async () => {
      setPreviewSelection([])
      const repository = new AffordabilitySearchRepositoryImpl(httpService, configService)
      const answer = await new SuburbDetailUseCase(repository).execute(command)
      return () => setSuburbDetailData(answer)
    },
    discard: () => setSuburbDetailData(null),
  })
}

type Place = { suburbName: string; stateName: string; postcode: string }

function getPlaceText({ suburbName, stateName, postcode }: Place): string {
  const name = placeName(suburbName)
  return name && stateName && postcode ? `${name}, ${stateName} ${postcode}` : name
}

type SelectsProps = { filters: PropertyFilters; onChange: (filters: PropertyFilters) => void }

const FilterSelects = ({ filters, onChange }: SelectsProps) => (
  <View style={styles.selects}>
    <AccessibleSelect
      dropDownList={filterOptions[FilterType.PropertyType]}
      selectedValue={filters.propertyType}
      onValueChange={(propertyType) => onChange({ ...filters, propertyType })}
      containerStyle={[styles.select, styles.wideSelect]}
      fontSize={13}
      aria-label="Property type"
    />
    <AccessibleSelect
      dropDownList={bedroomOptions}
      selectedValue={filters.bedrooms}
      onValueChange={(bedrooms) => onChange({ ...filters, bedrooms })}
      containerStyle={styles.select}
      fontSize={13}
      aria-label="Bedrooms"
    />
  </View>
)

const bedroomOptions = filterOptions[FilterType.Bedrooms].map(({ value }) => ({
  value,
  label: value === 'any' ? 'Any bedrooms' : `${value}+ bedrooms`,
}))

const styles = StyleSheet.create({
  step: { gap: 20 },
  selects: { flexDirection: 'row', gap: 12 },
  select: { flex: 1, width: 'auto' },
  wideSelect: { flex: 1.15 },
  budget: { gap: 8 },
  budgetText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  figures: { gap: 28 },
  /** Until the figures for the new choice are there. */
  outdated: { opacity: 0.4 },
  share: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackShade1,
  },
})
