import { StyleSheet, View } from 'react-native'
import type { ListingSrResponse, LocationRecord } from '#/core/records'
import { useAppliedFilters, useListingSrResponse } from '#/core/state'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { placeName } from '#/shell/text-case'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { ListingOption } from '#/ui/sections/ListingOption'
import { openAuctionResults } from './auction-results'

/** Ways on from the results: what else there is to know about the searched place. */
export function SrCTACard() {
  const { locations } = useAppliedFilters()
  const response: ListingSrResponse & { lgaProfile?: unknown } = useListingSrResponse()
  const { locationESRecords, auctionResult, suburbProfile, lgaProfile } = response
  const place = locationESRecords?.[0]
  const suburb = placeName(place?.suburbName)
  const council = locations?.[0]?.lgaName || (lgaProfile ? place?.lgaName : '')

  const rows = [
    suburb && auctionResult
      ? {
          icon: iconConstants.auctionCircle,
          text: `Get ${suburb} ${AppStrings.auctionresults}`,
          onPress: () =>
            guarded('/List/navigateToAuction', () => place && openAuctionResults(place)),
        }
      : undefined,
    suburb && suburbProfile?.link
      ? {
          icon: iconConstants.suburbCircle,
          text: `${suburb} ${AppStrings.suburbProfile}`,
          onPress: () =>
            guarded('/List/navigateToSuburbProfile', () => place && openSuburbProfile(place)),
        }
      : undefined,
    council || lgaProfile
      ? {
          icon: iconConstants.suburbCircle,
          text: `${placeName(council)} Profile`,
          onPress: () => guarded('/List/navigateToLga', () => place && openCouncilProfile(place)),
        }
      : undefined,
  ].filter((row) => row !== undefined)
  if (!rows.length) return null

  return (
    <View style={styles.rows}>
      {rows.map(({ icon, text, onPress }) => (
        <ListingOption
          key={text}
          icon1={icon}
          icon2={iconConstants.chevronright}
          topText={text}
          onPress={onPress}
        />
      ))}
    </View>
  )
}

const openSuburbProfile = ({ state = '', postcode = '', suburbName = '' }: LocationRecord) =>
  NavigationService.push(RouteNames.subUrbScreen, { state, postcode, name: suburbName })

const openCouncilProfile = ({ state = '', lgaName = '' }: LocationRecord) =>
  NavigationService.push(RouteNames.councilScreen, { state, lgaName })

const styles = StyleSheet.create({
  rows: { gap: 10, marginHorizontal: 16, marginBottom: 20 },
})
