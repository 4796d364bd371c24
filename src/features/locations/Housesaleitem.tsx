import { StyleSheet, View } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { handleToast } from '#/shell/toasts'
import { AppColors, getColors } from '#/theme/colors'
import { propertyDetailCardWidth } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { ImageView } from '#/ui/pictures/ImageView'
import { TextView } from '#/ui/text/TextView'
import { UrlService } from '#/urls'
import type { RecentListingRecord } from './place-records'
import { getListingPicture, getListingPrice } from './recent-listing'

/** One of the homes that a place lists, as a card. */
export const Housesaleitem = ({ home }: { home: RecentListingRecord }) => {
  const { address, bed, bath, car, status, saleMethod } = home
  return (
    <Touchable style={styles.card} activeOpacity={0.8} onPress={() => openListing(home)}>
      <ImageView
        imageSource={{ uri: getListingPicture(home) }}
        size="custom"
        style={styles.picture}
      />
      <View style={styles.texts}>
        <View style={styles.priceRow}>
          <TextView
            title={getListingPrice(home)}
            containerStyle={styles.shrinking}
            style={styles.price}
            numberOfLines={1}
          />
          {status && saleMethod && <SaleBadge status={status} saleMethod={saleMethod} />}
        </View>
        <TextView title={address} style={styles.address} numberOfLines={2} />
        <AccommodationCard
          data={{ bedCount: bed, bathCount: bath, carCount: car }}
          bedIcon={iconConstants.bedLarge}
          bathIcon={iconConstants.bathLarge}
          carIcon={iconConstants.carLarge}
        />
      </View>
    </Touchable>
  )
}

const SaleBadge = ({ status, saleMethod }: { status: string; saleMethod: string }) => {
  const { text, color } = getColors(saleMethod, status)
  return (
    <TextView
      title={text}
      style={[
        styles.badge,
        {
          color: color.textColor,
          borderColor: color.borderColor,
          backgroundColor: color.bgColor,
        },
      ]}
    />
  )
}

function openListing({ listingUrl }: RecentListingRecord) {
  const url = listingUrl ?? ''
  const { listingId } = UrlService.ListingDetail.getDataFromListingDetailUrl(url) ?? {}
  if (listingId) return NavigationService.navigate(RouteNames.listingDetails, { listingId })

  const child = UrlService.ProjectDetail.getDataFromProjectChildDetailUrl(url)
  const projectData = child ?? UrlService.ProjectDetail.getDataFromProjectDetailUrl(url)
  if (!projectData) return handleToast(AppStrings.somethingWrong, false)
  NavigationService.push(RouteNames.projectProfileDetails, { isChild: Boolean(child), projectData })
}

const styles = StyleSheet.create({
  card: {
    width: propertyDetailCardWidth,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
    overflow: 'hidden',
  },
  picture: { width: propertyDetailCardWidth, height: 172, borderRadius: 0 },
  texts: { gap: 6, paddingVertical: 16, paddingHorizontal: 12 },
  priceRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  shrinking: { flexShrink: 1 },
  price: {
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 16,
    lineHeight: 24,
    color: AppColors.darkColor,
  },
  badge: {
    paddingHorizontal: 8,
    paddingVertical: 1,
    borderWidth: 1,
    borderRadius: 6,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 12,
    lineHeight: 16,
  },
  address: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
})
