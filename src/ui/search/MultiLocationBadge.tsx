import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { fontScale } from '#/theme/scaling'
import { Touchable } from '../controls/Touchable'
import { Icon } from '../pictures/Icon'
import { TextView } from '../text/TextView'

type Props = {
  primaryText: string
  /** How many places there are besides the first. */
  additionalCount: number
  onPress: () => void
  primaryTextStyle?: StyleProp<TextStyle>
  countTextStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** The first of the searched places, and how many more there are. */
export function MultiLocationBadge({
  primaryText,
  additionalCount,
  onPress,
  primaryTextStyle,
  countTextStyle,
  containerStyle,
}: Props) {
  if (!primaryText) return null
  const others = additionalCount > 0 ? `+${additionalCount}` : ''
  return (
    <Touchable
      style={[styles.row, containerStyle]}
      onPress={onPress}
      aria-label={`Change the search: ${primaryText} ${others}`.trim()}
    >
      <View style={[styles.chip, additionalCount === 0 ? styles.alone : styles.besideOthers]}>
        <TextView
          title={primaryText}
          numberOfLines={1}
          containerStyle={styles.place}
          style={[styles.text, primaryTextStyle]}
        />
        <Icon iconName={iconConstants.crossIcon} size={20} color={AppColors.white} />
      </View>
      {others ? (
        <View style={styles.chip}>
          <TextView title={others} style={[styles.text, countTextStyle]} />
        </View>
      ) : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: AppColors.primary,
  },
  alone: { maxWidth: '100%' },
  besideOthers: { maxWidth: '87%' },
  place: { flexShrink: 1, maxWidth: '94%' },
  text: { fontSize: fontScale(14), fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.white },
})
