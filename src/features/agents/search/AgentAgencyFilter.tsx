import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { EAgentAgencyTab } from '#/core'
import { FilterRenderer } from '#/features/search/FilterRenderer'
import { FilterTabs } from '#/features/search/FilterTabs'
import { FilterTypeHeader } from '#/features/search/FilterTypeHeader'
import { toggleArrayValue } from '#/features/search/filter-rules'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { type AgentFilter, defaultAgentFilters, setFilter } from '../agency-filter-slice'
import { AgentSrFilterTabs, filterSections } from './agent-filter-options'

type Props = {
  /** The list on screen, with which the choice begins. */
  activeTab: EAgentAgencyTab
  onShowBtnPress: (filter: AgentFilter) => void
}

/** Edits a copy of the applied filter, which counts once the user searches. */
export function AgentAgencyFilter({ activeTab, onShowBtnPress }: Props) {
  const dispatch = useAppDispatch()
  const applied = useAppSelector(({ agencyFilter }) => agencyFilter.finishedFilter)
  const [filter, setPendingFilter] = useState({ ...applied, selectedTab: activeTab })
  const selected = AgentSrFilterTabs.find(({ value }) => value === filter.selectedTab)

  const chooseTab = (title: string) => {
    const tab = AgentSrFilterTabs.find((each) => each.title === title)
    if (tab) setPendingFilter({ ...filter, selectedTab: tab.value })
  }

  const search = () => {
    dispatch(setFilter(filter))
    onShowBtnPress(filter)
  }

  return (
    <ScrollView style={styles.panel} contentContainerStyle={styles.content} bounces={false}>
      <FilterTabs
        fieldName="selectedTab"
        tabs={AgentSrFilterTabs.map(({ title }) => title)}
        selectedTab={selected?.title ?? ''}
        tabStyle={styles.tab}
        onPress={(_, title) => chooseTab(title)}
      />
      {filterSections.map(({ heading, icon, filterFieldName, filterFieldData }) => (
        <View key={filterFieldName} style={styles.section}>
          <FilterTypeHeader icon={icon} heading={heading} />
          <FilterRenderer
            aria-label={heading}
            fieldName={filterFieldName}
            data={filterFieldData}
            selectedValue={filter[filterFieldName]}
            onPress={(name, value) =>
              setPendingFilter({ ...filter, [name]: toggleArrayValue(filter[name], String(value)) })
            }
          />
        </View>
      ))}
      <View style={styles.buttons}>
        <Button
          buttonTitle={AppStrings.showbutton}
          containerStyle={styles.button}
          onPress={search}
        />
        <Button
          buttonTitle={AppStrings.Reset}
          buttonTitleStyle={styles.resetTitle}
          containerStyle={[styles.button, styles.reset]}
          onPress={() =>
            setPendingFilter({ ...filter, propertyTypes: defaultAgentFilters.propertyTypes })
          }
        />
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  panel: { flex: 1, backgroundColor: AppColors.white },
  content: { gap: 24, paddingHorizontal: 16, paddingBottom: 60 },
  tab: { minWidth: '50%' },
  section: { gap: 16 },
  buttons: { gap: 8, marginTop: 6 },
  button: { alignSelf: 'stretch', minHeight: 48, justifyContent: 'center' },
  reset: { borderColor: AppColors.transparent, backgroundColor: AppColors.transparent },
  resetTitle: { color: AppColors.blackColor },
})
