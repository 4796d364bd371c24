import { StyleSheet, Text, View } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'
import {
  type ENotificationSetting,
  EnableDisableSettingType,
  type NotificationSettingRow,
} from './notification-settings'
import { ToggleSwitch } from './ToggleSwitch'

type Props = {
  row: NotificationSettingRow
  onToggle: (name: ENotificationSetting, isOn: boolean, kind: EnableDisableSettingType) => void
}

/** One kind of message: what it tells, and the ways it may come. */
export const SettingRow = ({ row, onToggle }: Props) => (
  <View style={styles.row}>
    <KorText text={row.title} style={styles.title} />
    <Description html={row.description} />
    {row.showPushOption && row.pushSettingName && (
      <SwitchLine
        kind={EnableDisableSettingType.push}
        icon={iconConstants.pushIcon}
        name={row.pushSettingName}
        isOn={row.isSendPushNotification}
        row={row}
        onToggle={onToggle}
      />
    )}
    {row.showEmailOption && (
      <SwitchLine
        kind={EnableDisableSettingType.email}
        icon={iconConstants.email}
        name={row.settingName}
        isOn={row.isSendEmail}
        row={row}
        onToggle={onToggle}
      />
    )}
  </View>
)

type SwitchLineProps = Props & {
  kind: EnableDisableSettingType
  icon: string
  name: ENotificationSetting
  isOn: boolean
}

const SwitchLine = ({ kind, icon, name, isOn, row, onToggle }: SwitchLineProps) => (
  <View style={styles.switchLine}>
    <Icon iconName={icon} color={AppColors.primary} size={24} />
    <KorText text={kind} containerStyle={styles.switchLabel} style={styles.text} />
    <ToggleSwitch
      value={isOn}
      onPress={() => onToggle(name, !isOn, kind)}
      aria-label={`${row.title.trim()}, ${kind}`}
    />
  </View>
)

/** Splits a paragraph into what stands before its link, the link's address and text, and the rest. */
const link = /<a href="([^"]*)">([^<]*)<\/a>/

function Description({ html }: { html: string }) {
  const [before = '', address, title, after = ''] = html.replace(/<\/?p>/g, '').split(link)
  return (
    <Text style={styles.text}>
      {before}
      {address && (
        <Text role="link" suppressHighlighting style={styles.link} onPress={() => open(address)}>
          {title}
        </Text>
      )}
      {after}
    </Text>
  )
}

function open(address: string) {
  if (address.includes('/saved-searches/')) {
    NavigationService.navigate(RouteNames.searchAndAlerts)
  } else if (address.includes('/shortlist/')) {
    NavigationService.navigate(RouteNames.appStackTab, { screen: RouteNames.tabShortlist })
  }
}

const styles = StyleSheet.create({
  row: {
    gap: 8,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: AppColors.secondry,
  },
  title: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, fontSize: 16, color: AppColors.blackShade1 },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.blackColor,
  },
  link: { color: AppColors.primary, textDecorationLine: 'underline' },
  switchLine: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 32 },
  switchLabel: { flex: 1 },
})
