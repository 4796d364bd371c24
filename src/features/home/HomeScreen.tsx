import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native'
import { useQuery } from '@tanstack/react-query'
import { useCallback, useDeferredValue, useEffect, useLayoutEffect, useState } from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { EListingCategory, useSharedService } from '#/core'
import { finishSignUp } from '#/features/account/login-slice'
import { ForceUpdatePopUp } from '#/features/account/sign-in/ForceUpdatePopUp'
import { requestUserPermission } from '#/features/notifications/push-service'
import { guarded } from '#/shell/guarded'
import { useNetworkStatus } from '#/shell/network-status'
import type { RouteNames, Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { AiFirstHomeHeader, type HomeTopTab, imageHeight } from './AiFirstHomeHeader'
import { HomeFeaturedListing } from './HomeFeaturedListing'
import { HomeRecentSearches } from './HomeRecentSearches'
import { homePageViewPost } from './home-analytics'
import type { HomePage } from './home-records'
import {
  AsyncfetchFeaturedListing,
  setFeaturedListing,
  setFeaturedListingLoading,
} from './home-slice'
import { LatestNews } from './LatestNews'
import { PostSignUpModal } from './PostSignUpModal'
import { PropertySearchTools } from './PropertySearchTools'
import { postSignUpSteps } from './post-sign-up'
import { RecentlyViewedProperties } from './RecentlyViewedProperties'

/** The first screen of the app: every way to search, and what the user may want to go on with. */
export function HomeScreen() {
  const news = useAppSelector((state) => state.Home.LatestNews)
  const isUpdateRequired = useAppSelector((state) => state.login.isAppVersionIsNotUpdated)
  const refetch = useHomePage(isUpdateRequired)
  const search = useSearchTabs(isUpdateRequired, refetch)
  const recentSearches = useRecentSearches()
  const newUser = useSignedInUser(isUpdateRequired)
  const { clockStrip, onScroll } = useClock()
  // What fills the first window is drawn first.
  const hasLowerSections = useDeferredValue(true, false)

  return (
    <>
      <ScrollView
        bounces
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        onScroll={onScroll}
        scrollEventThrottle={32}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        <AiFirstHomeHeader {...search} />
        <HomeRecentSearches recentSearchedLocations={recentSearches} />
        <RecentlyViewedProperties />
        {hasLowerSections && (
          <>
            <PropertySearchTools />
            <HomeFeaturedListing />
            <LatestNews LatestNewsData={news} listHeading={AppStrings.latestPropertyNews} />
          </>
        )}
      </ScrollView>
      {clockStrip}
      <PostSignUpModal
        visible={newUser.isAsked}
        steps={postSignUpSteps}
        onPressClose={newUser.finish}
        onComplete={newUser.finish}
      />
      {isUpdateRequired && <ForceUpdatePopUp />}
    </>
  )
}

/** The phone's clock stands on the picture, and on a white strip once the picture has gone. */
function useClock() {
  const { top } = useSafeAreaInsets()
  const isSearching = useAppSelector((state) => state.Home.showSearchModal)
  const [isPictureGone, setIsPictureGone] = useState(false)
  useStatusBarEffect(!isSearching && !isPictureGone)

  return {
    clockStrip: isPictureGone && <View style={[styles.clockStrip, { height: top }]} />,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setIsPictureGone(nativeEvent.contentOffset.y > imageHeight - top),
  }
}

/** Keeps the store in step with the home page, whose last answer outlives the app. */
function useHomePage(isUpdateRequired: boolean) {
  const dispatch = useAppDispatch()
  const { isConnected } = useNetworkStatus()
  const { data, isLoading, refetch } = useQuery({
    queryKey: ['FETCH_FEATURED_LISTING'],
    // A failure must not take the place of the last answer.
    queryFn: async ({ client, queryKey }) =>
      (await AsyncfetchFeaturedListing()) ?? client.getQueryData<HomePage>(queryKey) ?? null,
    enabled: false,
    gcTime: Number.POSITIVE_INFINITY,
  })

  // Before the screen is painted: a kept answer would else push the sections below it down.
  useLayoutEffect(() => {
    if (isUpdateRequired) return
    guarded('/HomeScreen/onHomePageData', () => {
      if (data) dispatch(setFeaturedListing(data))
      dispatch(setFeaturedListingLoading(isLoading))
    })
  }, [data, isLoading, isUpdateRequired, dispatch])

  const load = useCallback(() => refetch({ cancelRefetch: false }), [refetch])

  useEffect(() => {
    if (isConnected && !isUpdateRequired) load()
  }, [isConnected, isUpdateRequired, load])

  return load
}

/** The search tabs, which every return to the screen sets to what its link asked for. */
function useSearchTabs(isUpdateRequired: boolean, loadHomePage: () => void) {
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.homeScreen>>()
  const [saleMethod, onChangeSaleMethod] = useState<EListingCategory>(EListingCategory.buy)
  const [activeTopTab, setActiveTopTab] = useState<HomeTopTab>(AppStrings.locationTab)

  useFocusEffect(
    useCallback(() => {
      if (isUpdateRequired) return
      guarded('/HomeScreen/onFocus', () => {
        loadHomePage()
        homePageViewPost([0])
        const linked = Object.values(EListingCategory).find((tab) => tab === params?.tabType)
        const isEstimate = linked === EListingCategory.estimate
        onChangeSaleMethod(linked ?? EListingCategory.buy)
        setActiveTopTab(isEstimate ? AppStrings.estimate : AppStrings.locationTab)
        if (params?.topTab === 'budget') setActiveTopTab(AppStrings.budget)
      })
    }, [isUpdateRequired, loadHomePage, params]),
  )

  return { saleMethod, onChangeSaleMethod, activeTopTab, setActiveTopTab }
}

function useRecentSearches() {
  const { recentSearchService } = useSharedService()
  const [searches, setSearches] = useState(() => recentSearchService.getLatestThreeSearches())

  useFocusEffect(
    useCallback(() => {
      setSearches(recentSearchService.getLatestThreeSearches())
    }, [recentSearchService]),
  )

  return searches
}

/** Asks the user for what the app needs of them, one thing after the other. */
function useSignedInUser(isUpdateRequired: boolean) {
  const dispatch = useAppDispatch()
  const { token, isNewUser } = useAppSelector((state) => state.login.profile)
  const isReady = Boolean(token) && !isUpdateRequired
  const isAsked = isReady && isNewUser

  useEffect(() => {
    if (!isReady || isAsked) return
    const timer = setTimeout(requestUserPermission, 500)
    return () => clearTimeout(timer)
  }, [isReady, isAsked])

  return { isAsked, finish: () => dispatch(finishSignUp()) }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { paddingBottom: 32 },
  clockStrip: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: AppColors.white },
})
