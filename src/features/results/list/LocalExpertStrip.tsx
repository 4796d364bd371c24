import { ScrollView, StyleSheet, View } from 'react-native'
import { slugify } from '#/core'
import type { LocalExpert } from '#/core/analytics/result-dimensions'
import type { ListingRecord } from '#/core/records'
import { getAgentBanner } from '#/features/search/result-card'
import { apiConstants } from '#/shell/configuration'
import { propertyDetailCardWidth } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { PropertyDetailCard } from '#/ui/homes/PropertyDetailCard'
import { TextView } from '#/ui/text/TextView'
import { EListingStatus } from '#/urls'

type Props = {
  expert: LocalExpert
  listings: readonly ListingRecord[]
  getAddress: (listing: ListingRecord) => string
  onPress: (listing: ListingRecord) => void
}

/** Homes of the agency that is named as the expert of the searched place. */
export const LocalExpertStrip = ({ expert, listings, getAddress, onPress }: Props) => (
  <View style={styles.block}>
    <TextView title={AppStrings.localExpert} style={styles.heading} role="heading" />
    <ScrollView
      horizontal
      snapToInterval={propertyDetailCardWidth + gap}
      snapToAlignment="center"
      decelerationRate="fast"
      bounces={false}
      overScrollMode="always"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.cards}
    >
      {listings.map((listing, index) => (
        <PropertyDetailCard
          // biome-ignore lint/suspicious/noArrayIndexKey: the homes stay in their places
          key={index}
          onPress={() => onPress(listing)}
          propertyImage={getPicture(listing)}
          agencyLogo={getAgentBanner(expert.agencyLogo)}
          agencyBrandColor={expert.agencyBrandColour}
          priceText={
            listing.status === EListingStatus.comingSoon
              ? EListingStatus.comingSoon
              : listing.priceText
          }
          address={getAddress(listing)}
          accommodationData={{
            bedCount: listing.bedrooms,
            bathCount: listing.bathrooms,
            carCount: listing.carparks,
            landSize: listing.landSize,
            landSizeSystem: listing.landSizeSystem,
          }}
          propertyType={listing.sourcePropertyType}
        />
      ))}
    </ScrollView>
  </View>
)

/** Older photos are stored by their whole path, the others by listing. */
function getPicture({ heroImageUrl, imageUrlSlug, streetAddress }: ListingRecord): string {
  if (!heroImageUrl) return ''
  if (!heroImageUrl.includes(AppStrings.pic)) return getAgentBanner(heroImageUrl)
  const slug = imageUrlSlug || slugify(streetAddress ?? '')
  const file = heroImageUrl.slice(heroImageUrl.lastIndexOf('/') + 1)
  return `${apiConstants.imageBasePath}${AppStrings.listingURL}${slug}${AppStrings.imageResolution6}${file}`
}

const gap = 16

const styles = StyleSheet.create({
  block: { gap: 12, paddingVertical: 16 },
  heading: {
    marginHorizontal: 16,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 20,
    lineHeight: 28,
  },
  cards: { gap, paddingHorizontal: 16, paddingVertical: 4 },
})
