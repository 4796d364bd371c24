import { type ReactNode, useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { usePurchasingPowerForPriceFilter } from '#/core'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { Checkbox } from '#/ui/controls/Checkbox'
import { getMultiSearchEnabled } from '#/ui/search/search-navigation'
import { FilterRenderer } from './FilterRenderer'
import { LandSizeFilter, SoldDateFilter } from './FilterSelects'
import { FilterTabs } from './FilterTabs'
import { FilterTypeHeader } from './FilterTypeHeader'
import { FooterButtons } from './FooterButtons'
import {
  FilterFeatures,
  type FilterSection,
  filtersToRender,
  separateFilters,
} from './filter-options'
import {
  type CountScope,
  changeFilter,
  getFilteredPropertyOptions,
  getFirstFilter,
  getResetFilter,
  isSectionVisible,
  withPurchasePower,
} from './filter-rules'
import { setFilter } from './filter-slice'
import {
  compareFilters,
  defaultFilters,
  EListingsTabs,
  filterTypes,
  type PanelFilter,
} from './listing-filter'
import { useLiveCount } from './live-count'
import { MultiSelectorCheckbox } from './MultiSelectorCheckbox'
import { PriceFilter } from './PriceFilter'
import { getMaxPrice } from './purchasing-power'

type Props = Partial<CountScope> &
  Pick<CountScope, 'selectedProperties'> & {
    /** The tab to begin with, unless a filter was applied before. */
    saleMethod?: string
    /** Told the filter that the user applies. */
    onShowPress: (filter: PanelFilter) => void
    onPurchasingPowerCardPress?: () => void
  }

/** Edits a copy of the applied filter and tells how many homes it would find. */
export function FilterComponent({
  selectedProperties,
  saleMethod,
  mapLatLongs,
  onShowPress,
  isInspection = false,
  isAuction = false,
  IADate = '',
  onPurchasingPowerCardPress,
}: Props) {
  const dispatch = useAppDispatch()
  const finished = useAppSelector((state) => state.filter.finishedFilter)
  // A search that begins on the home screen begins anew: the last filter is that of open results.
  const applied = saleMethod ? defaultFilters : finished
  const { loading, count } = useAppSelector((state) => state.filter.searchCount)
  const [filter, setWorkingFilter] = useState(() => getFirstFilter(applied, saleMethod))
  const [footerHeight, setFooterHeight] = useState(0)
  const { purchasingPowerData } = usePurchasingPowerForPriceFilter()
  const maxPrice = getMaxPrice(purchasingPowerData, selectedProperties)

  useLiveCount(filter, { selectedProperties, mapLatLongs, isInspection, isAuction, IADate })

  const isBuying = filter.saleMethod === EListingsTabs.buy
  useEffect(() => {
    if (!isBuying || !maxPrice) return
    setWorkingFilter((current) => withPurchasePower(current, applied, maxPrice))
  }, [isBuying, maxPrice, applied])

  const change = (fieldName: keyof PanelFilter, value: string | number | boolean) =>
    setWorkingFilter((current) => changeFilter(current, fieldName, value))

  /** What is set to what it was changes nothing, and so asks for no new count. */
  const set = (values: Partial<PanelFilter>) =>
    setWorkingFilter((current) =>
      compareFilters(current, values) ? { ...current, ...values } : current,
    )

  const apply = () => {
    onShowPress(filter)
    dispatch(setFilter(filter))
  }

  const tabs = getTabs(isInspection, isAuction)
  const separateControls: Partial<Record<string, ReactNode>> = {
    [filterTypes.priceFrom]: (
      <PriceFilter
        finishedFilter={filter}
        selectedProperties={selectedProperties}
        maxPrice={maxPrice}
        onValueChanged={(priceFrom, priceTo) => set({ priceFrom, priceTo })}
        onPurchasingPowerCardPress={onPurchasingPowerCardPress}
      />
    ),
    [filterTypes.soldWithin]: (
      <SoldDateFilter
        soldWithin={filter.soldWithin}
        onSelectSoldDate={(soldWithin) => set({ soldWithin })}
      />
    ),
    [filterTypes.landSizeFrom]: (
      <LandSizeFilter
        landSizeFrom={filter.landSizeFrom}
        landSizeTo={filter.landSizeTo}
        onSelectMinMaxLandSizes={(landSizeFrom, landSizeTo) => set({ landSizeFrom, landSizeTo })}
      />
    ),
    [filterTypes.features]: (
      <MultiSelectorCheckbox
        fieldName={filterTypes.features}
        data={FilterFeatures}
        selectedValue={filter.features}
        onPress={change}
      />
    ),
  }

  return (
    <View style={styles.panel}>
      <FilterTabs
        fieldName={filterTypes.saleMethod}
        tabs={tabs}
        selectedTab={filter.saleMethod}
        tabStyle={{ minWidth: `${Math.floor(100 / tabs.length)}%` }}
        onPress={change}
      />
      <ScrollView contentContainerStyle={[styles.sections, { paddingBottom: footerHeight + 24 }]}>
        <View style={styles.boxes}>
          {getMultiSearchEnabled(selectedProperties) && (
            <Checkbox
              label={AppStrings.moreText}
              isChecked={filter.includeSurrounding}
              onChange={(isIncluded) => change('includeSurrounding', isIncluded)}
            />
          )}
          <Checkbox
            label={AppStrings.moreText2}
            isChecked={filter.excludeUnderContract}
            onChange={(isExcluded) => change('excludeUnderContract', isExcluded)}
          />
        </View>
        {filtersToRender
          .filter(({ filterFieldName }) => isSectionVisible(filterFieldName, filter))
          .map((section) => (
            <View key={section.filterFieldName} style={styles.section}>
              <FilterTypeHeader icon={section.icon} heading={section.heading} />
              {separateFilters.includes(section.filterFieldName) ? (
                separateControls[section.filterFieldName]
              ) : (
                <Choices section={section} filter={filter} onChange={change} />
              )}
            </View>
          ))}
      </ScrollView>
      <FooterButtons
        isLoading={loading}
        countText={count?.listingCountDisplayString ?? ''}
        onPressShowResults={apply}
        onPressReset={() => setWorkingFilter(getResetFilter)}
        onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}
      />
    </View>
  )
}

function getTabs(isInspection: boolean, isAuction: boolean): readonly string[] {
  const { buy, rent, sold } = EListingsTabs
  if (isInspection) return [buy, rent]
  return isAuction ? [buy] : [buy, rent, sold]
}

type ChoicesProps = {
  section: FilterSection
  filter: PanelFilter
  onChange: (fieldName: keyof PanelFilter, value: string | number | boolean) => void
}

function Choices({ section, filter, onChange }: ChoicesProps) {
  const { filterFieldName, filterFieldData, isExactValue, exactFieldName } = section
  return (
    <FilterRenderer
      aria-label={section.heading}
      fieldName={filterFieldName}
      data={
        filterFieldName === filterTypes.propertyTypes
          ? getFilteredPropertyOptions(filter)
          : filterFieldData
      }
      selectedValue={filter[filterFieldName] ?? undefined}
      onPress={onChange}
      isExactValueCheckBox={isExactValue}
      addPlus={exactFieldName && !filter[exactFieldName]}
      onCheckBoxPress={(isExact) => exactFieldName && onChange(exactFieldName, isExact)}
    />
  )
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: AppColors.white },
  sections: { gap: 32, paddingHorizontal: 15, paddingTop: 20 },
  section: { gap: 16 },
  boxes: { gap: 18 },
})
