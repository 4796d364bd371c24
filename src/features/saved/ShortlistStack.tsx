import { useIsFocused } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { RouteNames, type Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { TopTab } from '#/ui/controls/TopTab'
import { NativeModalView } from '#/ui/overlays/NativeModalView'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { getCommonTabHeader } from '#/ui/screen/tab-header'
import { screenOptionsForAllStacks } from '#/ui/search/search-navigation'
import { screenInBoundary } from '#/ui/states/FaultBoundary'
import { AddFriends } from './AddFriends'
import { MyFriendsProperties } from './MyFriendsProperties'
import { setAddFriendModalVisible, updatematomoIndex } from './msp-slice'
import { SavedPropertiesList } from './SavedPropertiesList'
import {
  savedPropertiesPageView,
  trackMyFriendsPropertiesPageView,
} from './saved-properties-analytics'

const Stack = createNativeStackNavigator<Routes>()

export const ShortlistStack = () => (
  <Stack.Navigator screenLayout={screenInBoundary} screenOptions={screenOptionsForAllStacks}>
    <Stack.Screen
      name={RouteNames.saved}
      component={SavedPropertiesSection}
      options={getCommonTabHeader({ headerTitle: AppStrings.shortlist })}
    />
  </Stack.Navigator>
)

/** The homes that the user has saved, and those of friends who share theirs. */
function SavedPropertiesSection() {
  useStatusBarEffect(false)
  return <ShortlistedPropertiesTabs />
}

const routes = [
  { key: '0', title: 'My Shortlisted Properties', Scene: SavedPropertiesList },
  { key: '1', title: "Friend's Properties", Scene: MyFriendsProperties },
]

function ShortlistedPropertiesTabs() {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()
  const [chosenIndex, setChosenIndex] = useState(0)
  const hasFriends = useAppSelector(
    ({ Home, MSP }) => Boolean(Home.SavedProperties.friendsCount) || MSP.friendsList.length > 0,
  )
  const index = hasFriends ? chosenIndex : 0

  useEffect(() => {
    if (!isFocused) return
    dispatch(updatematomoIndex({ matomoIndex: index }))
    if (index === 0) savedPropertiesPageView()
    else trackMyFriendsPropertiesPageView()
  }, [isFocused, index, dispatch])

  return (
    <View style={styles.screen}>
      {hasFriends ? (
        <TopTab
          navigationState={{ index, routes }}
          currentTab={index}
          onIndexChange={setChosenIndex}
          renderScene={({ route: { Scene } }) => <Scene />}
          lazy
        />
      ) : (
        <SavedPropertiesList />
      )}
      <AddFriendBanner />
      {/* A second set of tabs may lie below this one, and both heed the same flag. */}
      {isFocused && <AddFriendsModal />}
    </View>
  )
}

function AddFriendBanner() {
  const dispatch = useAppDispatch()
  return (
    <Button
      isFloatingButton
      buttonTitle={AppStrings.shareShortlist}
      activeOpacity={0.8}
      onPress={() => dispatch(setAddFriendModalVisible(true))}
    />
  )
}

function AddFriendsModal() {
  const dispatch = useAppDispatch()
  const isVisible = useAppSelector(({ MSP }) => MSP.addFriendModalVisible)

  const close = () => {
    if (Keyboard.isVisible()) Keyboard.dismiss()
    dispatch(setAddFriendModalVisible(false))
  }

  return (
    <NativeModalView
      visible={isVisible}
      onRequestClose={close}
      presentationStyle="fullScreen"
      backdropColor={AppColors.white}
      backdropOpacity={1}
      closeOnBackdropPress={false}
      isSafeArea
    >
      <AddFriends onCloseModal={close} />
    </NativeModalView>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
