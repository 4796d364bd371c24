import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Checkbox } from '#/ui/controls/Checkbox'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { KorText } from '#/ui/text/KorText'
import type { FilterOption } from './filter-options'

const FIRST_OPTIONS = 4

type Props<Name extends string> = {
  fieldName: Name
  data: readonly FilterOption[]
  selectedValue: readonly string[]
  onPress: (fieldName: Name, value: string) => void
}

/** A long list of boxes to tick, of which the first few show until more are wanted. */
export function MultiSelectorCheckbox<Name extends string>({
  fieldName,
  data,
  selectedValue,
  onPress,
}: Props<Name>) {
  const [isExpanded, setIsExpanded] = useState(false)

  return (
    <View style={styles.list}>
      {data.slice(0, isExpanded ? undefined : FIRST_OPTIONS).map(({ label, value }) => (
        <Checkbox
          key={value}
          label={String(label)}
          isChecked={selectedValue.includes(String(value))}
          onChange={() => onPress(fieldName, String(value))}
        />
      ))}
      <Touchable
        style={styles.more}
        aria-expanded={isExpanded}
        onPress={() => setIsExpanded(!isExpanded)}
      >
        <KorText
          text={isExpanded ? AppStrings.showLess : AppStrings.showMore}
          style={styles.moreText}
        />
        <Icon
          iconName={isExpanded ? iconConstants.chevronup : iconConstants.chevrondown}
          color={AppColors.primary}
        />
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: 18 },
  more: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4 },
  moreText: { fontSize: 15, fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, color: AppColors.primary },
})
