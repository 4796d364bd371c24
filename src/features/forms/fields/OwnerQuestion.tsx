import { StyleSheet, View } from 'react-native'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { RadioGroup } from '#/ui/controls/RadioGroup'
import { KorText } from '#/ui/text/KorText'

export type OwnerAnswer = 'true' | 'false'

type Props = { answer: OwnerAnswer; onAnswer: (answer: OwnerAnswer) => void }

const answers = [
  { label: AppStrings.yes, value: 'true' },
  { label: AppStrings.no, value: 'false' },
] as const

/** Asks whether the sender owns the home that is to be appraised. */
export const OwnerQuestion = ({ answer, onAnswer }: Props) => (
  <View style={styles.question}>
    <KorText text={AppStrings.ownerOfThisProperty} astrick style={styles.label} />
    <RadioGroup
      title={AppStrings.ownerOfThisProperty}
      options={answers}
      chosen={answer}
      onChoose={onAnswer}
      style={styles.answers}
    />
  </View>
)

const styles = StyleSheet.create({
  question: { gap: 8 },
  label: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 14, lineHeight: 20 },
  answers: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 32 },
})
