import { type RouteProp, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { EAgentAgencyTab } from '#/core'
import { guarded } from '#/shell/guarded'
import type { RouteNames, Routes } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { TopTab } from '#/ui/controls/TopTab'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { resetFilters, setFilter } from '../agency-filter-slice'
import { setFindAgentActiveTab, updateAgentSelectedSearch } from '../find-agent-slice'
import { AgentSrSearch } from '../search/AgentSrSearch'
import { AgencyLists } from './AgencyLists'
import { AgentLists } from './AgentLists'
import { useOwnSearch } from './use-own-search'

const routes = [
  { key: EAgentAgencyTab.AGENT, title: 'Agents' },
  { key: EAgentAgencyTab.AGENCY, title: 'Agencies' },
]

/** Who sells and lets homes in a place. */
export function FindAgentSearch() {
  const dispatch = useAppDispatch()
  const isReady = useSearchOfRoute()
  const search = useOwnSearch()
  const { activeTab } = search
  const index = activeTab === EAgentAgencyTab.AGENT ? 0 : 1
  useStatusBarEffect(false)

  const handleTabPress = (pressed: number) =>
    guarded('/FindAgentSearch/handleTabPress', () => {
      const tab = routes[pressed]?.key
      if (tab && tab !== activeTab) dispatch(setFindAgentActiveTab(tab))
    })

  return (
    <View style={styles.screen}>
      <AgentSrSearch name={search.places[0]?.displayText} />
      {isReady && (
        <TopTab
          navigationState={{ index, routes }}
          renderScene={({ route }) =>
            route.key === EAgentAgencyTab.AGENT ? (
              <AgentLists search={search} />
            ) : (
              <AgencyLists search={search} />
            )
          }
          onIndexChange={handleTabPress}
          currentTab={index}
          lazy
        />
      )}
    </View>
  )
}

/**
 * Takes the search over from a link. Without one it is in the store already, and only a filter that
 * an earlier search has left goes. The lists wait for it: they would ask for something else first.
 */
function useSearchOfRoute(): boolean {
  const dispatch = useAppDispatch()
  const { params } = useRoute<RouteProp<Routes, typeof RouteNames.agentSearch>>()
  const [isReady, setIsReady] = useState(false)

  const takeOver = useEffectEvent(() => {
    if (params?.useRouteParams) {
      const { state, lgaName, postcode, suburbNameSlug, sort, propertyTypes } = params
      const activeTab = params.activeTab ?? EAgentAgencyTab.AGENCY
      const place = { state, lgaName, postcode, suburbName: suburbNameSlug, sort }
      dispatch(setFindAgentActiveTab(activeTab))
      dispatch(updateAgentSelectedSearch([place]))
      if (propertyTypes?.length) dispatch(setFilter({ selectedTab: activeTab, propertyTypes }))
    } else if (!isReady) {
      dispatch(resetFilters())
    }
    setIsReady(true)
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies(params): another link may come while the screen is open
  useEffect(() => {
    takeOver()
  }, [params])

  return isReady
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: AppColors.white },
})
