import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { Touchable } from '../controls/Touchable'
import { TextView } from './TextView'

type Props = {
  text?: string | null
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  numberOfLines?: number
  onPress?: () => void
  /** Unless this is false, a press goes through to what lies around the label. */
  disabled?: boolean
}

/** A small rounded chip, as wide as its text. */
export function Label({
  text,
  containerStyle,
  textStyle,
  numberOfLines,
  onPress,
  disabled = true,
}: Props) {
  const style = [styles.chip, containerStyle]
  const title = (
    <TextView title={text} style={[styles.text, textStyle]} numberOfLines={numberOfLines} />
  )
  if (disabled) return <View style={style}>{title}</View>
  return (
    <Touchable style={style} onPress={onPress}>
      {title}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    justifyContent: 'center',
    maxWidth: '100%',
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 6,
    backgroundColor: AppColors.whiteShade1,
  },
  text: { fontSize: 12, lineHeight: 16, color: AppColors.blackShade1 },
})
