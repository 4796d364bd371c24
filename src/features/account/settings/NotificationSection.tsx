import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { AppState, ScrollView, StyleSheet, View } from 'react-native'
import { mayShowNotifications } from '#/platform/notifications'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { store, useAppDispatch, useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { Checkbox } from '#/ui/controls/Checkbox'
import { Touchable } from '#/ui/controls/Touchable'
import { ConfirmationModal } from '#/ui/overlays/ConfirmationModal'
import { Icon } from '#/ui/pictures/Icon'
import { FailedPage } from '#/ui/states/FailedPage'
import { KorText } from '#/ui/text/KorText'
import { enableDisableSettingMatomo, notificationPageView } from '../account-analytics'
import { moveSwitch } from '../account-setting-slice'
import { AccountSettingSkeleton } from './AccountSettingSkeleton'
import {
  ENotificationSetting,
  EnableDisableSetting,
  type EnableDisableSettingType,
} from './notification-settings'
import { PushNotificationAlert } from './PushNotificationAlert'
import { SettingRow } from './SettingRow'
import { createSettingChanges } from './setting-changes'

const { UNSUBSCRIBE_ALL, PRIVACY_OPT_IN } = ENotificationSetting
type Refusal = typeof UNSUBSCRIBE_ALL | typeof PRIVACY_OPT_IN

/** Which messages the user gets, and how. */
export function NotificationSection({ focused }: { focused: boolean }) {
  const groups = useAppSelector(({ accountSetting }) => accountSetting.notificationSetting)
  const isRefusingPartners = useAppSelector(({ accountSetting }) => accountSetting.privacyOptIn)
  const isLoading = useAppSelector(({ accountSetting }) => accountSetting.loading)
  const switches = useAppSelector(({ accountSetting }) => accountSetting.switches)
  const [changes] = useState(createSettingChanges)
  const [confirming, setConfirming] = useState<Refusal>()
  const permission = usePermissionAlert(focused)
  const { toggle, refuse } = useChanges(changes)
  useSettingsOnFocus(changes)

  useEffect(() => {
    if (focused) notificationPageView({ title: AppStrings.notificationSettingsMatomo })
  }, [focused])

  // Switches that are not shown count too.
  const isEverythingOff = groups.every(({ data }) =>
    data.every((row) => !row.isSendEmail && !row.isSendPushNotification),
  )

  const change = (refusal: Refusal) => (isRefused: boolean) => {
    if (isRefused) setConfirming(refusal)
    else refuse(refusal, false)
  }
  const confirm = (refusal: Refusal) => () => {
    setConfirming(undefined)
    refuse(refusal, true)
  }

  // Settings that are there stay while they are read again, and with them the user's place.
  if (switches === 'unread' || (switches === 'unreadable' && isLoading)) {
    return <AccountSettingSkeleton />
  }
  if (switches === 'unreadable') {
    return <FailedPage onTryAgain={changes.read} containerStyle={styles.failure} />
  }
  return (
    <ScrollView contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
      <PushNotificationAlert visible={permission.isRefused} onPressCross={permission.hide} />
      {groups.map(({ title, data }) => (
        <View key={title}>
          <KorText text={title} style={styles.groupTitle} role="heading" />
          {data.map((row) => (
            <SettingRow key={row.title} row={row} onToggle={toggle} />
          ))}
        </View>
      ))}
      <Checkbox
        isChecked={isEverythingOff}
        label={AppStrings.unsubscribeEmail}
        onChange={change(UNSUBSCRIBE_ALL)}
      />
      <Checkbox
        isChecked={isRefusingPartners}
        label={AppStrings.optOutText}
        onChange={change(PRIVACY_OPT_IN)}
      />
      <Touchable style={styles.policy} accessibilityRole="link" onPress={openPrivacyPolicy}>
        <KorText text={AppStrings.privacyPolicy} style={styles.policyText} />
        <Icon iconName={iconConstants.earthIcon} color={AppColors.primary} />
      </Touchable>
      <ConfirmationModal
        visible={confirming === UNSUBSCRIBE_ALL}
        heading={AppStrings.aboutToOptOutHeading}
        text={AppStrings.unsubscribeConfirmationText}
        buttonTitle={AppStrings.optOut}
        onCancel={() => setConfirming(undefined)}
        onConfirm={confirm(UNSUBSCRIBE_ALL)}
      />
      <ConfirmationModal
        visible={confirming === PRIVACY_OPT_IN}
        heading={AppStrings.aboutToOptOutHeading}
        text={AppStrings.unsubscribeConfirmationTextOptIn}
        buttonTitle={AppStrings.optOut}
        onCancel={() => setConfirming(undefined)}
        onConfirm={confirm(PRIVACY_OPT_IN)}
      />
    </ScrollView>
  )
}

const openPrivacyPolicy = () =>
  NavigationService.navigate(RouteNames.commonWebView, { url: WebLinks.privacyPolicyLink })

type Changes = ReturnType<typeof createSettingChanges>

function useSettingsOnFocus(changes: Changes) {
  const isSignedIn = useAppSelector(({ login }) => Boolean(login.profile.token))

  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) changes.read()
    }, [isSignedIn, changes]),
  )
}

/** Whether the device refuses notifications; looked up again whenever the user may have changed it. */
function usePermissionAlert(focused: boolean) {
  const [isRefused, setIsRefused] = useState(false)
  const token = useAppSelector(({ login }) => login.profile.token)

  useFocusEffect(
    useCallback(() => {
      if (token && focused) checkNotificationPermission(setIsRefused)
    }, [token, focused]),
  )

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') checkNotificationPermission(setIsRefused)
    })
    return () => subscription.remove()
  }, [])

  return { isRefused, hide: () => setIsRefused(false) }
}

async function checkNotificationPermission(tell: (isRefused: boolean) => void) {
  try {
    // Somebody who has not been asked yet has refused nothing.
    const hasBeenAsked = store.getState().notification.notificationAllowed
    tell(hasBeenAsked && !(await mayShowNotifications()))
  } catch (error) {
    logError({ error, eventName: '/NotificationSection/checkNotificationPermission' })
  }
}

function useChanges(changes: Changes) {
  const dispatch = useAppDispatch()

  const save = async (name: ENotificationSetting, isOn: boolean) => {
    const isSaved = await changes.save(name, isOn)
    if (isSaved) handleToast(AppStrings.notificationSettingsSuccess)
    else handleToast(AppStrings.genericError, false)
    return isSaved
  }

  /** Moves the switch at once; it goes back by itself when the change cannot be saved. */
  const toggle = async (
    name: ENotificationSetting,
    isOn: boolean,
    kind: EnableDisableSettingType,
  ) => {
    dispatch(moveSwitch(name, isOn))
    const isSaved = await save(name, isOn)
    const { enableAlerts, disableAlerts } = EnableDisableSetting
    if (isSaved) enableDisableSettingMatomo(isOn ? enableAlerts : disableAlerts, kind)
  }

  return { toggle, refuse: save }
}

const styles = StyleSheet.create({
  list: { gap: 24, padding: 16, paddingBottom: 32 },
  failure: { flex: 1 },
  groupTitle: {
    fontFamily: FONT_FAMILY.GOLOS_SWMI_BOLD,
    fontSize: 20,
    color: AppColors.blackShade1,
  },
  policy: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8 },
  policyText: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    color: AppColors.primary,
    textDecorationLine: 'underline',
  },
})
