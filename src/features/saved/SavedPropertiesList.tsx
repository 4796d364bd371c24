import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { FlatList } from 'react-native'
import { usePurchasingPowerData } from '#/core/calculators/usePurchasingPowerForPriceFilter'
import { AsyncfetchSavedProperties, toggleSearchModal } from '#/features/home/home-slice'
import { useTrailingCall } from '#/features/results/use-trailing-call'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { ConstImages } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { cardListProps } from './card-list'
import { NoLoginScreen } from './NoLoginScreen'
import { onNavigate } from './open-saved-property'
import { PurchasingPowerBanner } from './PurchasingPowerBanner'
import { SavedPropertyCard } from './SavedPropertyCard'
import { sortByDate } from './saved-property-display'
import { skeletonSizes, VerticalCardStackSkeleton } from './VerticalCardStackSkeleton'

/** The homes that the user has saved, the newest first. */
export function SavedPropertiesList() {
  const { onMarketListings, soldListings } = useAppSelector(({ Home }) => Home.SavedProperties)
  const { isLoading, purchasingPowerData } = useFreshList()
  const homes = sortByDate([...onMarketListings, ...soldListings], 'shortlistPropertyCreatedAt')

  // A list that is there stays while it is read again, and with it the place the user was at.
  if (isLoading && !homes.length) {
    return <VerticalCardStackSkeleton cardCount={2} itemsHeight={skeletonSizes} />
  }
  return (
    <FlatList
      data={homes}
      keyExtractor={({ entityType, id, childId }) => [entityType, id, childId].join()}
      renderItem={({ item }) => <SavedPropertyCard propertyDetail={item} onNavigate={onNavigate} />}
      ListEmptyComponent={NothingSaved}
      ListFooterComponent={<PurchasingPowerBanner purchasingPowerData={purchasingPowerData} />}
      {...cardListProps}
      bounces={homes.length > 0}
    />
  )
}

function useFreshList() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const token = useAppSelector(({ login }) => login.profile.token)
  const [isLoading, setIsLoading] = useState(Boolean(token))
  const { purchasingPowerData, fetchPurchasingPower } = usePurchasingPowerData()

  const load = useEffectEvent(() => {
    if (!token) return
    setIsLoading(true)
    dispatch(AsyncfetchSavedProperties()).finally(() => setIsLoading(false))
    fetchPurchasingPower()
  })
  useEffect(() => {
    if (isFocused) load()
  }, [isFocused])

  return { isLoading, purchasingPowerData }
}

function NothingSaved() {
  const dispatch = useAppDispatch()
  const callLater = useTrailingCall(AppStrings.debounceTimer)
  const friendsCount = useAppSelector(({ Home }) => Home.SavedProperties.friendsCount)

  const startSearching = () => {
    NavigationService.jumpTo(RouteNames.tabDiscover)
    callLater(() => {
      NavigationService.popToTop()
      dispatch(toggleSearchModal(true))
    })
  }

  return (
    <NoLoginScreen
      title={
        friendsCount === 0
          ? AppStrings.shortlistNoProperties
          : AppStrings.shortlistNoPropertiesWithFriends
      }
      message={AppStrings.shortlistNoPropertiesDesc}
      sourceImg={ConstImages.shortlistLogo}
      buttonTitle={AppStrings.startSearching}
      onPress={startSearching}
    />
  )
}
