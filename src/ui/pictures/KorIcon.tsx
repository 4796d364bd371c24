import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '../controls/Touchable'
import { IconDrawing } from './IconDrawing'
import { iconLabels } from './icon-labels'
import type { IconLook } from './svg-icon'

type Props = IconLook & {
  containerStyle?: StyleProp<ViewStyle>
  /** Makes the icon pressable. */
  onPress?: () => void
  'aria-label'?: string
}

/** A small icon, 14 points unless told otherwise, whose container is there without a name too. */
export function KorIcon({ containerStyle, onPress, 'aria-label': label, ...look }: Props) {
  const drawing = <IconDrawing {...look} />
  if (!onPress) return <View style={containerStyle}>{drawing}</View>
  return (
    <Touchable
      style={containerStyle}
      onPress={onPress}
      aria-label={label ?? iconLabels[look.iconName ?? '']}
    >
      {drawing}
    </Touchable>
  )
}
