import type { Insets, StyleProp, ViewStyle } from 'react-native'
import { View } from 'react-native'
import { Touchable } from '../controls/Touchable'
import { IconDrawing } from './IconDrawing'
import { iconLabels } from './icon-labels'
import type { IconLook } from './svg-icon'

export type IconProps = IconLook & {
  containerStyle?: StyleProp<ViewStyle>
  onPress?: () => void
  /** Unless this is false, a press goes through to what lies around the icon. */
  isDisabled?: boolean
  hitSlop?: Insets
  activeOpacity?: number
  /** What a screen reader calls the icon, where its usual name does not fit. */
  'aria-label'?: string
}

export function Icon({
  containerStyle,
  onPress,
  isDisabled = true,
  hitSlop,
  activeOpacity = 0.6,
  'aria-label': label,
  size = 20,
  ...look
}: IconProps) {
  if (!look.iconName) return null
  const drawing = <IconDrawing {...look} size={size} />

  if (isDisabled) {
    return (
      <View style={containerStyle} role={label ? 'img' : undefined} aria-label={label}>
        {drawing}
      </View>
    )
  }
  return (
    <Touchable
      style={containerStyle}
      hitSlop={hitSlop}
      activeOpacity={activeOpacity}
      onPress={onPress}
      aria-label={label ?? iconLabels[look.iconName]}
    >
      {drawing}
    </Touchable>
  )
}
