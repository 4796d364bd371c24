import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { SubmitButton } from '#/ui/controls/SubmitButton'
import { KorText } from '#/ui/text/KorText'

type Props = { title?: string; text: string; onPress: () => void }

/** Offers a broker's help with the figures of a calculator. */
export const ExpertAdvice = ({ title, text, onPress }: Props) => (
  <View style={styles.box}>
    {title ? <KorText text={title} style={styles.title} role="heading" /> : null}
    <KorText text={text} style={styles.text} />
    <SubmitButton title={AppStrings.getFreeExpertAdvice} onPress={onPress} />
  </View>
)

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16, borderRadius: 12, backgroundColor: AppColors.whiteShade1 },
  title: {
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
  text: { fontSize: 14, lineHeight: 20 },
})
