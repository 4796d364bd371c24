import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import {
  agencyBannerHeight,
  agencyImageHeight,
  agencyImageWidth,
  propertyDetailCardImageHeight,
  propertyDetailCardWidth,
} from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '../controls/Touchable'
import { removeHashFromString } from '../display/common-helpers'
import { Image } from '../pictures/Image'
import { ImageView } from '../pictures/ImageView'
import { Label } from '../text/Label'
import { TextView } from '../text/TextView'
import { AccommodationCard, type AccommodationData } from './AccommodationCard'

type Props = {
  onPress?: () => void
  propertyImage?: string
  agencyLogo?: string
  /** With or without a "#" in front. */
  agencyBrandColor?: string | null
  /** Null stands for a price that only the agent tells. */
  priceText?: string | null
  address?: string
  numberOfLinesForAddress?: number
  addressLabelStyle?: StyleProp<TextStyle>
  accommodationData?: AccommodationData
  propertyType?: string
  /** Leaves out all that follows the address. */
  doHideBottomSection?: boolean
}

/** A home in a row of cards that are scrolled sideways. */
export function PropertyDetailCard({
  onPress,
  propertyImage = '',
  agencyLogo = '',
  agencyBrandColor,
  priceText,
  address = '',
  numberOfLinesForAddress = 2,
  addressLabelStyle,
  accommodationData,
  propertyType = '',
  doHideBottomSection = false,
}: Props) {
  return (
    <Touchable style={styles.card} onPress={onPress} activeOpacity={0.8}>
      <View style={styles.pictures}>
        <ImageView imageSource={{ uri: propertyImage }} size="custom" style={styles.picture} />
        {agencyLogo !== '' && (
          <View
            style={[styles.agency, { backgroundColor: removeHashFromString(agencyBrandColor) }]}
          >
            <Image
              source={{ uri: agencyLogo }}
              contentFit="contain"
              contentPosition="left"
              style={styles.agencyLogo}
            />
          </View>
        )}
      </View>
      <View style={styles.texts}>
        <View>
          <TextView
            title={priceText === null ? AppStrings.contactAgent : priceText}
            style={styles.price}
            numberOfLines={1}
          />
          <TextView
            title={address}
            style={[styles.address, addressLabelStyle]}
            numberOfLines={numberOfLinesForAddress}
          />
        </View>
        {!doHideBottomSection && (
          <View style={styles.bottom}>
            <AccommodationCard data={accommodationData} />
            {propertyType !== '' && <Label text={propertyType} numberOfLines={1} />}
          </View>
        )}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    width: propertyDetailCardWidth,
    borderRadius: 12,
    backgroundColor: AppColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
  },
  pictures: { borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
  picture: {
    width: propertyDetailCardWidth,
    height: propertyDetailCardImageHeight,
    borderRadius: 0,
  },
  agency: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: agencyBannerHeight,
    justifyContent: 'center',
    paddingHorizontal: 12,
  },
  agencyLogo: { width: agencyImageWidth, height: agencyImageHeight },
  texts: { flexGrow: 1, justifyContent: 'space-between', gap: 12, padding: 12 },
  price: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 24 },
  address: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  bottom: { gap: 8 },
})
