import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Button } from '#/ui/Button'
import { useStatusBarEffect } from '#/ui/status-bar'
import { AccountTabSection } from './settings/AccountTabSection'
import { NotificationSection } from './settings/NotificationSection'

const routes = [
  { key: 'notification', title: 'Notification & Privacy', Section: NotificationSection },
  { key: 'account', title: 'Account', Section: AccountTabSection },
]

export function AccountSetting() {
  const { width } = useWindowDimensions()
  const [index, setIndex] = useState(0)
  useStatusBarEffect(false)

  return (
    <TabView
      lazy
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      initialLayout={{ width }}
      renderTabBar={() => <TabBar index={index} onPress={setIndex} />}
      renderScene={({ route: { Section, key } }) => (
        <Section focused={key === routes[index]?.key} />
      )}
    />
  )
}

type TabBarProps = { index: number; onPress: (index: number) => void }

const TabBar = ({ index, onPress }: TabBarProps) => (
  <View style={styles.bar} role="tablist">
    {routes.map(({ key, title }, at) => (
      <Button
        key={key}
        buttonTitle={title}
        buttonTitleStyle={[styles.title, at === index && styles.chosenTitle]}
        containerStyle={[styles.tab, at === index && styles.chosen]}
        aria-selected={at === index}
        onPress={() => onPress(at)}
      />
    ))}
  </View>
)

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: AppColors.secondry },
  tab: {
    flex: 1,
    justifyContent: 'center',
    borderWidth: 0,
    borderRadius: 0,
    borderBottomWidth: 4,
    borderColor: AppColors.transparent,
    backgroundColor: AppColors.white,
  },
  chosen: { borderColor: AppColors.primary },
  title: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, color: AppColors.iconColor },
  chosenTitle: { color: AppColors.primary },
})
