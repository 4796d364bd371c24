import { StyleSheet, Text } from 'react-native'
import type { ListingDetailRecord, ListingRecord } from '#/core/records'
import { completeListings } from '#/core/search/search-answer'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import { getListingFullAddress } from '#/ui/display/common-helpers'
import { getBrandingImage } from '#/ui/display/listing-display'
import { ListingTier } from '#/ui/display/listing-kinds'
import { PropertyCardStrip } from '#/ui/homes/PropertyCardStrip'
import { PropertyDetailCard } from '#/ui/homes/PropertyDetailCard'
import { decodeHtmlEntities } from '#/ui/text/html-entities'
import { EListingStatus } from '#/urls'
import { otherPropertiesClickTrackEvent } from '../listing-analytics'
import { useListingDetails } from '../use-listing-details'

/** What else the agency of a listing offers. */
export function PropertiesList({
  propertyDetail: current,
}: {
  propertyDetail: ListingDetailRecord
}) {
  const { getSingleImage, renderSimilarPropertiesHeading } = useListingDetails({
    propertyDetail: current,
  })
  const { agency } = current
  const similarListings = completeListings(current.similarListings ?? undefined)
  if (similarListings.length === 0) return null

  const openAgency = () => {
    if (!agency?.id) return
    NavigationService.push(RouteNames.agencyProfile, { id: agency.id, resetScroll: true })
  }

  const openListing = (listing: ListingRecord) => {
    otherPropertiesClickTrackEvent(current, listing)
    NavigationService.push(RouteNames.listingDetails, { listingId: listing.id })
  }

  return (
    <PropertyCardStrip
      heading={
        <>
          {renderSimilarPropertiesHeading()}
          <Text style={styles.agency} role="link" onPress={openAgency}>
            {decodeHtmlEntities(agency?.name)}
          </Text>
        </>
      }
      homes={similarListings}
      renderCard={(listing) => (
        <ListingCard listing={listing} picture={getSingleImage(listing)} onPress={openListing} />
      )}
    />
  )
}

type CardProps = {
  listing: ListingRecord
  picture: string
  onPress: (listing: ListingRecord) => void
}

function ListingCard({ listing, picture, onPress }: CardProps) {
  const { agency, rank, status } = listing
  const isBranded = agency && rank !== ListingTier.Basic
  return (
    <PropertyDetailCard
      propertyImage={picture}
      agencyLogo={isBranded ? (getBrandingImage(agency.logoFileName) ?? '') : undefined}
      agencyBrandColor={isBranded ? agency.brandColour : undefined}
      priceText={status === EListingStatus.comingSoon ? AppStrings.comingSoon : listing.priceText}
      address={getListingFullAddress(listing)}
      accommodationData={{
        bedCount: listing.bedrooms,
        bathCount: listing.bathrooms,
        carCount: listing.carparks,
        landSize: listing.landSize,
        landSizeSystem: listing.landSizeSystem,
      }}
      propertyType={listing.sourcePropertyType}
      onPress={() => onPress(listing)}
    />
  )
}

const styles = StyleSheet.create({ agency: { textDecorationLine: 'underline' } })
