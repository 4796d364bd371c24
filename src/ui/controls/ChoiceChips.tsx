import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { KorText } from '../text/KorText'
import { Touchable } from './Touchable'

type Props = {
  items: readonly { code: string; label: string }[]
  /** The codes of the chosen ones. */
  chosen: readonly string[]
  allowMultiple: boolean
  isDisabled?: boolean
  /** Told what was pressed, chosen or not. */
  onPress: (code: string) => void
  isCentred?: boolean
}

/** Answers to choose from, in as many rows as they need. */
export const ChoiceChips = ({
  items,
  chosen,
  allowMultiple,
  isDisabled = false,
  onPress,
  isCentred = false,
}: Props) => (
  <View
    style={[styles.chips, isCentred && styles.centred, isDisabled && styles.disabled]}
    role={allowMultiple ? 'group' : 'radiogroup'}
  >
    {items.map(({ code, label }) => {
      const isChosen = chosen.includes(code)
      return (
        <Touchable
          key={code}
          accessibilityRole={allowMultiple ? 'checkbox' : 'radio'}
          aria-checked={isChosen}
          disabled={isDisabled}
          style={[styles.chip, isChosen && styles.chosenChip]}
          onPress={() => onPress(code)}
        >
          <KorText text={label} style={[styles.text, isChosen && styles.chosenText]} />
        </Touchable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  centred: { justifyContent: 'center' },
  disabled: { opacity: 0.7 },
  chip: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 100,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  chosenChip: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.blackShade1 },
  chosenText: { color: AppColors.white },
})
