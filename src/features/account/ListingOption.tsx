import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type OptionIcon = { name: string; size: number; color: string }

type Props = {
  leftIcon?: OptionIcon
  rightIcon?: OptionIcon
  title: string
  description: string
  onPress?: () => void
  containerStyle?: StyleProp<ViewStyle>
  leftIconStyle?: StyleProp<ViewStyle>
  rightIconStyle?: StyleProp<ViewStyle>
  textContainerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
  descriptionStyle?: StyleProp<TextStyle>
}

/** An entry of a menu, drawn as a card. */
export function ListingOption({ leftIcon, rightIcon, title, description, ...rest }: Props) {
  if (!leftIcon || !rightIcon || !rest.onPress) return null
  return (
    <Touchable style={[styles.card, rest.containerStyle]} onPress={rest.onPress}>
      <Icon
        iconName={leftIcon.name}
        size={leftIcon.size}
        color={leftIcon.color}
        viewBox={`0 0 ${leftIcon.size} ${leftIcon.size}`}
        containerStyle={rest.leftIconStyle}
      />
      <View style={[styles.texts, rest.textContainerStyle]}>
        <TextView title={title} style={[styles.title, rest.titleStyle]} />
        <TextView
          title={description}
          style={[styles.description, rest.descriptionStyle]}
          numberOfLines={2}
        />
      </View>
      <Icon
        iconName={rightIcon.name}
        size={rightIcon.size}
        color={rightIcon.color}
        viewBox="-1 0 20 20"
        containerStyle={rest.rightIconStyle}
      />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: FONT_FAMILY.GOLOS_MEDIUM, fontSize: 16, color: AppColors.blackShade1 },
  description: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 14,
    lineHeight: 18,
    color: AppColors.iconColor,
  },
})
