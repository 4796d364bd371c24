import { StyleSheet } from 'react-native'
import type { OrbelDetailRecord } from '#/core/records'
import type { Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'
import { PropertyCardStrip } from '#/ui/homes/PropertyCardStrip'
import { PropertyDetailCard } from '#/ui/homes/PropertyDetailCard'
import type { ComparableSaleCard } from './comparable-sales'
import { PropertyAndPriceEstimationInfo } from './PropertyAndPriceEstimationInfo'

type Props = {
  avmProperties: Maybe<readonly ComparableSaleCard[]>
  heading: string
  onHandlePropertyPress: (sale: ComparableSaleCard) => void
  showEstimationInfo?: boolean
  estDetails?: Maybe<OrbelDetailRecord>
}

/** Homes that an estimate can be compared with. */
export function EstimationRecentSales({
  avmProperties,
  heading,
  onHandlePropertyPress,
  showEstimationInfo = true,
  estDetails,
}: Props) {
  if (!avmProperties?.length) return null
  return (
    <PropertyCardStrip
      heading={heading}
      homes={avmProperties}
      renderCard={(sale) => (
        <PropertyDetailCard
          propertyImage={sale.propertyImage}
          priceText={sale.priceText}
          address={sale.address ?? ''}
          accommodationData={{
            bedCount: sale.bedrooms,
            bathCount: sale.bathrooms,
            carCount: sale.carparks,
            landSize: sale.landSize,
            landSizeSystem: 'squareMeter',
          }}
          propertyType={sale.sourcePropertyType ?? ''}
          onPress={() => onHandlePropertyPress(sale)}
        />
      )}
    >
      {showEstimationInfo && (
        <PropertyAndPriceEstimationInfo
          title={AppStrings.estimateInformation}
          isShowCoreLogicLogo
          estDetails={estDetails}
          mainContainerStyle={styles.information}
        />
      )}
    </PropertyCardStrip>
  )
}

const styles = StyleSheet.create({
  information: { marginTop: 0, marginBottom: 10, marginHorizontal: 16 },
})
