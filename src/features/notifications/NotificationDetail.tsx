import { type RouteProp, useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { SrPropertyCard } from '#/features/results/list/SrPropertyCard'
import { guarded, onNextFrame } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { showUnderContract } from '#/ui/display/common-helpers'
import { shareHomeLink } from '#/ui/homes/sharing'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { FailedPage } from '#/ui/states/FailedPage'
import { NoPageAvailable } from '#/ui/states/NoPageAvailable'
import { TextView } from '#/ui/text/TextView'
import { EListingEntityType, EListingStatus } from '#/urls'
import { CircledIcon } from './CircledIcon'
import { NotificationDetailSkeleton } from './NotificationDetailSkeleton'
import {
  backToSearchPageMatomo,
  notificationClickMatomo,
  notificationDetailPageViewPost,
  notificationListingShareTrackEvent,
  notificationListinPhotoCarouselTrackEvent,
} from './notification-analytics'
import { useNotificationBadgeClear } from './notification-badge'
import {
  getNotifiAgencyLogo,
  getNotifiAgentName,
  getNotifiAuctionDate,
  getNotifiCarouselImages,
  getNotifiFullAddressSR,
  getNotifiImageSrc,
  getNotifiInspection,
  getNotifiPropertyPrice,
  getNotifiSoldDate,
  isSingleListing,
} from './notification-display'
import { NotificationType } from './notification-enums'
import type { NotificationDetailsRecord, NotificationListing } from './notification-records'
import { canHaveDetails } from './notification-requests'
import { getNotificationDetails } from './notification-slice'
import { useOpenSavedSearch } from './open-saved-search'

/** The data of a push message, or of a row of the inbox. */
export type NotificationDetailParams = {
  notificationId?: number | string
  notificationType?: string
  title?: string
  body?: string
}

declare module '#/shell/routes' {
  interface RouteParams {
    'Notification Detail': NotificationDetailParams | undefined
  }
}

/** The homes that a notification is about. */
export function NotificationDetail() {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.notificationDetail>>()
  const { notificationType: type = '', notificationId: id = '' } = params ?? {}
  const userToken = useAppSelector((state) => state.login.profile.token)
  const { notificationDetails, hasNotification } = useAppSelector((state) => state.notification)
  const { isLoaded, hasFailed, tryAgain } = useDetails(userToken, type, id)
  useStatusBarEffect(false)
  useNotificationBadgeClear({ hasNotification, userToken })

  if (!userToken || !canHaveDetails(type, id)) return <NoPageAvailable />
  if (!isLoaded) {
    return hasFailed ? (
      <FailedPage onTryAgain={tryAgain} containerStyle={styles.screen} />
    ) : (
      <NotificationDetailSkeleton />
    )
  }

  const details = hasListings(notificationDetails) ? notificationDetails : undefined
  const isOfSearch =
    type === NotificationType.singleSavedSearchListing ||
    type === NotificationType.multipleSavedSearchListings
  return (
    <FlatList
      data={details?.listings}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <NotifiedListing listing={item} />}
      ListEmptyComponent={<NoPageAvailable containerStyle={styles.nothing} />}
      ListFooterComponent={details && isOfSearch ? <Footer details={details} /> : null}
      style={styles.screen}
      contentContainerStyle={styles.list}
    />
  )
}

/** Asks for the details each time the screen comes to the front; only the first time shows. */
function useDetails(userToken: string, type: string, id: number | string) {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const [loadedId, setLoadedId] = useState<number | string>()
  const [failedId, setFailedId] = useState<number | string>()
  const hasFailed = failedId === id

  useEffect(() => {
    if (!isFocused || hasFailed || !userToken || !canHaveDetails(type, id)) return
    let isAwaited = true
    dispatch(getNotificationDetails({ userToken, type, id }))
      .unwrap()
      .then((answer) => {
        if (!isAwaited) return
        setLoadedId(id)
        const details = hasListings(answer) ? answer : undefined
        if (!details && isSingleListing(type)) return
        notificationClickMatomo(details ?? {}, type)
        notificationDetailPageViewPost()
      })
      .catch(() => isAwaited && setFailedId(id))
    return () => {
      isAwaited = false
    }
  }, [dispatch, isFocused, hasFailed, userToken, type, id])

  if (!isFocused && hasFailed) setFailedId(undefined)

  return { isLoaded: loadedId === id, hasFailed, tryAgain: () => setFailedId(undefined) }
}

type Details = NotificationDetailsRecord & { listings: NotificationListing[] }

/** A notification that is gone has no details, or an empty list. */
const hasListings = (
  details: NotificationDetailsRecord | never[] | undefined,
): details is Details => Boolean(details && 'listings' in details && details.listings)

function NotifiedListing({ listing }: { listing: NotificationListing }) {
  const { id, agency, saleMethod, status } = listing
  const agents = listing.agent ?? listing.agents

  const open = () =>
    NavigationService.push(RouteNames.listingDetails, { listingId: id, saleMethod })

  return (
    <SrPropertyCard
      shortlistedId={id}
      propertyItem={listing}
      entityType={EListingEntityType.listing}
      rank={listing.rank}
      saleMethod={saleMethod}
      status={status}
      agencyLogo={getNotifiAgencyLogo(agency)}
      agencyBrandColor={agency?.brandColour}
      brandContrastColor={agency?.brandContrastColour}
      agentLogo={getNotifiImageSrc(agents)}
      agentName={getNotifiAgentName(agents)}
      title={getNotifiPropertyPrice(listing)}
      address={getNotifiFullAddressSR(listing)}
      accommodationData={{
        bedCount: listing.bedrooms ?? 0,
        bathCount: listing.bathrooms ?? 0,
        carCount: listing.carparks ?? 0,
        landSize: listing.landSize ?? 0,
        landSizeSystem: listing.landSizeSystem ?? AppStrings.squareMeter,
      }}
      propertyType={listing.sourcePropertyType}
      recentlyAddedDate={listing.updatedText}
      isUnderOffer={showUnderContract(listing)}
      isComingSoon={status === EListingStatus.comingSoon}
      soldAt={getNotifiSoldDate(listing.soldAt)}
      auctionAt={getNotifiAuctionDate(listing.auctionAt)}
      inspectionAt={getNotifiInspection(listing)}
      images={getNotifiCarouselImages(listing)}
      onPress={() => onNextFrame('/NotificationDetail/onNavigate', open)}
      onPressShare={() =>
        onNextFrame('/NotificationDetail/shareNotifiOptions', () => shareListing(listing))
      }
      onHandleCarouselMatomo={() =>
        guarded('/NotificationDetail/onHandleNotifiListingMatomo', () =>
          notificationListinPhotoCarouselTrackEvent(listing),
        )
      }
    />
  )
}

function shareListing(listing: NotificationListing) {
  const sharing = shareHomeLink(getNotifiFullAddressSR(listing), listing.listingDetailLink)
  notificationListingShareTrackEvent(listing)
  return sharing
}

function Footer({ details }: { details: Details }) {
  const openSavedSearch = useOpenSavedSearch()
  const { searchCriteria, savedSearchUrl } = details

  const goBackToSearch = () => {
    backToSearchPageMatomo()
    guarded('/NotificationDetail/onPressBackToSearch', () => {
      if (searchCriteria) openSavedSearch({ ...searchCriteria, saveSearchUrl: savedSearchUrl })
    })
  }

  return (
    <View style={styles.footer}>
      <CircledIcon iconName={iconConstants.searchIcon} />
      <TextView title={AppStrings.allCaughtUp} style={styles.caughtUp} />
      <Button
        buttonTitle={AppStrings.backToSearch}
        containerStyle={styles.button}
        onPress={goBackToSearch}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  list: { flexGrow: 1 },
  nothing: { paddingVertical: 40 },
  footer: { alignItems: 'center', paddingHorizontal: 16, paddingVertical: 24 },
  caughtUp: {
    marginTop: 16,
    marginBottom: 40,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    color: AppColors.matteBlack,
  },
  button: { alignSelf: 'stretch', justifyContent: 'center', borderRadius: 8 },
})
