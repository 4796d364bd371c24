import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Button } from '#/ui/controls/Button'
import { KorText } from '#/ui/text/KorText'

type Props = {
  title: string
  badge?: { text: string; backgroundColor: string; color: string }
  amount?: string
  /** Stands beside the amount. */
  amountNote?: string
  text: string
  buttonTitle: string
  onPressButton: () => void
  onPressDelete: () => void
  /** It is being deleted. */
  isBusy: boolean
}

/** Something of the user's finances that the server keeps, to be renewed or deleted. */
export const SavedCard = ({
  title,
  badge,
  amount,
  amountNote,
  text,
  buttonTitle,
  onPressButton,
  onPressDelete,
  isBusy,
}: Props) => (
  <View style={styles.card}>
    <View style={styles.line}>
      <KorText text={title} containerStyle={styles.titleBox} style={styles.title} role="heading" />
      {badge && (
        <KorText
          text={badge.text}
          containerStyle={[styles.badge, { backgroundColor: badge.backgroundColor }]}
          style={[styles.badgeText, { color: badge.color }]}
        />
      )}
    </View>
    {amount && (
      <View style={styles.amountLine}>
        <KorText text={amount} style={styles.amount} />
        <KorText text={amountNote} style={styles.text} />
      </View>
    )}
    <KorText text={text} style={styles.text} />
    <View style={styles.line}>
      <Button
        buttonTitle={buttonTitle}
        buttonTitleStyle={styles.buttonTitle}
        containerStyle={styles.button}
        aria-label={`${buttonTitle}: ${title}`}
        onPress={onPressButton}
      />
      <Button
        leftIconName={iconConstants.trash02}
        containerStyle={[styles.delete, isBusy && styles.busy]}
        isDisabled={isBusy}
        aria-label={`Delete: ${title}`}
        onPress={onPressDelete}
      />
    </View>
  </View>
)

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  titleBox: { flexShrink: 1 },
  title: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
  badge: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 100 },
  badgeText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 12, lineHeight: 16 },
  amountLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8 },
  amount: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 28,
    lineHeight: 34,
    color: AppColors.blackColor,
  },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.grayShade13 },
  button: { borderColor: AppColors.primary, backgroundColor: AppColors.white },
  buttonTitle: { color: AppColors.primary },
  delete: { borderColor: AppColors.transparent, backgroundColor: AppColors.transparent },
  busy: { opacity: 0.4 },
})
