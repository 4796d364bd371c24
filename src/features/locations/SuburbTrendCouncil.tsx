import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { mapEventDimensions } from '#/analytics/events'
import { trackMatomoEvent } from '#/analytics/tracker'
import { ESuburbTrendPropertyType, ESuburbTrendSaleMethod } from '#/core'
import type { Maybe } from '#/core/records/api-record'
import { TrendLineChart } from '#/features/property-sections/TrendLineChart'
import {
  ELowerCasePropertyTypes,
  SALE_METHOD_OPTIONS,
} from '#/features/property-sections/trend-options'
import { capitalizeEachWord } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { AccessibleSelect } from '#/ui/controls/AccessibleSelect'
import { formatAUDPrice } from '#/ui/display/formats'
import { InfoTooltip } from '#/ui/overlays/InfoTooltip'
import { TextView } from '#/ui/text/TextView'
import { getMedianPoints } from './median-points'
import type { CouncilTrendRecord } from './place-records'
import { sectionStyles } from './section-styles'

type Props = {
  trend: Maybe<CouncilTrendRecord>
  councilName: string
  propertyType: ESuburbTrendPropertyType
  /** How the page reports the choice between buying and renting. */
  matomoDetails: {
    category: string
    action: string
    customUrl: string
    state: string
    lgaName: string
  }
}

/** How the prices of a council's homes went. */
export function SuburbTrendCouncil({ trend, councilName, propertyType, matomoDetails }: Props) {
  const [saleMethod, setSaleMethod] = useState<string>(ESuburbTrendSaleMethod.BUY)
  const isSale = saleMethod === ESuburbTrendSaleMethod.BUY
  const latest = Number(isSale ? trend?.LatestMedianPrice : trend?.LatestMedianLease)
  const points = getMedianPoints(isSale ? trend?.MedianSalePrice : trend?.MedianRentalPrice)

  const choose = (method: string) => {
    setSaleMethod(method)
    const { category, action, customUrl, state, lgaName } = matomoDetails
    trackMatomoEvent({
      customEventCategory: category,
      customEventAction: action,
      customUrl,
      customInformation: mapEventDimensions({
        listingType: method.toUpperCase(),
        state: state.toUpperCase(),
        lgaName: capitalizeEachWord(lgaName),
      }),
    })
  }

  return (
    <View style={[sectionStyles.card, styles.card]}>
      <View style={styles.header}>
        <TextView
          title={`${propertyType} trends`}
          containerStyle={styles.titleBox}
          style={styles.title}
          role="heading"
        />
        <AccessibleSelect
          aria-label="Buy or rent"
          dropDownList={SALE_METHOD_OPTIONS}
          selectedValue={saleMethod}
          maxWidth={45}
          fontSize={14}
          onValueChange={choose}
        />
      </View>
      {points.length === 0 ? (
        <TextView title={getNoDataText(propertyType, councilName)} style={styles.noData} />
      ) : (
        <>
          <TrendLineChart
            key={points.length}
            data={points}
            chartContainerStyle={styles.chart}
            pointerLabelComponent={([point]) =>
              point && (
                <View style={styles.bubble}>
                  <TextView title={point.label} style={styles.bubbleText} />
                  <TextView title={formatAUDPrice(point.value)} style={styles.bubblePrice} />
                  <TextView
                    title={isSale ? 'Median sale price' : 'Median rental price'}
                    style={styles.bubbleText}
                  />
                </View>
              )
            }
          />
          <TextView title={latest ? formatAUDPrice(latest) : '-'} style={styles.price} />
          <View style={styles.caption}>
            <TextView
              title={isSale ? AppStrings.medianSalePriceText : AppStrings.medianRentPriceText}
              style={styles.captionText}
            />
            <InfoTooltip
              text={
                isSale ? AppStrings.medianSalePriceTooltip : AppStrings.medianRentalPriceTooltip
              }
              size={18}
            />
          </View>
        </>
      )}
    </View>
  )
}

function getNoDataText(propertyType: ESuburbTrendPropertyType, councilName: string): string {
  const homes =
    propertyType === ESuburbTrendPropertyType.HOUSE
      ? `${ELowerCasePropertyTypes.house}s`
      : ELowerCasePropertyTypes.apartmentAndUnit
  return `${AppStrings.weDontHaveQuiteEnoughDataYet}\n${AppStrings.fewerThan5SalesYear} ${homes} in ${councilName}, ${AppStrings.marketDataRequiresAtLeast10Sales}`
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginBottom: 16, borderWidth: 1, borderColor: AppColors.secondry },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  titleBox: { flex: 1 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 18, lineHeight: 24 },
  noData: { marginVertical: 60, fontSize: 16, lineHeight: 22, textAlign: 'center' },
  chart: { marginTop: 20, marginHorizontal: -8 },
  bubble: {
    gap: 4,
    padding: 10,
    borderRadius: 8,
    backgroundColor: AppColors.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
  },
  bubbleText: { fontSize: 12, lineHeight: 16 },
  bubblePrice: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 16, lineHeight: 20 },
  price: {
    marginTop: 12,
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 24,
    lineHeight: 32,
    textAlign: 'center',
  },
  caption: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  captionText: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
})
