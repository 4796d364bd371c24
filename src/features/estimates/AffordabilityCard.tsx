import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

/** Leads to the calculator further down the page. */
export const AffordabilityCard = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.card}>
    <View style={styles.badge}>
      <Icon iconName={iconConstants.calculatorIconWhite} size={22} color={AppColors.white} />
    </View>
    <View style={styles.texts}>
      <TextView title={AppStrings.canYouAffordThisProperty} style={styles.title} role="heading" />
      <Button
        buttonTitle={AppStrings.calculateRepayment}
        buttonTitleStyle={styles.linkTitle}
        containerStyle={styles.link}
        onPress={onPress}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 24,
    backgroundColor: AppColors.white,
  },
  badge: { padding: 12, borderRadius: 24, backgroundColor: AppColors.primary },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  link: { padding: 0, borderWidth: 0, backgroundColor: AppColors.transparent },
  linkTitle: { fontSize: 16, lineHeight: 22, color: AppColors.primary },
})
