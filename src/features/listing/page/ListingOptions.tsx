import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { FORM_NAMES } from '#/features/forms/form-names'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { showPropertyReview } from '#/ui/pictures/listing-pictures'
import { ListingOption } from '#/ui/sections/ListingOption'
import { ESaleMethod } from '#/urls'
import {
  displayPropertyReviewTrackEvent,
  listingsConveyancingPage,
  propertyReviewTrackEvent,
} from '../listing-analytics'

/** Offers of the portal beside the listing: conveyancing and a review of the property. */
export function ListingOptions({
  propertyDetail: listing,
}: {
  propertyDetail: ListingDetailRecord
}) {
  const isReviewOffered = showPropertyReview(listing) === true

  const reportReviewOffer = useEffectEvent(() => {
    if (isReviewOffered) displayPropertyReviewTrackEvent(listing)
  })
  useEffect(() => reportReviewOffer(), [])

  if (listing.saleMethod === ESaleMethod.lease) return null

  const openConveyancing = () =>
    guarded('/ListingOptions/onPressConveying', () => {
      listingsConveyancingPage()
      NavigationService.navigate(RouteNames.commonWebView, { url: WebLinks.conveyancingLink })
    })

  const openReviewForm = () =>
    guarded('/ListingOptions/onPressFormModal', () => {
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.PROPERTY_REVIEW_FORM,
        formProps: { propertyDetail: listing },
      })
      propertyReviewTrackEvent(listing)
    })

  return (
    <View style={styles.block}>
      <ListingOption
        icon1={iconConstants.moorlet}
        icon2={iconConstants.chevronright}
        size1={51}
        topText={AppStrings.convencyingHeadText}
        bottomText={AppStrings.convencyingBottomText}
        onPress={openConveyancing}
      />
      {isReviewOffered && (
        <ListingOption
          icon1={iconConstants.filesearch02}
          icon2={iconConstants.chevronright}
          size1={51}
          viewBox1="0 0 22 22"
          topText={AppStrings.propertyReview}
          bottomText={AppStrings.discoverProperty}
          onPress={openReviewForm}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 12, padding: 16, marginBottom: 8, backgroundColor: AppColors.white },
})
