/*
 * Draws one sale as a card: picture, address, agent, type and bedrooms, and below them the price,
 * the way it ended and the day. The listing number worked out at the top decides whether the card
 * can be pressed, how the address is coloured and what a press opens.
 */
import { StyleSheet, View } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Image } from '#/ui/pictures/Image'
import { ImageView } from '#/ui/pictures/ImageView'
import { DividerView } from '#/ui/sections/DividerView'
import { TextView } from '#/ui/text/TextView'
import { ESaleMethod } from '#/urls'
import type { AuctionLocationRecord } from './auction-records'
import { getSaleAddress, type ShownSale } from './auction-texts'

type Props = { sale: ShownSale; suburb: Maybe<AuctionLocationRecord> }

/** A home that was up for auction, and how that ended. */
export function AuctionSale({ sale, suburb }: Props) {
  const { agent, propertyType, bedrooms, propertyImageUrl } = sale
  // Zero means that there is no listing to open. With a listing address, the record number "123"
  // becomes 123; a missing or non-numeric one becomes NaN, which also counts as false below and is
  // not above 0. Either way the card is disabled and its address keeps the plain colour.
  const listingId = sale.listingDetailUrl ? Number(sale.korRecordID2) : 0
  // Without a picture path no address is built, and the image view gets an empty one.
  const picture = propertyImageUrl && getPictureAddress(propertyImageUrl)
  return (
    <Touchable
      style={styles.card}
      activeOpacity={0.8}
      disabled={!listingId}
      onPress={() => openListing(listingId)}
    >
      <View style={styles.home}>
        <ImageView imageSource={{ uri: picture || '' }} size="custom" style={styles.picture} />
        <View style={styles.texts}>
          <TextView
            title={getSaleAddress(sale, suburb)}
            style={[styles.address, listingId > 0 && styles.link]}
            numberOfLines={2}
          />
          <TextView title={agent} style={styles.detail} numberOfLines={1} />
          <View style={styles.details}>
            <TextView title={propertyType} style={styles.detail} />
            {propertyType && <DividerView orientation="vertical" containerStyle={styles.divider} />}
            <TextView title={`${bedrooms || 0} ${AppStrings.beds}`} style={styles.detail} />
          </View>
        </View>
      </View>
      <AuctionStatus sale={sale} />
    </Touchable>
  )
}

/**
 * The price arrives as a base64 PNG and not as text, so it is drawn as an image and cannot be read
 * or formatted here. Without it the row starts with the way the sale ended, whose `flex: 1` pushes
 * the day to the far end.
 */
const AuctionStatus = ({ sale }: { sale: ShownSale }) => (
  <View style={styles.status}>
    {sale.soldPrice ? (
      <Image
        source={{ uri: `data:image/png;base64,${sale.soldPrice}` }}
        contentFit="contain"
        contentPosition="left"
        style={styles.price}
      />
    ) : null}
    <TextView title={sale.methodText} containerStyle={styles.method} style={styles.methodText} />
    <TextView title={sale.day} style={styles.detail} />
  </View>
)

/**
 * The parts are joined with nothing between them, so every slash has to come from the parts
 * themselves.
 */
const getPictureAddress = (path: string) =>
  `${apiConstants.imageBasePath}${AppStrings.listingURL}${AppStrings.imageWidth2}${path}`

/**
 * The sold method is passed for every card, whatever its own method text says.
 */
const openListing = (listingId: number) =>
  NavigationService.navigate(RouteNames.listingDetails, { listingId, saleMethod: ESaleMethod.sold })

/**
 * The price image has a fixed box of 60 by 18, into which it is fitted whole and to the left.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginVertical: 10,
    padding: 16,
    borderRadius: 16,
    backgroundColor: AppColors.white,
  },
  home: { flexDirection: 'row', gap: 12 },
  picture: { width: 80, height: 80, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  address: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    lineHeight: 20,
    color: AppColors.darkColor,
  },
  link: { color: AppColors.blueGreenColor },
  details: { flexDirection: 'row', flexWrap: 'wrap' },
  detail: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  divider: { marginVertical: 3, marginHorizontal: 8 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  price: { width: 60, height: 18 },
  method: { flex: 1 },
  methodText: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 14, lineHeight: 20 },
})
