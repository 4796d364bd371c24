import { StyleSheet, View } from 'react-native'
import type { useSuburbTrend } from '#/core'
import { allBedrooms, type TrendFilterType } from '#/core/suburb-trends/trend-filter'
import { AppColors } from '#/theme/colors'
import { WIDTH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { TextView } from '#/ui/text/TextView'
import {
  ESelectionTypes,
  PROPERTY_TYPE_OPTIONS,
  SALE_METHOD_OPTIONS,
  TREND_PERIOD_OPTIONS,
} from './trend-options'

export type Trend = ReturnType<typeof useSuburbTrend>

type Props = {
  trend: Trend
  title: string
  hasPropertyType: boolean
  width: number
  onChange: (type: TrendFilterType, value: string) => void
}

/** Here a column that gives way to the other has no room for its words. */
const isNarrow = WIDTH < 375
const halfWidth = 47.5

/** What kind of home, and which period, the trends are about. */
export function TrendFilters({ trend, title, hasPropertyType, width, onChange }: Props) {
  const { trendFilterState: filter, suburbTrends } = trend
  const selects = [
    ...(hasPropertyType
      ? [
          {
            type: ESelectionTypes.PROPERTY_TYPE,
            name: 'Property type',
            options: PROPERTY_TYPE_OPTIONS,
          },
        ]
      : []),
    { type: ESelectionTypes.SALE_METHOD, name: 'Buy or rent', options: SALE_METHOD_OPTIONS },
    {
      type: ESelectionTypes.BEDROOMS,
      name: 'Bedrooms',
      options: trend.getDynamicBedroomOptions(suburbTrends),
    },
    { type: ESelectionTypes.TREND_PERIOD, name: 'Period', options: TREND_PERIOD_OPTIONS },
  ]

  const choose = (type: TrendFilterType, value: string) => {
    if (value === filter[type]) return
    trend.onTrendFilterChange(type, value)
    onChange(type, value)
  }

  return (
    <View style={[styles.filters, !title && styles.spread]}>
      {title !== '' && <TextView title={title} style={styles.filtersTitle} role="heading" />}
      {selects.map(({ type, name, options }, index) => {
        const isOfAnySize = filter[type] === allBedrooms
        // In two columns the left one holds the longest option.
        const extra = index % 2 === 0 ? 6 : -6
        return (
          <AccessibleSelect
            key={type}
            aria-label={name}
            dropDownList={options}
            selectedValue={isOfAnySize ? undefined : filter[type]}
            placeholder={isOfAnySize ? allBedrooms : undefined}
            placeholderTextColor={isOfAnySize ? AppColors.darkColor : undefined}
            maxWidth={isNarrow ? halfWidth : hasPropertyType ? width + extra : width}
            fieldStyle={isNarrow && styles.tightField}
            fontSize={13}
            fontFamily={FONT_FAMILY.SANS_MEDIUM}
            maxFontSizeMultiplier={1.2}
            onValueChange={(value) => choose(type, value)}
          />
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  filters: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
  },
  tightField: { gap: 2, paddingLeft: 10, paddingRight: 4 },
  spread: { justifyContent: 'space-between' },
  filtersTitle: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 18, lineHeight: 24 },
})
