import { StyleSheet, View } from 'react-native'
import { useBorrowingPowerUtils } from '#/features/web/use-borrowing-power-utils'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'

/** For somebody whom no lender has told yet how much they can borrow. */
export function BorrowingPower() {
  const { navigateToBorrowingPowerCalculator } = useBorrowingPowerUtils()
  return (
    <View style={styles.block}>
      <KorText text={AppStrings.borrowingAmountTitle} style={styles.title} />
      <Touchable style={styles.link} onPress={navigateToBorrowingPowerCalculator}>
        <KorText text={AppStrings.calculateBorrowingPower} style={styles.linkText} />
        <Icon iconName={iconConstants.chevronright} size={18} color={AppColors.readMoreColor} />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 4 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 15,
    lineHeight: 20,
    color: AppColors.blackColor,
  },
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 2 },
  linkText: { fontSize: 15, lineHeight: 22, color: AppColors.readMoreColor },
})
