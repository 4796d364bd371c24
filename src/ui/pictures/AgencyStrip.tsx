import type { ImageStyle } from 'expo-image'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { agencyBannerHeight, agencyImageHeight, agencyImageWidth } from '#/theme/device-constants'
import { removeHashFromString } from '../display/common-helpers'
import { decodeHtmlEntities } from '../text/html-entities'
import { Image } from './Image'

type Props = {
  /** The address of the logo. */
  logo: Maybe<string>
  /** A hex colour; without it the strip is as what lies behind it. */
  color: Maybe<string>
  /** Without it screen readers pass the logo over. */
  name?: string
  style?: StyleProp<ViewStyle>
  logoStyle?: StyleProp<ImageStyle>
}

/** Marks a card or a form with an agency's colour, and its logo at the left if it has one. */
export const AgencyStrip = ({ logo, color, name, style, logoStyle }: Props) => (
  <View style={[styles.strip, style, { backgroundColor: removeHashFromString(color) }]}>
    {logo ? (
      <Image
        source={{ uri: logo }}
        contentFit="contain"
        contentPosition="left"
        style={[styles.logo, logoStyle]}
        alt={name && decodeHtmlEntities(name)}
      />
    ) : null}
  </View>
)

const styles = StyleSheet.create({
  strip: { height: agencyBannerHeight, justifyContent: 'center', paddingHorizontal: 16 },
  logo: { width: agencyImageWidth, height: agencyImageHeight },
})
