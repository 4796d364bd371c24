import { StyleSheet, View } from 'react-native'
import { getListingFullAddress } from '#/core'
import type { LocalExpert } from '#/core/analytics/result-dimensions'
import type { ListingRecord } from '#/core/records'
import type { Loose, Maybe } from '#/core/records/api-record'
import { getAgentBanner } from '#/features/search/result-card'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { placeName } from '#/shell/text-case'
import { ConstImages } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { ListingOption } from '#/ui/sections/ListingOption'
import { SuburbProfiles } from '#/ui/sections/SuburbProfiles'
import { type LocationProfileData, UrlService } from '#/urls'
import { localExpertListingTrackEvent } from '../results-analytics'
import { openAuctionResults } from './auction-results'
import { LocalExpertStrip } from './LocalExpertStrip'

type Links = Loose<{
  auctionResult: string
  suburbProfile: Loose<{ link: string; profileImage: string }>
}>

/** The auction results and the profile of the searched suburb. */
export function AuctionAndSuburb({ item }: { item: Links }) {
  const suburb = auctionUrl(item.auctionResult)?.locations[0]
  const profile = getsuburbLink(item.suburbProfile?.link)
  return (
    <View style={styles.cards}>
      {suburb && (
        <ListingOption
          icon1={iconConstants.auctionCircle}
          icon2={iconConstants.chevronright}
          topText={`${suburb.suburbName} ${AppStrings.auctionresultsNew}`}
          onPress={() =>
            guarded('/AuctionAndSuburb/navigateToAuctionScreen', () => openAuctionResults(suburb))
          }
        />
      )}
      {profile?.suburb && (
        <SuburbProfiles
          img={{ uri: getAgentBanner(item.suburbProfile?.profileImage) || ConstImages.noImage }}
          heading={`${placeName(profile.suburb)} ${AppStrings.suburbProfileNew}`}
          text={AppStrings.suburbprofileText}
          onClickItem={() =>
            guarded('/AuctionAndSuburb/navigateToSuburbProfileScreen', () => openProfile(profile))
          }
        />
      )}
    </View>
  )
}

export const auctionUrl = (link: Maybe<string>) =>
  link ? UrlService.Auctions.getAuctionDataFromUrl(link) : undefined

export const getsuburbLink = (link: Maybe<string>) =>
  link ? UrlService.LocationProfiles.getProfileDataFromUrl(link) : undefined

const openProfile = ({ state, postalCode = '', suburb = '' }: LocationProfileData) =>
  NavigationService.push(RouteNames.subUrbScreen, { state, postcode: postalCode, name: suburb })

/** The homes of the local expert, on the days of inspections and auctions. */
export function InspectionCard({ localexpert }: { localexpert: LocalExpert }) {
  if (!localexpert.listings?.length) return null

  const handleNavigate = (listing: ListingRecord) => {
    localExpertListingTrackEvent(listing, localexpert, AppStrings.clickLocalExpertListing)
    NavigationService.push(RouteNames.listingDetails, { listingId: listing.id })
  }

  return (
    <LocalExpertStrip
      expert={localexpert}
      listings={localexpert.listings}
      getAddress={getListingFullAddress}
      onPress={handleNavigate}
    />
  )
}

const styles = StyleSheet.create({
  cards: { gap: 16, marginHorizontal: 16, marginTop: 16 },
})
