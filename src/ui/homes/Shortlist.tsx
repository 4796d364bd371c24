import type { Insets, StyleProp, ViewStyle } from 'react-native'
import { iconConstants } from '#/theme/icons'
import { aroundIcon } from '../controls/TouchArea'
import { Icon } from '../pictures/Icon'

type Props = {
  isShortlisted: boolean
  onPress?: () => void
  iconSize?: number
  viewBox?: string
  /** A friend's property cannot be taken off their list. */
  isDisabled?: boolean
  hitSlop?: Insets
  containerStyle?: StyleProp<ViewStyle>
}

/** The heart that puts a home on the shortlist, filled while it is there. */
export const Shortlist = ({
  isShortlisted,
  onPress,
  iconSize = 30,
  viewBox = '0 0 30 30',
  isDisabled = false,
  // No wider than a finger: other buttons stand beside it.
  hitSlop = { ...aroundIcon(iconSize), top: 15, bottom: 15 },
  containerStyle,
}: Props) => (
  <Icon
    iconName={isShortlisted ? iconConstants.heartIconFilled : iconConstants.heartIconNew}
    size={iconSize}
    viewBox={viewBox}
    onPress={onPress}
    isDisabled={isDisabled}
    hitSlop={hitSlop}
    containerStyle={containerStyle}
  />
)
