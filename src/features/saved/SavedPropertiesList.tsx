import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { FlatList } from 'react-native'
import { usePurchasingPowerData } from '#/core/calculators/usePurchasingPowerForPriceFilter'
import { type SavedPropertyRecord, withoutRepeats } from '#/core/records'
import { AsyncfetchSavedProperties, toggleSearchModal } from '#/features/home/home-slice'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { ConstImages } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import { cardListProps, FailedList } from './card-list'
import { NoLoginScreen } from './NoLoginScreen'
import { onNavigate } from './open-saved-property'
import { PurchasingPowerBanner } from './PurchasingPowerBanner'
import { SavedPropertyCard } from './SavedPropertyCard'
import { sortByDate } from './saved-property-display'
import { skeletonSizes, VerticalCardStackSkeleton } from './VerticalCardStackSkeleton'

/** The homes that the user has saved, the newest first. */
export function SavedPropertiesList() {
  const { onMarketListings, soldListings } = useAppSelector(({ Home }) => Home.SavedProperties)
  const status = useAppSelector(({ Home }) => Home.savedPropertiesStatus)
  const { load, purchasingPowerData } = useFreshList()
  const saved = withoutRepeats([...onMarketListings, ...soldListings], keyOf)
  const homes = sortByDate(saved, 'shortlistPropertyCreatedAt')

  // A list that is there stays while it is read again, and with it the place the user was at.
  if (status === 'loading' && !homes.length) {
    return <VerticalCardStackSkeleton cardCount={2} itemsHeight={skeletonSizes} />
  }
  if (status === 'failed' && !homes.length) return <FailedList onTryAgain={load} />
  return (
    <FlatList
      data={homes}
      keyExtractor={keyOf}
      renderItem={({ item }) => <SavedPropertyCard propertyDetail={item} onNavigate={onNavigate} />}
      ListEmptyComponent={NothingSaved}
      ListFooterComponent={<PurchasingPowerBanner purchasingPowerData={purchasingPowerData} />}
      {...cardListProps}
      bounces={homes.length > 0}
    />
  )
}

const keyOf = ({ entityType, id, childId }: SavedPropertyRecord) => [entityType, id, childId].join()

function useFreshList() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const { purchasingPowerData, fetchPurchasingPower } = usePurchasingPowerData()

  const load = () => {
    dispatch(AsyncfetchSavedProperties())
    fetchPurchasingPower()
  }
  const onFocus = useEffectEvent(load)
  useEffect(() => {
    if (isFocused) onFocus()
  }, [isFocused])

  return { load, purchasingPowerData }
}

function NothingSaved() {
  const dispatch = useAppDispatch()
  const callLater = useTrailingCall(AppStrings.debounceTimer)
  const friendsCount = useAppSelector(({ Home }) => Home.SavedProperties.friendsCount)

  const startSearching = () => {
    NavigationService.jumpTo(RouteNames.tabDiscover)
    callLater(() => {
      NavigationService.goHome()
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
