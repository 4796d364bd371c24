import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { TabView } from 'react-native-tab-view'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { fontScale } from '#/theme/scaling'
import { TabContent } from '../screen/TabContent'
import { pagerFrame } from '../scrolling/scroll-moves'
import { TextView } from '../text/TextView'
import { Touchable } from './Touchable'

export type TopTabRoute = { key: string; title: string }

type Props<Route extends TopTabRoute> = {
  navigationState: { index: number; routes: Route[] }
  renderScene: (scene: { route: Route }) => ReactNode
  /** A title was pressed, or the user swiped to another tab. */
  onIndexChange?: (index: number) => void
  swipeEnabled?: boolean
  style?: StyleProp<ViewStyle>
  /** The tab that is underlined; the pager does not move the line by itself. */
  currentTab?: number
  /** Makes each scene when its tab is first shown. */
  lazy?: boolean
}

/** Scenes to swipe between, under a row of their titles. */
export function TopTab<Route extends TopTabRoute>({
  navigationState,
  renderScene,
  onIndexChange = () => {},
  swipeEnabled = true,
  style,
  currentTab = 0,
  lazy = false,
}: Props<Route>) {
  const { width } = useWindowDimensions()
  const { index, routes } = navigationState
  return (
    <View {...pagerFrame}>
      <TabView
        navigationState={navigationState}
        renderScene={({ route }) => (
          <TabContent isShown={route.key === routes[index]?.key}>
            {renderScene({ route })}
          </TabContent>
        )}
        renderTabBar={() => (
          <TabBar routes={navigationState.routes} currentTab={currentTab} onPress={onIndexChange} />
        )}
        onIndexChange={onIndexChange}
        initialLayout={{ width }}
        swipeEnabled={swipeEnabled}
        lazy={lazy}
        style={[styles.pager, style]}
      />
    </View>
  )
}

type TabBarProps = {
  routes: readonly TopTabRoute[]
  currentTab: number
  onPress: (index: number) => void
}

const TabBar = ({ routes, currentTab, onPress }: TabBarProps) => (
  <View style={styles.bar} role="tablist">
    {routes.map(({ key, title }, index) => (
      <Touchable
        key={key}
        accessibilityRole="tab"
        aria-selected={index === currentTab}
        style={[styles.tab, index === currentTab && styles.currentTab]}
        onPress={() => onPress(index)}
      >
        <TextView title={title} style={styles.title} />
      </Touchable>
    ))}
  </View>
)

const styles = StyleSheet.create({
  pager: { flex: 1, backgroundColor: AppColors.white },
  bar: {
    flexDirection: 'row',
    marginTop: 3,
    backgroundColor: AppColors.white,
    borderBottomWidth: 0.5,
    borderBottomColor: AppColors.divider,
  },
  tab: {
    flex: 1,
    justifyContent: 'center',
    paddingVertical: 12,
    borderBottomWidth: 4,
    borderBottomColor: AppColors.transparent,
  },
  currentTab: { borderBottomColor: AppColors.primary },
  title: {
    fontSize: fontScale(14),
    lineHeight: fontScale(18),
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    letterSpacing: -0.04,
    textAlign: 'center',
  },
})
