import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Touchable } from '../controls/Touchable'
import { KorIcon } from '../pictures/KorIcon'
import { TextView } from './TextView'

type Props = {
  iconName?: string
  size?: number
  iconColor?: string
  iconContainerStyle?: StyleProp<ViewStyle>
  viewBox?: string
  text?: string
  textContainerStyle?: StyleProp<TextStyle>
  /** Makes the whole row pressable. */
  onPress?: () => void
  disabled?: boolean
  /** What a press does, where the text does not say it. */
  'aria-label'?: string
  containerStyle?: StyleProp<ViewStyle>
  mainContainerStyle?: StyleProp<ViewStyle>
  /** Follows the text of a row that is not pressable, and is pressable itself. */
  secondIcon?: string
  secondIconOnPress?: () => void
}

/** An icon with a text beside it. */
export function KorTextIcon({
  iconName,
  size,
  iconColor,
  iconContainerStyle,
  viewBox,
  text,
  textContainerStyle,
  onPress,
  disabled,
  'aria-label': label,
  containerStyle,
  mainContainerStyle = styles.column,
  secondIcon,
  secondIconOnPress,
}: Props) {
  if (!iconName || text === undefined) return <View style={mainContainerStyle} />
  const icon = { iconName, size, color: iconColor, containerStyle: iconContainerStyle }
  return (
    <View style={mainContainerStyle}>
      {onPress ? (
        <Touchable
          style={[styles.row, containerStyle]}
          onPress={onPress}
          disabled={disabled}
          aria-label={label}
        >
          <KorIcon {...icon} viewBox={viewBox} />
          <TextView
            title={text}
            containerStyle={styles.titleBox}
            style={[styles.title, textContainerStyle]}
          />
        </Touchable>
      ) : (
        <View style={[styles.row, containerStyle]}>
          <KorIcon {...icon} />
          <TextView title={text} style={[styles.heading, textContainerStyle]} />
          {secondIcon ? (
            <KorIcon
              iconName={secondIcon}
              size={20}
              color={AppColors.iconColor}
              onPress={secondIconOnPress}
            />
          ) : null}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { flex: 1, flexDirection: 'column' },
  row: { flexDirection: 'row', alignItems: 'center' },
  titleBox: { flexShrink: 1 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, color: AppColors.blackColor },
  heading: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 40, color: AppColors.blackColor },
})
