import { StyleSheet } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { placeName } from '#/shell/text-case'
import { ConstImages } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { SuburbProfiles } from '#/ui/sections/SuburbProfiles'
import type { AuctionLocationRecord, SuburbAuctionRecord } from './auction-records'

/** Leads to the profile of a suburb that has one. */
export function SuburbProfile({ suburb }: { suburb: Maybe<AuctionLocationRecord> }) {
  if (!suburb?.profile) return null
  const { suburbName, state, postcode } = suburb
  const place = { name: suburbName ?? '', state: state ?? '', postcode: postcode ?? '' }
  return (
    <SuburbProfiles
      img={convertedImage({ locationRecords: suburb })}
      heading={`${placeName(suburbName)} ${AppStrings.suburbProfile}`}
      text={AppStrings.suburbprofileText}
      onClickItem={() => NavigationService.push(RouteNames.subUrbScreen, place)}
      containerStyle={styles.card}
    />
  )
}

function convertedImage({ locationRecords }: SuburbAuctionRecord) {
  const file = locationRecords?.profile?.images?.[0]?.fileName
  const folder = `${AppStrings.listingURLWithoutSlash}${AppStrings.imageResolution6}`
  return { uri: file ? `${apiConstants.imageBasePath}${folder}${file}` : ConstImages.noImage }
}

const styles = StyleSheet.create({ card: { marginTop: 20 } })
