import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

type Props = { style: StyleProp<ViewStyle>; onPress?: () => void }

/** What lies around an open window or sheet: a press there closes it. */
export const CloseArea = ({ style, onPress }: Props) => (
  <Pressable
    style={style}
    onPress={onPress}
    // VoiceOver would tap its middle, where the window or sheet may lie above it.
    onAccessibilityTap={onPress}
    role="button"
    aria-label="Close"
  />
)
