import { StyleSheet, View } from 'react-native'
import { EAnalyticsEventCategory } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent } from '#/analytics/tracker'
import type { LocationRecord } from '#/core/records'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Touchable } from '#/ui/controls/Touchable'
import { numberWithCommas } from '#/ui/display/formats'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'
import { EListingsTabs, type PanelFilter } from './listing-filter'

type Props = {
  /** Set if it was reckoned for the state of the first place. */
  maxPurchasePowerEstimate?: number
  finishedFilter: Pick<PanelFilter, 'saleMethod'>
  selectedProperties: readonly Pick<LocationRecord, 'displayText'>[]
  onPressPurchasingPowerCalculator?: () => void
}

/** Leads to the page that reckons what the user can pay, and shows its result once there is one. */
export function PurchasingPowerCard({
  maxPurchasePowerEstimate,
  finishedFilter,
  selectedProperties,
  onPressPurchasingPowerCalculator,
}: Props) {
  const [place] = selectedProperties
  const isAboutPlace =
    finishedFilter.saleMethod === EListingsTabs.buy && place && place.displayText !== 'Map Area'
  const estimate = isAboutPlace ? maxPurchasePowerEstimate : undefined

  const openCalculator = () => {
    NavigationService.push(RouteNames.commonWebView, {
      url: WebLinks.purchasingPowerCalculatorLink,
    })
    onPressPurchasingPowerCalculator?.()
  }

  return (
    <Touchable style={styles.card} onPress={openCalculator}>
      <View style={styles.lines}>
        {estimate ? (
          <>
            <KorText text="Your max purchase power estimate is" style={styles.secondary} />
            <KorText
              text={`$${numberWithCommas(Math.round(estimate))}`}
              style={styles.emphasised}
            />
          </>
        ) : (
          <>
            <KorText text={AppStrings.findOutWhatYouCanAfford} style={styles.emphasised} />
            <KorText text={AppStrings.tryOurPurchasePowerCalculator} style={styles.secondary} />
          </>
        )}
      </View>
      <Icon iconName={iconConstants.chevronRight} size={32} color={AppColors.primary} />
    </Touchable>
  )
}

/** Sent by the screens that the filter panel belongs to. */
export function onTrackPurchasePowerCalculatorFilterClick(pageType: string): void {
  if (!pageType) return
  trackMatomoEvent({
    customEventCategory: EAnalyticsEventCategory.Listings,
    customEventAction: AppStrings.clickPurchasePowerCalculatorFilter,
    customInformation: { dimension2: pageType },
    customUrl: customUrl.listings,
  })
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 10,
    backgroundColor: AppColors.bubbles,
  },
  lines: { flex: 1, gap: 2 },
  emphasised: {
    fontSize: 15,
    lineHeight: 20,
    fontFamily: FONT_FAMILY.SANS_BOLD,
    color: AppColors.primary,
  },
  secondary: { fontSize: 14, lineHeight: 19, color: AppColors.grayShade5 },
})
