import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'
import { NewDevParentDetailAnalyticsService, useSharedService } from '#/core'
import { useShortlist } from '#/features/search/use-shortlist'
import { apiConstants } from '#/shell/configuration'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { ConstImages, WIDTH } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { getListingFullAddress } from '#/ui/display/common-helpers'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { Shortlist } from '#/ui/homes/Shortlist'
import { Icon } from '#/ui/pictures/Icon'
import { ImageView } from '#/ui/pictures/ImageView'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { EListingEntityType } from '#/urls'
import type { DayItem } from './day-list'

type Props = {
  item?: DayItem
  /** Whether the day is one of inspections, not of auctions. */
  isInspection: boolean
  onPress: () => void
  handleAddEvent: () => void
}

/** A home that can be inspected or goes to auction on the chosen day. */
export function InspectionsItem({ item, isInspection, onPress, handleAddEvent }: Props) {
  if (!item) return <View style={styles.item} />
  const time = dateTransform(item, isInspection)
  const isProject = item.entityType === EListingEntityType.project
  return (
    <View style={styles.item}>
      {time ? <TextView title={time} style={styles.time} containerStyle={styles.timeBox} /> : null}
      <View style={styles.home}>
        {/* The buttons on the card stay apart for screen readers, which open it by its picture. */}
        <ImageView
          imageSource={{ uri: getPicture(item) }}
          size="custom"
          style={styles.picture}
          onPress={onPress}
          aria-label={getListingFullAddress(item)}
        />
        <View style={styles.facts}>
          <Touchable onPress={onPress} activeOpacity={0.8} style={styles.texts}>
            <TextView
              title={isProject ? item.title : item.priceText}
              style={styles.headline}
              numberOfLines={2}
            />
            <TextView
              title={getListingFullAddress(item)}
              style={styles.address}
              numberOfLines={2}
            />
            {isProject ? (
              <TextView title={item.priceText} style={styles.address} numberOfLines={2} />
            ) : (
              <AccommodationCard
                data={{
                  bedCount: item.bedrooms,
                  bathCount: item.bathrooms,
                  carCount: item.carparks,
                  landSize: item.landSize,
                  landSizeSystem: item.landSizeSystem ?? '',
                }}
                bedIcon={iconConstants.bedLarge}
                bathIcon={iconConstants.bathLarge}
                carIcon={iconConstants.carLarge}
                landIcon={iconConstants.sqmtLarge}
              />
            )}
          </Touchable>
          <View style={styles.lastRow}>
            <View style={styles.type}>
              {'sourcePropertyType' in item && item.sourcePropertyType ? (
                <Label text={item.sourcePropertyType} numberOfLines={1} />
              ) : null}
            </View>
            {item.appointmentOnly ? (
              <TextView title="Appointment Only" style={styles.appointment} />
            ) : (
              <Icon
                iconName={iconConstants.calendarplus01}
                size={24}
                color={AppColors.quaternary}
                isDisabled={false}
                onPress={handleAddEvent}
              />
            )}
            <Heart item={item} />
          </View>
        </View>
      </View>
    </View>
  )
}

function Heart({ item }: { item: DayItem }) {
  const { analyticsService } = useSharedService()
  const { isShortlisted, onPressHeartIcon } = useShortlist({
    id: item.id,
    property: item,
    entityType: item.entityType,
    screenName: RouteNames.listingSearch,
    newDevDetailAnalyticsService:
      item.entityType === EListingEntityType.project
        ? new NewDevParentDetailAnalyticsService(analyticsService, item)
        : undefined,
  })
  return <Shortlist isShortlisted={isShortlisted} onPress={onPressHeartIcon} iconSize={24} />
}

/** The hours of an inspection, or when an auction begins. */
export function dateTransform(item: DayItem, isInspection: boolean): string | undefined {
  const { inspectionStart, inspectionEnd } = item
  if (isInspection) {
    return inspectionStart && inspectionEnd
      ? `${hourOf(inspectionStart)} - ${hourOf(inspectionEnd)}`
      : undefined
  }
  return 'auctionAt' in item && item.auctionAt ? hourOf(item.auctionAt) : undefined
}

const hourOf = (time: string) => dayjs(time).format(AppStrings.cardTimeFormat)

function getPicture({ heroImageUrl, imageUrlSlug, entityType }: DayItem): string {
  if (!heroImageUrl) return ConstImages.placeholderImage
  const parts = heroImageUrl.split('/')
  const [family, file] =
    entityType === EListingEntityType.project
      ? [AppStrings.projectProfileImageURL, parts[1]]
      : [AppStrings.listingURL, parts[2]]
  return `${apiConstants.imageBasePath}${family}${imageUrlSlug}${AppStrings.imageResolution220}${file}`
}

const styles = StyleSheet.create({
  item: { width: WIDTH, backgroundColor: AppColors.white },
  timeBox: { minHeight: 52, justifyContent: 'center', paddingHorizontal: 16 },
  time: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 18, lineHeight: 20 },
  home: { flexDirection: 'row' },
  picture: { width: 145, height: 145, borderRadius: 0 },
  facts: {
    flex: 1,
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  texts: { gap: 6 },
  headline: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 20 },
  address: { fontSize: 14, lineHeight: 16 },
  lastRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  type: { flex: 1 },
  appointment: { fontSize: 12, lineHeight: 16 },
})
