import { StyleSheet, View } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import { propertyDetailCardImageHeight } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { Touchable } from '#/ui/controls/Touchable'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { ImageView } from '#/ui/pictures/ImageView'
import { TextView } from '#/ui/text/TextView'

type Props = {
  picture?: Maybe<string>
  priceText?: Maybe<string>
  address?: string
  bedCount?: number
  bathCount?: number
  carCount?: number
  enquiredAt?: string
  onPress: () => void
}

/** A home that the user has written about. */
export const EnquiryOfferPropertyCard = ({
  picture,
  priceText,
  address,
  bedCount,
  bathCount,
  carCount,
  enquiredAt,
  onPress,
}: Props) => (
  <Touchable style={styles.card} activeOpacity={0.8} onPress={onPress}>
    <ImageView imageSource={{ uri: picture ?? '' }} size="custom" style={styles.picture} />
    <View style={styles.texts}>
      {priceText ? <TextView title={priceText} style={styles.price} numberOfLines={2} /> : null}
      <TextView title={address} style={styles.address} numberOfLines={2} />
      <AccommodationCard data={{ bedCount, bathCount, carCount }} />
      {enquiredAt ? <TextView title={enquiredAt} style={styles.date} /> : null}
    </View>
  </Touchable>
)

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: propertyDetailCardImageHeight, borderRadius: 0 },
  texts: { gap: 8, padding: 12 },
  price: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 18, lineHeight: 24 },
  address: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  date: { fontSize: 12, lineHeight: 16, color: AppColors.subTitleGray },
})
