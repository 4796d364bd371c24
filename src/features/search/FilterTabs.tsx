import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Touchable } from '#/ui/controls/Touchable'
import { KorText } from '#/ui/text/KorText'

type Props<Name extends string> = {
  fieldName: Name
  tabs: readonly string[]
  selectedTab: string
  /** Also told of a press on the tab that is selected. */
  onPress: (fieldName: Name, tab: string) => void
  tabStyle?: StyleProp<ViewStyle>
}

export const FilterTabs = <Name extends string>({
  fieldName,
  tabs,
  selectedTab,
  onPress,
  tabStyle,
}: Props<Name>) => (
  <View style={styles.row} role="tablist">
    {tabs.map((tab) => {
      const isSelected = tab === selectedTab
      return (
        <Touchable
          key={tab}
          style={[styles.tab, isSelected && styles.selected, tabStyle]}
          accessibilityRole="tab"
          aria-selected={isSelected}
          onPress={() => onPress(fieldName, tab)}
        >
          <KorText text={tab} style={[styles.text, isSelected && styles.selectedText]} />
        </Touchable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: AppColors.dividerColor },
  tab: {
    flex: 1,
    minWidth: '33%',
    alignItems: 'center',
    paddingTop: 14,
    paddingBottom: 10,
    borderBottomWidth: 4,
    borderColor: AppColors.transparent,
  },
  selected: { borderColor: AppColors.primary },
  text: { fontSize: 16, fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.iconColor },
  selectedText: { fontFamily: FONT_FAMILY.SANS_BOLD, color: AppColors.blackColor },
})
