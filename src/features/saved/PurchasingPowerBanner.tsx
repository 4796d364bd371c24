import { StyleSheet, Text, View } from 'react-native'
import type { KnownPurchasingPower } from '#/core/calculators/usePurchasingPowerForPriceFilter'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Touchable } from '#/ui/controls/Touchable'
import { formatAUDPrice } from '#/ui/display/formats'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { purchasingPowerCalculatorMatomo } from './saved-properties-analytics'

/** What the user can pay for a home, or the way to reckon it. */
export function PurchasingPowerBanner({
  purchasingPowerData,
}: {
  purchasingPowerData?: KnownPurchasingPower
}) {
  const amount = purchasingPowerData?.maxPurchasingPower
  return (
    <Touchable style={styles.row} onPress={openCalculator}>
      <View style={styles.texts}>
        {amount ? (
          <Text style={styles.text}>
            Your max purchase power estimate is{' '}
            <Text style={styles.amount}>{formatAUDPrice(amount)}</Text>
          </Text>
        ) : (
          <>
            <TextView title={AppStrings.notSureAboutYourBudget} style={styles.heading} />
            <TextView title={AppStrings.tryOurPurchasePowerCalculator} style={styles.text} />
          </>
        )}
      </View>
      <Icon iconName={iconConstants.chevronright} size={32} color={AppColors.primary} />
    </Touchable>
  )
}

function openCalculator() {
  purchasingPowerCalculatorMatomo()
  NavigationService.navigate(RouteNames.commonWebView, {
    url: WebLinks.purchasingPowerCalculatorLink,
  })
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  texts: { flex: 1, gap: 2 },
  heading: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 22 },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 14,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
  amount: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 18, color: AppColors.primary },
})
