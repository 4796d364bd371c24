import { ScrollView, StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import {
  AffordabilityListingCardMapper,
  AffordabilitySearchAnalyticsService,
  useSharedService,
} from '#/core'
import type { AffordabilityListing } from '#/core/affordability/records'
import { getHeroImage } from '#/features/map/map-library'
import { PlacesHeader } from '#/features/map/PlacesHeader'
import { PreviewCard } from '#/features/map/PreviewCard'
import { ProjectPofileChild } from '#/features/map/ProjectPofileChild'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { getProjectProfileHeroImage } from '#/ui/display/address-display'
import { isProject } from '#/ui/display/listing-kinds'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { openProject } from '#/ui/homes/open-project'
import { DividerView } from '#/ui/sections/DividerView'
import { Label } from '#/ui/text/Label'
import { CommonHelpers } from '#/urls'

type Props = { listing: readonly AffordabilityListing[]; onClosePreview: () => void }

/** The homes behind the marker that was pressed last, over the lower part of the map. */
export function MarkerPreview({ listing: listings, onClosePreview }: Props) {
  const [first, ...others] = listings
  if (!first) return null
  return (
    <View style={[styles.sheet, (others.length > 0 || isProject(first)) && styles.tallSheet]}>
      {others.length > 0 && (
        <PlacesHeader
          count={listings.length}
          onClose={onClosePreview}
          headingStyle={styles.heading}
        />
      )}
      <ScrollView nestedScrollEnabled showsVerticalScrollIndicator={false}>
        {listings.map((listing, index) => (
          <View key={listing.id}>
            {index > 0 && <DividerView />}
            <PreViewCard listing={listing} isCompact={others.length > 0} onClose={onClosePreview} />
          </View>
        ))}
      </ScrollView>
    </View>
  )
}

type CardProps = { listing: AffordabilityListing; isCompact: boolean; onClose: () => void }

function PreViewCard({ listing, isCompact, onClose }: CardProps) {
  const { analyticsService } = useSharedService()
  const open = () =>
    requestAnimationFrame(() =>
      openListing(listing, new AffordabilitySearchAnalyticsService(analyticsService)),
    )

  const { streetName, streetAddress, sourcePropertyType, properties } = listing
  const rooms = isProject(listing)
    ? {
        bedCount: listing.bedroomText,
        bathCount: listing.bathroomText,
        carCount: listing.carparkText,
      }
    : { bedCount: listing.bedrooms, bathCount: listing.bathrooms, carCount: listing.carparks }
  const picture = isProject(listing) ? getProjectProfileHeroImage(listing) : getHeroImage(listing)

  return (
    <PreviewCard
      isCompact={isCompact}
      pictureHeight={100}
      pictureWidth={120}
      picture={picture?.uri}
      title={listing.priceText}
      address={CommonHelpers.getFullAddress({
        ...listing,
        streetName: streetName || streetAddress || '',
      })}
      onPress={open}
      onClose={onClose}
      below={
        properties?.length ? (
          <ProjectPofileChild
            properties={properties}
            isListingSrPage
            viewAllFrom={4}
            onPressViewAll={open}
          />
        ) : null
      }
    >
      <AccommodationCard
        data={rooms}
        bedIcon={iconConstants.bedLarge}
        bathIcon={iconConstants.bathLarge}
        carIcon={iconConstants.carLarge}
      />
      <Label text={sourcePropertyType} />
    </PreviewCard>
  )
}

function openListing(
  listing: AffordabilityListing,
  analytics: AffordabilitySearchAnalyticsService,
) {
  const { toViewListingCard, toViewProjectCard } = AffordabilityListingCardMapper
  const pageUrl = customUrl.affordabilitySearch
  if (!isProject(listing)) {
    analytics.trackViewListingDetail(toViewListingCard(listing), pageUrl)
    NavigationService.push(RouteNames.listingDetails, { listingId: listing.id })
    return
  }
  analytics.trackViewProjectDetail(toViewProjectCard(listing), pageUrl)
  openProject(listing.url ?? listing.listingDetailLink)
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 10,
    alignSelf: 'center',
    width: '94%',
    maxHeight: 175,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: AppColors.white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.25)',
  },
  tallSheet: { maxHeight: 250 },
  heading: { color: AppColors.infoCircleStroke },
})
