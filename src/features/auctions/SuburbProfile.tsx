import { StyleSheet } from 'react-native'
import { firstLetterCapital } from '#/features/search/address-display'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { ConstImages } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import type { Maybe } from '#/ui/api-record'
import { SuburbProfiles } from '#/ui/SuburbProfiles'
import type { AuctionLocationRecord } from './auction-records'

/** Leads to the profile of a suburb that has one. */
export function SuburbProfile({ suburb }: { suburb: Maybe<AuctionLocationRecord> }) {
  if (!suburb?.profile) return null
  const { suburbName, state, postcode, profile } = suburb
  const place = { name: suburbName ?? '', state: state ?? '', postcode: postcode ?? '' }
  return (
    <SuburbProfiles
      img={{ uri: getPicture(profile.images?.[0]?.fileName) }}
      heading={`${firstLetterCapital(suburbName)} ${AppStrings.suburbProfile}`}
      text={AppStrings.suburbprofileText}
      onClickItem={() => NavigationService.push(RouteNames.subUrbScreen, place)}
      containerStyle={styles.card}
    />
  )
}

const getPicture = (file: Maybe<string>) =>
  file
    ? `${apiConstants.imageBasePath}${AppStrings.listingURLWithoutSlash}${AppStrings.imageResolution6}${file}`
    : ConstImages.noImage

const styles = StyleSheet.create({ card: { marginTop: 20 } })
