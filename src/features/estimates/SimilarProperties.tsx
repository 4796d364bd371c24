import { StyleSheet, Text } from 'react-native'
import type { OrbelDetailRecord, SimilarListing } from '#/core/records'
import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'
import { ListingTier } from '#/ui/display/listing-kinds'
import { PropertyCardStrip } from '#/ui/homes/PropertyCardStrip'
import { PropertyDetailCard } from '#/ui/homes/PropertyDetailCard'
import { handlePriceText } from './comparable-sales'
import type { PropertyImageChoice } from './estimate-picture'
import { usePriceEstimationDetails } from './use-price-estimation-details'

type Props = { estDetails: OrbelDetailRecord; propertyImageData: PropertyImageChoice }

/** What is for sale in the suburb of an estimate. */
export function SimilarProperties({ estDetails, propertyImageData }: Props) {
  const { onHandleOtherPropertyPress, onPressSuburbName } = usePriceEstimationDetails({
    estDetails,
    propertyImageData,
  })
  const { suburbName, similarProperties } = estDetails
  return (
    <PropertyCardStrip
      heading={
        <Text>
          {`${AppStrings.otherPropertiesTitle} `}
          <Text role="link" suppressHighlighting style={styles.suburb} onPress={onPressSuburbName}>
            {suburbName}
          </Text>
        </Text>
      }
      homes={similarProperties?.listings ?? []}
      renderCard={(listing) => (
        <PropertyDetailCard
          {...getBrand(listing)}
          propertyImage={listing.image ?? ''}
          priceText={handlePriceText(listing.priceText)}
          address={listing.fullAddress ?? ''}
          accommodationData={{
            bedCount: listing.bedrooms,
            bathCount: listing.bathrooms,
            carCount: listing.totalCarSpaces,
            landSize: listing.sqm,
            landSizeSystem: 'squareMeter',
          }}
          propertyType={listing.sourcePropertyType ?? ''}
          onPress={() => onHandleOtherPropertyPress(listing)}
        />
      )}
    />
  )
}

/** Agencies pay for being named. */
function getBrand({ agency, rank }: SimilarListing) {
  if (!agency?.logoFileName || rank === ListingTier.Basic) return undefined
  const folder = `${apiConstants.imageBasePath}listing/376-min/`
  return { agencyLogo: folder + agency.logoFileName, agencyBrandColor: agency.brandColour }
}

const styles = StyleSheet.create({ suburb: { textDecorationLine: 'underline' } })
