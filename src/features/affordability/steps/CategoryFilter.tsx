import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type ChipLook = {
  buttonStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  subTitleStyle?: StyleProp<TextStyle>
  showArrow?: boolean
}

type Chip = { id: number | string; title: string; subTitle?: string }

type Props<Item> = ChipLook & {
  data?: readonly Item[]
  selectedId?: number | string | null
  onItemPress: (item: Item) => void
}

/** Places to choose one of. */
export function CategoryFilter<Item extends Chip>({
  data = [],
  selectedId,
  onItemPress,
  ...look
}: Props<Item>) {
  if (data.length === 0) return null
  return (
    <View style={styles.chips} role="radiogroup">
      {data.map((item) => (
        <ChipButton
          {...look}
          key={item.id}
          title={item.title}
          subTitle={item.subTitle}
          isActive={item.id === selectedId}
          onPress={() => onItemPress(item)}
        />
      ))}
    </View>
  )
}

type ChipProps = ChipLook & Omit<Chip, 'id'> & { isActive: boolean; onPress: () => void }

export const ChipButton = ({
  title,
  subTitle,
  isActive,
  onPress,
  buttonStyle,
  titleStyle,
  subTitleStyle,
  showArrow = false,
}: ChipProps) => (
  <Touchable
    style={[styles.chip, isActive && styles.activeChip, buttonStyle]}
    disabled={isActive}
    accessibilityRole="radio"
    aria-checked={isActive}
    onPress={onPress}
  >
    <View style={styles.texts}>
      <TextView title={title} style={[styles.title, isActive && styles.activeText, titleStyle]} />
      {subTitle ? (
        <TextView
          title={subTitle}
          style={[styles.subTitle, isActive && styles.activeText, subTitleStyle]}
        />
      ) : null}
    </View>
    {showArrow && (
      <Icon
        iconName={iconConstants.arrownarrowright}
        size={20}
        color={isActive ? AppColors.white : AppColors.blackShade1}
      />
    )}
  </Touchable>
)

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  activeChip: { borderColor: AppColors.primary, backgroundColor: AppColors.primary },
  texts: { flexShrink: 1 },
  title: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.blackShade1,
  },
  subTitle: { fontSize: 12, lineHeight: 16, color: AppColors.subTitleGray },
  activeText: { color: AppColors.white },
})
