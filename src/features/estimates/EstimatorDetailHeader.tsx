import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { OnMarketListing, OrbelDetailRecord } from '#/core/records'
import type { TrackPropertyRequest, TrackPropertyStatus } from '#/core/tracking/records'
import { FORM_NAMES } from '#/features/forms/form-names'
import { Overlay } from '#/features/listing/page/Overlay'
import { PropertyStatusTile } from '#/features/listing/page/PropertyStatusTile'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { getPropertyStatusText } from '#/ui/display/estimate-display'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { ImageCarousel } from '#/ui/pictures/ImageCarousel'
import { TextView } from '#/ui/text/TextView'
import { EstimateSummary } from './EstimateSummary'
import { EstimationSearch } from './EstimationSearch'
import type { PropertyImageChoice } from './estimate-picture'
import { UnfollowPropertyModal } from './UnfollowPropertyModal'

type Props = {
  estDetails: OrbelDetailRecord
  memoizedImages: readonly string[]
  navigateToGallery: (index: number) => void
  propertyImageData: PropertyImageChoice
  trackPropertyStatus: TrackPropertyStatus
  addTrackPropertyWithData: (request: TrackPropertyRequest) => void
  removeTrackPropertyWithData: () => void
  getViewListingMatomoDimensions?: (listing: OnMarketListing) => void
  trackPropertyMatomo?: (
    estimate: OrbelDetailRecord,
    picture: PropertyImageChoice,
    action: string,
  ) => void
  /** Of what is sent from the form that improves the estimate. */
  eventCategory: string
}

/** A home, what it may be worth, and the buttons to track and share it. */
export function EstimatorDetailHeader({
  estDetails,
  memoizedImages,
  navigateToGallery,
  propertyImageData,
  trackPropertyStatus,
  addTrackPropertyWithData,
  removeTrackPropertyWithData,
  getViewListingMatomoDimensions,
  trackPropertyMatomo,
  eventCategory,
}: Props) {
  const [isStopping, setIsStopping] = useState(false)
  const { propertyRelationship } = trackPropertyStatus
  const isTracked = propertyRelationship !== ''
  const { isAlternatePage, bedrooms, bathrooms, carSpaces, landArea, onMarketListing } = estDetails

  const report = (action: string) => trackPropertyMatomo?.(estDetails, propertyImageData, action)

  const onPressFollowProperty = () =>
    guard('onPressFollowProperty', () => {
      if (isTracked) {
        setIsStopping(true)
        return report(AppStrings.stopTrackPropertyClick)
      }
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.FOLLOW_PROPERTY,
        formProps: {
          estDetails,
          addTrackPropertyWithData,
          eventCategory: AppStrings.orbel,
          addressText: estDetails.fullAddress ?? '',
        },
      })
      report(AppStrings.trackPropertyClick)
    })

  const onPressImproveEstimate = () =>
    guard('onPressImproveEstimate', () => {
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.IMPROVE_ESTIMATE_FORM,
        formProps: { data: estDetails, eventCategory },
      })
      report(AppStrings.clickImproveThisEstimate)
    })

  const onPressPropertyStatus = () =>
    guard('onPressPropertyStatus', () => {
      if (!onMarketListing?.id) return
      NavigationService.push(RouteNames.listingDetails, { listingId: onMarketListing.id })
      getViewListingMatomoDimensions?.(onMarketListing)
    })

  const stopTracking = () => {
    setIsStopping(false)
    guard('handleUnfollowProperty', removeTrackPropertyWithData)
  }

  return (
    <View style={styles.header}>
      {!isAlternatePage && (
        <ImageCarousel
          images={memoizedImages}
          navigateToGallery={navigateToGallery}
          recentlyAddedDate={propertyRelationship}
        />
      )}
      <View style={styles.content}>
        <TextView title={estDetails.fullAddress} style={styles.address} role="heading" />
        {!isAlternatePage && (bedrooms || bathrooms || carSpaces || landArea) ? (
          <AccommodationCard
            data={{
              bedCount: bedrooms,
              bathCount: bathrooms,
              carCount: carSpaces,
              landSize: landArea,
              landSizeSystem: '㎡',
            }}
            iconSize={24}
            textStyle={styles.count}
            bedIcon={iconConstants.bedLarge}
            bathIcon={iconConstants.bathLarge}
            carIcon={iconConstants.carLarge}
            landIcon={iconConstants.sqmtLarge}
          />
        ) : null}
        {!onMarketListing?.id && (
          <EstimateSummary estDetails={estDetails} onPressImprove={onPressImproveEstimate} />
        )}
      </View>
      {onMarketListing?.id ? (
        <PropertyStatusTile
          saleMethodText={getPropertyStatusText(estDetails)}
          onPress={onPressPropertyStatus}
        />
      ) : null}
      <View style={styles.actions}>
        <Button
          buttonTitle={isTracked ? AppStrings.stopTracking : AppStrings.trackProperty}
          buttonTitleStyle={styles.plainTitle}
          containerStyle={styles.track}
          rightIconName={isTracked ? iconConstants.followBellFilled : iconConstants.followBell}
          rightIconSize={22}
          rightIconViewBox="0 0 20 20"
          rightIconColor={AppColors.primary}
          onPress={onPressFollowProperty}
        />
        <Overlay addressData={estDetails} showNote={false} />
      </View>
      <UnfollowPropertyModal
        visible={isStopping}
        toggleModal={() => setIsStopping(false)}
        handleUnfollowProperty={stopTracking}
      />
    </View>
  )
}

const guard = (name: string, handler: () => unknown) =>
  guarded(`/EstimatorDetailHeader/${name}`, handler)

/** The search for the next estimate. */
export const HeaderPreviousNext = () => (
  <View style={styles.search}>
    <EstimationSearch placeHolder={AppStrings.estimationHeader} />
  </View>
)

const styles = StyleSheet.create({
  header: { backgroundColor: AppColors.white },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 20 },
  address: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 24, lineHeight: 32 },
  count: { fontSize: 16, lineHeight: 24 },
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 24,
  },
  track: { flexShrink: 1, gap: 8, backgroundColor: AppColors.white },
  plainTitle: { fontSize: 16, lineHeight: 22, color: AppColors.primary },
  search: { padding: 16, backgroundColor: AppColors.white },
})
