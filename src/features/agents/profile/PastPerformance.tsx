import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { formatPrice, type PerformanceFigures, type SalesData } from './performance-figures'
import { profileStyles } from './profile-styles'
import { TabRow } from './TabRow'

const tabs: { key: keyof SalesData; title: string }[] = [
  { key: 'all', title: 'All' },
  { key: 'houses', title: 'Houses' },
  { key: 'apartmentsAndUnits', title: 'Apartments & Units' },
]

const disclaimer = `Agency & agent information is based on properties advertised on ${AppStrings.tarnwick}. 'All' results include all property types. Data includes information supplied by agencies and may not include properties with undisclosed sold prices, off market or private sales.`

type Props = {
  /** Whose figures they are. */
  agencyName: string
  salesData: SalesData
}

/** The last 12 months of an agent or an agency, by type of home. */
export function PastPerformance({ agencyName, salesData }: Props) {
  const [selectedTab, setSelectedTab] = useState<keyof SalesData>('all')
  const figures = salesData[selectedTab]
  const { propertiesSold, medianSalePrice } = figures

  return (
    <View style={profileStyles.card}>
      <TextView title="Past performance" style={profileStyles.heading} role="heading" />
      {propertiesSold && medianSalePrice ? (
        <TextView
          title={`In the last 12 months ${agencyName} has sold ${propertiesSold} properties with a median sale price of ${formatPrice(medianSalePrice)} on ${AppStrings.tarnwick}.`}
          style={profileStyles.text}
        />
      ) : null}
      <TabRow tabs={tabs} selected={selectedTab} onSelect={setSelectedTab} />
      <View>
        {rowsOf(figures).map(([label, value], index) => (
          <View key={label} style={[styles.row, index > 0 && styles.ruled]}>
            <TextView title={label} containerStyle={styles.label} style={styles.labelText} />
            <TextView title={value} style={styles.value} />
          </View>
        ))}
      </View>
      <View style={styles.disclaimer}>
        <Icon iconName={iconConstants.infoCircle} size={18} color={AppColors.iconColor} />
        <TextView title={disclaimer} containerStyle={styles.label} style={styles.smallPrint} />
      </View>
    </View>
  )
}

const rowsOf = (figures: PerformanceFigures): [label: string, value: string][] => [
  ['Properties sold', `${figures.propertiesSold} sold`],
  ['Median sale price', formatPrice(figures.medianSalePrice)],
  ['Median days advertised', `${figures.medianDaysAdvertised} days`],
  ['Total sales value', formatPrice(figures.totalSalesValue)],
  ['Properties rented', String(figures.propertiesLeased)],
]

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 14 },
  ruled: { borderTopWidth: 1, borderTopColor: AppColors.grayShade1 },
  label: { flex: 1 },
  labelText: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  value: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  disclaimer: { flexDirection: 'row', gap: 8 },
  smallPrint: { fontSize: 12, lineHeight: 18, color: AppColors.iconColor },
})
