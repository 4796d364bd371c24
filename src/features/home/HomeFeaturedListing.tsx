import { memo } from 'react'
import { apiConstants } from '#/shell/configuration'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppSelector } from '#/shell/store'
import { propertyDetailCardWidth } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { getListingFullAddress } from '#/ui/display/common-helpers'
import { getBrandingImage } from '#/ui/display/listing-display'
import { PropertyDetailCard } from '#/ui/homes/PropertyDetailCard'
import { CardRow } from '#/ui/scrolling/CardRow'
import { HomeSection, SectionLoading } from '#/ui/sections/HomeSection'
import { EListingStatus } from '#/urls'
import { featurePageTrackEvent } from './home-analytics'
import type { FeaturedListing } from './home-records'

export const HomeFeaturedListing = memo(function HomeFeaturedListing() {
  const listings = useAppSelector((state) => state.Home.featuredListings)
  const isLoading = useAppSelector((state) => state.Home.featuredListingLoading)
  const shown = (listings ?? []).filter(({ saleMethod, status }) => saleMethod && status)
  if (!shown.length) return null
  return (
    <HomeSection heading={AppStrings.featuredListingHeading}>
      {isLoading ? (
        <SectionLoading />
      ) : (
        <CardRow
          data={shown}
          getKey={({ id }, index) => String(id ?? index)}
          cardWidth={propertyDetailCardWidth}
          gap={14}
          renderCard={(listing) => <FeaturedCard listing={listing} />}
        />
      )}
    </HomeSection>
  )
})

const FeaturedCard = ({ listing }: { listing: FeaturedListing }) => (
  <PropertyDetailCard
    propertyImage={getPicture(listing)}
    agencyLogo={getBrandingImage(listing.agency?.logoFileName) ?? ''}
    agencyBrandColor={listing.agency?.brandColour}
    priceText={
      listing.status === EListingStatus.comingSoon ? AppStrings.comingSoon : listing.priceText
    }
    address={getListingFullAddress(listing)}
    numberOfLinesForAddress={1}
    accommodationData={{
      bedCount: listing.bedrooms,
      bathCount: listing.bathrooms,
      carCount: listing.carparks,
      landSize: listing.landSize,
      landSizeSystem: listing.landSizeSystem,
    }}
    propertyType={listing.sourcePropertyType ?? ''}
    onPress={() => requestAnimationFrame(() => open(listing))}
  />
)

function getPicture({ imageUrlSlug, heroImageUrl }: FeaturedListing): string {
  if (!imageUrlSlug || !heroImageUrl) return ''
  const file = heroImageUrl.split('/').at(-1)
  const folder = `${apiConstants.imageBasePath}${AppStrings.listingURL}${imageUrlSlug}`
  return `${folder}${AppStrings.imageResolution400}${file}`
}

function open(listing: FeaturedListing) {
  try {
    const { id, saleMethod } = listing
    if (!id) return
    NavigationService.navigate(RouteNames.listingDetails, { listingId: id, saleMethod })
    featurePageTrackEvent(listing)
  } catch (error) {
    logError({ error, eventName: '/HomeFeaturedListing/navigationToScreen' })
  }
}
