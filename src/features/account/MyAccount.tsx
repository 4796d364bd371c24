import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { getLoginToken } from '#/shell/session/token'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { Loader } from '#/ui/states/Loader'
import { myAccountPageViewPost } from './account-analytics'
import { ListingOption } from './ListingOption'
import { signOut } from './sign-out'

const options = [
  {
    icon: iconConstants.user01,
    title: AppStrings.myProfile,
    description: AppStrings.myProfileDescription,
    open: () => NavigationService.navigate(RouteNames.myProfile),
  },
  {
    icon: iconConstants.notificationText,
    title: AppStrings.myEnquiriesandOffers,
    description: AppStrings.enquireAndOfferDescription,
    open: () => NavigationService.push(RouteNames.enquireAndOffers),
  },
  {
    icon: iconConstants.searchesAlerts,
    title: AppStrings.searchesAndAlerts,
    description: AppStrings.searchesAndAlertsDescription,
    open: () => NavigationService.navigate(RouteNames.searchAndAlerts),
  },
  {
    icon: iconConstants.accountIcon,
    title: AppStrings.accountSettings,
    description: AppStrings.manageLoginDetailsAndNotificationPreferences,
    open: () => NavigationService.push(RouteNames.accountSetting),
  },
  {
    icon: iconConstants.exploreMoreIcon,
    title: AppStrings.exploreMore,
    description: AppStrings.helpfulResourcesLikeAdviceAndNewsArticles,
    open: () => NavigationService.navigate(RouteNames.moreScreen),
  },
]

/** The way to everything that belongs to the user, and out. */
export function MyAccount() {
  const [isBusy, setIsBusy] = useState(false)
  useStatusBarEffect(false)

  useFocusEffect(
    useCallback(() => {
      if (getLoginToken()) myAccountPageViewPost()
    }, []),
  )

  const onPressLogout = () => {
    // It stays busy: the sign-in screens take this one's place.
    setIsBusy(true)
    signOut()
  }

  return (
    <View style={styles.page}>
      {isBusy && <Loader />}
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        {options.map(({ icon, title, description, open }) => (
          <ListingOption
            key={title}
            leftIcon={{ name: icon, size: 32, color: AppColors.primary }}
            rightIcon={{ name: iconConstants.chevronright, size: 20, color: AppColors.iconColor }}
            title={title}
            description={description}
            onPress={open}
            containerStyle={styles.card}
          />
        ))}
        <Button
          buttonTitle={AppStrings.logout}
          buttonTitleStyle={styles.logoutTitle}
          leftIconName={iconConstants.logOut}
          leftIconSize={22}
          containerStyle={styles.logout}
          isDisabled={isBusy}
          onPress={onPressLogout}
        />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.white },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 20 },
  card: { borderRadius: 10 },
  logout: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 8,
    marginTop: 4,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  logoutTitle: { color: AppColors.quaternary },
})
