import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Touchable } from '#/ui/controls/Touchable'
import { TextView } from '#/ui/text/TextView'

type Props<Key extends string> = {
  tabs: readonly { key: Key; title: string }[]
  selected: Key
  onSelect: (key: Key) => void
}

/** Tabs of one width that change what stands below them. */
export const TabRow = <Key extends string>({ tabs, selected, onSelect }: Props<Key>) => (
  <View style={styles.row} role="tablist">
    {tabs.map(({ key, title }) => {
      const isSelected = key === selected
      return (
        <Touchable
          key={key}
          accessibilityRole="tab"
          aria-selected={isSelected}
          style={[styles.tab, isSelected && styles.selectedTab]}
          onPress={() => onSelect(key)}
        >
          <TextView
            title={title}
            style={[styles.title, isSelected && styles.selectedTitle]}
            maxFontSizeMultiplier={1.2}
          />
        </Touchable>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: AppColors.grayShade1 },
  tab: {
    flex: 1,
    justifyContent: 'center',
    minHeight: 44,
    paddingHorizontal: 4,
    paddingVertical: 8,
    borderBottomWidth: 3,
    borderBottomColor: AppColors.transparent,
  },
  selectedTab: { borderBottomColor: AppColors.primary },
  title: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 18,
    textAlign: 'center',
    color: AppColors.darkColor,
  },
  selectedTitle: { color: AppColors.primary },
})
