import type { ImageStyle } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { removeHashFromString } from '../display/common-helpers'
import { ImageView } from './ImageView'

type Props = {
  /** The address of the logo. */
  logo: string | undefined
  color: Maybe<string>
  name: string | undefined
  /** Makes the logo pressable. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  logoStyle: StyleProp<ImageStyle>
}

/** An agency's logo on its colour. Unlike `AgencyStrip` it has a stand-in for a logo that fails. */
export const AgencyBanner = ({ logo, color, name, onPress, style, logoStyle }: Props) => (
  <View style={[styles.banner, style, { backgroundColor: removeHashFromString(color) }]}>
    <ImageView
      imageSource={{ uri: logo }}
      size="custom"
      style={logoStyle}
      resizeMode="contain"
      onPress={onPress}
      aria-label={name}
    />
  </View>
)

const styles = StyleSheet.create({ banner: { height: 50, justifyContent: 'center' } })
