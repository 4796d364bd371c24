import { StyleSheet, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { guarded } from '#/shell/guarded'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { showUnderContract } from '#/ui/display/common-helpers'
import { isYoutubeUrl } from '#/ui/display/formats'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { ImageCarousel, MediaLabel } from '#/ui/pictures/ImageCarousel'
import { useScrollToSection } from '#/ui/scrolling/scroll-anchors'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import { TextView } from '#/ui/text/TextView'
import { EListingStatus, ESaleMethod } from '#/urls'
import { useListingDetails } from '../use-listing-details'
import { getStatementAddress } from './statement-address'

type Props = { propertyDetail: ListingDetailRecord; scrollToPosition: ScrollToPosition }

/** Pictures, address, rooms and price. */
export function ListingHeader({ propertyDetail: listing, scrollToPosition }: Props) {
  const scrollToSection = useScrollToSection(scrollToPosition)
  const details = useListingDetails({ propertyDetail: listing })
  const { floorPlans, videoURL, virtualTourURL, status, saleMethod } = listing

  const isForSale =
    status !== EListingStatus.sold &&
    (saleMethod === ESaleMethod.sale || saleMethod === ESaleMethod.auction)

  const onPressPriceGuide = () =>
    requestAnimationFrame(() =>
      guarded('/ListingHeader/onPressPriceGuide', () =>
        scrollToSection('calculateLayoutForPriceGuide'),
      ),
    )

  return (
    <View style={styles.header}>
      <ImageCarousel
        images={details.memoizedImages}
        recentlyAddedDate={listing.updatedText}
        isUnderOffer={showUnderContract(listing)}
        navigateToGallery={details.navigateToGallery}
        onHandleMatomo={details.onHandleMatomo}
        rightChild={
          <>
            {floorPlans?.length ? (
              <MediaLabel text={AppStrings.floorplan} onPress={details.onPressFloorPlan} />
            ) : null}
            {videoURL && !isYoutubeUrl(videoURL) ? (
              <MediaLabel text={AppStrings.video} onPress={details.onPressVideo} />
            ) : null}
            {virtualTourURL ? (
              <MediaLabel text={AppStrings.tour} onPress={details.onPressVirtualTour} />
            ) : null}
          </>
        }
      />
      <View style={styles.texts}>
        {details.address ? (
          <TextView title={details.address} style={styles.address} role="heading" />
        ) : null}
        <AccommodationCard
          iconSize={24}
          bedIcon={iconConstants.bedLarge}
          bathIcon={iconConstants.bathLarge}
          carIcon={iconConstants.carLarge}
          landIcon={iconConstants.sqmtLarge}
          containerStyle={styles.rooms}
          data={{
            bedCount: listing.bedrooms,
            bathCount: listing.bathrooms,
            carCount: listing.carparks,
            landSize: listing.landSize,
            landSizeSystem: listing.landSizeSystem ?? '',
          }}
        />
        <TextView title={details.priceText} style={styles.price} />
        {status === EListingStatus.sold && listing.orbelUrl ? (
          <Link text={AppStrings.propertyHistory} onPress={details.onPressOrbelRedirection} />
        ) : null}
        {isForSale && getStatementAddress(listing) ? (
          <Link text={AppStrings.Priceguide} onPress={onPressPriceGuide} />
        ) : null}
      </View>
    </View>
  )
}

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable style={styles.link} onPress={onPress}>
    <TextView title={text} style={styles.linkText} numberOfLines={1} />
  </Touchable>
)

const styles = StyleSheet.create({
  header: { backgroundColor: AppColors.white },
  texts: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 16 },
  address: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 28, lineHeight: 32 },
  rooms: { marginVertical: 16 },
  price: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 24 },
  link: { alignSelf: 'flex-start', marginTop: 12 },
  linkText: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    lineHeight: 20,
    color: AppColors.primary,
  },
})
