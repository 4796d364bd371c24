import { StyleSheet, View } from 'react-native'
import { agencyBannerHeight, agencyImageHeight, agencyImageWidth } from '#/theme/device-constants'
import { removeHashFromString } from '#/ui/display/common-helpers'
import { Image } from '#/ui/pictures/Image'

type Props = {
  /** The address of the logo. */
  logo: string
  /** A hex colour; without it the strip is as what lies behind it. */
  color: string
  name: string
}

/** Names the agency that an appraisal may come from. */
export const AgencyStrip = ({ logo, color, name }: Props) => (
  <View style={[styles.strip, { backgroundColor: removeHashFromString(color) }]}>
    <Image
      source={{ uri: logo }}
      contentFit="contain"
      contentPosition="left"
      style={styles.logo}
      alt={name}
    />
  </View>
)

const styles = StyleSheet.create({
  strip: { height: agencyBannerHeight, justifyContent: 'center', paddingHorizontal: 16 },
  logo: { width: agencyImageWidth, height: agencyImageHeight },
})
