import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs'
import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useRef, useState } from 'react'
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { FailedPage } from '#/ui/states/FailedPage'
import { TextView } from '#/ui/text/TextView'
import { CircledIcon } from './CircledIcon'
import { NotificationHistory } from './NotificationHistory'
import { notificationPageViewPost } from './notification-analytics'
import { useNotificationBadgeClear } from './notification-badge'
import { onPressAllowPermission } from './notification-display'
import { NotificationStatus } from './notification-enums'
import type { NotificationHistoryItem } from './notification-records'
import { getNotificationHistory, setNotificationHistory } from './notification-slice'

/** A second press on the tab this soon after the first does not reload again. */
const quietTime = 1500

/** The inbox: what push messages have told the user so far. */
export function NotificationHome() {
  const userToken = useAppSelector((state) => state.login.profile.token)
  const { hasNotification, notificationAllowed, notificationList } = useAppSelector(
    (state) => state.notification,
  )
  const { reload, isRefreshing, isFirstLoad, hasFailed } = useHistory(
    userToken,
    notificationAllowed,
  )
  const list = useRef<FlatList<NotificationHistoryItem>>(null)
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  useStatusBarEffect(false)
  useNotificationBadgeClear({ hasNotification, userToken })

  // The effects below run when their reasons change, not whenever `reload` is a new function.
  // biome-ignore-start lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    if (!isFocused) return
    if (userToken) notificationPageViewPost()
    reload(NotificationStatus.pageLoad)
  }, [isFocused, userToken, notificationAllowed])

  useEffect(() => {
    if (hasNotification && navigation.isFocused()) reload(NotificationStatus.pullRefresh)
  }, [hasNotification, userToken, notificationAllowed, notificationList.length])
  // biome-ignore-end lint/correctness/useExhaustiveDependencies: see above

  useTabPress(() => {
    if (!notificationList.length) return false
    list.current?.scrollToOffset({ offset: 0, animated: true })
    reload(NotificationStatus.pullRefresh)
    return true
  })

  if (!notificationAllowed) return <AllowPermission />
  if (hasFailed && !notificationList.length) {
    return (
      <FailedPage
        onTryAgain={() => reload(NotificationStatus.pageLoad)}
        containerStyle={styles.screen}
      />
    )
  }
  return (
    <FlatList
      ref={list}
      data={notificationList}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <NotificationHistory item={item} onPress={openDetail} />}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={isFirstLoad ? null : EmptyNotification}
      initialNumToRender={25}
      bounces={notificationList.length > 0}
      refreshControl={
        <RefreshControl
          refreshing={isRefreshing}
          onRefresh={() => reload(NotificationStatus.pullRefresh)}
          tintColor={AppColors.primary}
          colors={[AppColors.primary]}
        />
      }
      style={styles.screen}
      contentContainerStyle={styles.list}
    />
  )
}

/** The answer outlives a launch, so that the inbox is there at once; only `reload` asks anew. */
function useHistory(userToken: string, isAllowed: boolean) {
  const dispatch = useAppDispatch()
  const [isPulled, setIsPulled] = useState(false)
  const { data, isLoading, isPending, isError, refetch } = useQuery({
    queryKey: ['FETCH_NOTIFICATION_HISTORY'],
    queryFn: async () => {
      const history = await getNotificationHistory(userToken)
      if (!history) throw new Error('The inbox could not be read')
      return history
    },
    retry: false,
    enabled: false,
  })

  useEffect(() => {
    if (data) dispatch(setNotificationHistory(data))
  }, [data, dispatch])

  const reload = async (reason: NotificationStatus) => {
    if (!userToken || !isAllowed) return
    if (reason === NotificationStatus.pullRefresh) setIsPulled(true)
    await refetch()
    setIsPulled(false)
  }

  return {
    reload,
    isRefreshing: isPulled || isLoading,
    hasFailed: isError,
    isFirstLoad: isPending && Boolean(userToken),
  }
}

/** Calls back when the tab is pressed whose screen shows already; a false answer does not count. */
function useTabPress(onPress: () => boolean) {
  const navigation = useNavigation()
  const lastPress = useRef(0)

  useEffect(() => {
    const tabs = navigation.getParent<BottomTabNavigationProp<Routes>>()
    return tabs?.addListener('tabPress', () => {
      const now = Date.now()
      if (!navigation.isFocused() || now - lastPress.current < quietTime) return
      if (onPress()) lastPress.current = now
    })
  }, [navigation, onPress])
}

const openDetail = ({ id, notificationType, title = '', body = '' }: NotificationHistoryItem) =>
  NavigationService.navigate(RouteNames.notificationDetail, {
    notificationId: id,
    notificationType,
    title,
    body,
  })

const Gap = () => <View style={styles.gap} />

export const AllowPermission = () => (
  <View style={[styles.screen, styles.centred]}>
    <CircledIcon iconName={iconConstants.bellIconBlue} />
    <TextView title={AppStrings.noNotificationsYetDesc} style={styles.text} />
    <Button
      buttonTitle={AppStrings.allowPermission}
      containerStyle={styles.button}
      onPress={onPressAllowPermission}
    />
  </View>
)

export const EmptyNotification = () => (
  <View style={styles.centred}>
    <CircledIcon iconName={iconConstants.bellIconBlue} />
    <TextView title={AppStrings.noNotificationsYet} style={styles.text} />
  </View>
)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.screenBackground },
  list: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 10 },
  gap: { height: 10 },
  centred: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 16 },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: AppColors.matteBlack,
  },
  button: { alignSelf: 'stretch', justifyContent: 'center', borderRadius: 8 },
})
