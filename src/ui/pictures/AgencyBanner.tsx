import type { ImageStyle } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { Touchable } from '../controls/Touchable'
import { removeHashFromString } from '../display/common-helpers'
import { decodeHtmlEntities } from '../text/html-entities'
import { ImageView } from './ImageView'

type Props = {
  /** The address of the logo. */
  logo: string | undefined
  color: Maybe<string>
  name: string | undefined
  /** Makes the banner pressable. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  logoStyle: StyleProp<ImageStyle>
}

/** An agency's logo on its colour. Unlike `AgencyStrip` it has a stand-in for a logo that fails. */
export function AgencyBanner({ logo, color, name, onPress, style, logoStyle }: Props) {
  const banner = [styles.banner, style, { backgroundColor: removeHashFromString(color) }]
  const picture = (
    <ImageView
      imageSource={{ uri: logo }}
      size="custom"
      style={logoStyle}
      resizeMode="contain"
      aria-label={onPress ? undefined : name}
    />
  )
  return onPress ? (
    <Touchable
      style={banner}
      activeOpacity={0.8}
      onPress={onPress}
      aria-label={name && decodeHtmlEntities(name)}
    >
      {picture}
    </Touchable>
  ) : (
    <View style={banner}>{picture}</View>
  )
}

const styles = StyleSheet.create({ banner: { height: 50, justifyContent: 'center' } })
