import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { usePurchasingPowerData } from '#/core/calculators/usePurchasingPowerForPriceFilter'
import { withoutRepeats } from '#/core/records'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { useTrailingCall } from '#/ui/controls/use-trailing-call'
import {
  type ActionSheetType,
  actionSheetType,
  CustomBottomSheet,
  useCustomBottomSheet,
} from '#/ui/overlays/CustomBottomSheet'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { cardListProps, FailedList } from './card-list'
import { FilterFriendsSheet } from './FilterFriendsSheet'
import { type FriendsItem, transformPropertiesForRecentlyViewdScreen } from './friends'
import { ManageFriendsSheet } from './ManageFriendsSheet'
import { getFriendsList, getFriendsSavedProperties } from './msp-slice'
import { openFriendsItem } from './open-saved-property'
import { PurchasingPowerBanner } from './PurchasingPowerBanner'
import { SavedPropertyCard } from './SavedPropertyCard'
import { sortByDate } from './saved-property-display'
import { skeletonSizes, VerticalCardStackSkeleton } from './VerticalCardStackSkeleton'

/** What friends have saved, the newest first. */
export function MyFriendsProperties() {
  const listings = useAppSelector(({ MSP }) => MSP.friendsProperties.listings)
  const hasFriends = useAppSelector(({ MSP }) => MSP.friendsList.length > 0)
  const { status, load, purchasingPowerData } = useFreshList()
  const saved = sortByDate(withoutRepeats(listings, keyOf), 'createdAt')
  const homes = transformPropertiesForRecentlyViewdScreen(saved)

  if (status === 'loading' && !homes.length) {
    return (
      <VerticalCardStackSkeleton
        cardCount={2}
        itemsHeight={skeletonSizes}
        showHeader
        headerHeight={10}
      />
    )
  }
  if (status === 'failed' && !homes.length) return <FailedList onTryAgain={load} />
  return (
    <FlatList
      data={homes}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <SavedPropertyCard
          propertyDetail={item}
          onNavigate={() => openFriendsItem(item)}
          isFriendProperty
        />
      )}
      ListHeaderComponent={hasFriends ? MFPHeader : null}
      ListEmptyComponent={NothingFound}
      ListFooterComponent={<PurchasingPowerBanner purchasingPowerData={purchasingPowerData} />}
      {...cardListProps}
    />
  )
}

const keyOf = ({ entityType, id, childId, seoSlug }: FriendsItem) =>
  [entityType, id, childId, seoSlug].join()

/** Reads the list each time the screen comes to the front. */
function useFreshList() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading')
  const { purchasingPowerData, fetchPurchasingPower } = usePurchasingPowerData()

  const load = () => {
    if (status === 'failed') setStatus('loading')
    dispatch(getFriendsSavedProperties()).then(({ payload }) =>
      setStatus(payload ? 'loaded' : 'failed'),
    )
    dispatch(getFriendsList())
    fetchPurchasingPower()
  }
  const onFocus = useEffectEvent(load)
  useEffect(() => {
    if (isFocused) onFocus()
  }, [isFocused])

  return { status, load, purchasingPowerData }
}

/** Leads to the friends themselves: to remove one, or to see the homes of some only. */
function MFPHeader() {
  const [sheet, { currentSheet, setCurrentSheet, snapToIndex, closeSheet, onChange }] =
    useCustomBottomSheet()
  const callLater = useTrailingCall(AppStrings.debounceTimer)

  const open = (kind: ActionSheetType) =>
    callLater(() => {
      setCurrentSheet(kind)
      snapToIndex()
    })

  return (
    <View style={styles.header}>
      <Button
        leftIconName={iconConstants.setting}
        leftIconViewBox="0 0 24 24"
        leftIconColor={AppColors.iconColor}
        aria-label="Manage friends"
        containerStyle={styles.control}
        onPress={() => open(actionSheetType.friendSetting)}
      />
      <Button
        buttonTitle="Filter By"
        buttonTitleStyle={styles.controlTitle}
        containerStyle={styles.control}
        onPress={() => open(actionSheetType.friendFilter)}
      />
      <CustomBottomSheet
        ref={sheet}
        label={
          currentSheet === actionSheetType.friendFilter ? 'Filter by friend' : 'Manage friends'
        }
        handleSheetChanges={onChange}
        backgroundColor={AppColors.white}
      >
        {currentSheet === actionSheetType.friendSetting && (
          <ManageFriendsSheet handleClosePress={closeSheet} />
        )}
        {currentSheet === actionSheetType.friendFilter && (
          <FilterFriendsSheet handleClosePress={closeSheet} />
        )}
      </CustomBottomSheet>
    </View>
  )
}

const NothingFound = () => (
  <EmptyScreen
    iconName={iconConstants.search}
    viewBox="-1 -1 21 21"
    size={30}
    primaryText={AppStrings.noFriendsProperties}
    containerStyle={styles.nothing}
  />
)

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  control: { borderColor: AppColors.divider, backgroundColor: AppColors.white },
  controlTitle: { color: AppColors.blackColor },
  nothing: { flexGrow: 1 },
})
