import { useState } from 'react'
import { TopTab } from '#/ui/controls/TopTab'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { AccountTabSection } from './settings/AccountTabSection'
import { NotificationSection } from './settings/NotificationSection'
import { EAccountSettingTabs } from './settings/notification-settings'

const routes = [
  {
    key: EAccountSettingTabs.notification,
    title: 'Notification & Privacy',
    Section: NotificationSection,
  },
  { key: EAccountSettingTabs.account, title: 'Account', Section: AccountTabSection },
]

export function AccountSetting() {
  const [index, setIndex] = useState(0)
  useStatusBarEffect(false)

  return (
    <TopTab
      lazy
      navigationState={{ index, routes }}
      currentTab={index}
      onIndexChange={setIndex}
      renderScene={({ route: { Section, key } }) => (
        <Section focused={key === routes[index]?.key} />
      )}
    />
  )
}
