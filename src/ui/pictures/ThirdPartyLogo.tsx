import type { ImageStyle } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Touchable } from '../controls/Touchable'
import { Image } from './Image'

type Props = {
  imageSource?: { uri?: string }
  containerStyle?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
  /** Whether the logo ends a line; it begins one otherwise. */
  isAtEnd?: boolean
  /** Makes the logo a link. */
  onPress?: () => void
  /** Whose logo it is; without it screen readers pass over a logo that is no link. */
  'aria-label'?: string
}

/** The logo of the partner whose data is shown above it. */
export function ThirdPartyLogo({
  imageSource,
  containerStyle,
  imageStyle,
  isAtEnd = false,
  onPress,
  'aria-label': label,
}: Props) {
  const logo = imageSource?.uri ? (
    <Image
      source={imageSource}
      contentFit="contain"
      contentPosition={isAtEnd ? 'right' : 'left'}
      style={[styles.logo, imageStyle]}
      alt={onPress ? undefined : label}
    />
  ) : null

  if (!onPress) return <View style={[styles.container, containerStyle]}>{logo}</View>
  return (
    <Touchable
      style={[styles.container, containerStyle]}
      onPress={onPress}
      accessibilityRole="link"
      aria-label={label ?? 'Data partner'}
    >
      {logo}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'flex-start',
    marginVertical: 16,
  },
  logo: { width: 80, height: 24 },
})
