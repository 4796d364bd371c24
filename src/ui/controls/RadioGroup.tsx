import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { KorText } from '../text/KorText'
import { Touchable } from './Touchable'

type Props<Value extends string> = {
  /** What a screen reader calls the group. */
  title: string
  options: readonly { label: string; value: Value }[]
  chosen: Value | undefined
  onChoose: (value: Value) => void
  style?: StyleProp<ViewStyle>
}

/** Options of which one can be chosen. */
export const RadioGroup = <Value extends string>({
  title,
  options,
  chosen,
  onChoose,
  style,
}: Props<Value>) => (
  <View role="radiogroup" aria-label={title} style={style}>
    {options.map(({ label, value }) => (
      <Touchable
        key={value}
        style={styles.option}
        accessibilityRole="radio"
        aria-checked={value === chosen}
        aria-label={label}
        onPress={() => onChoose(value)}
      >
        <View style={[styles.ring, value === chosen && styles.chosenRing]}>
          {value === chosen && <View style={styles.dot} />}
        </View>
        <KorText text={label} containerStyle={styles.label} style={styles.text} />
      </Touchable>
    ))}
  </View>
)

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 40 },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: AppColors.grayShade3,
  },
  chosenRing: { borderColor: AppColors.primary },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: AppColors.primary },
  label: { flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 20 },
})
