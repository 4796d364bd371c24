import { useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY, FONT_WEIGHT } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { OptionSheet, type SelectOption } from '../overlays/OptionSheet'
import { Icon } from '../pictures/Icon'
import { KorText } from '../text/KorText'
import { Touchable } from './Touchable'

type Props = {
  dropDownList: readonly SelectOption[]
  /** The chosen value as text, whatever the type of the options' values. */
  selectedValue?: string
  onValueChange: (value: string) => void
  title?: string
  /** Marks a required field. */
  titleAstrick?: boolean
  titleStyle?: StyleProp<TextStyle>
  titleContainerStyle?: StyleProp<ViewStyle>
  containerStyle?: StyleProp<ViewStyle>
  fieldStyle?: StyleProp<ViewStyle>
  disabled?: boolean
  placeholder?: string
  placeholderTextColor?: string
  /** In per cent of the space that the field is given. */
  maxWidth?: number
  minHeight?: number
  fontSize?: number
  fontWeight?: TextStyle['fontWeight']
  fontFamily?: string
  /** Where a larger text would break within its words. */
  maxFontSizeMultiplier?: number
  /** What a screen reader calls a field without a title. */
  'aria-label'?: string
}

/** A field that opens a sheet with its options. */
export function AccessibleSelect({
  dropDownList,
  selectedValue,
  onValueChange,
  title,
  titleAstrick = false,
  titleStyle,
  titleContainerStyle,
  containerStyle,
  fieldStyle,
  disabled = false,
  placeholder = 'Select',
  placeholderTextColor = AppColors.placeholderColor,
  maxWidth = 100,
  minHeight = 45,
  fontSize = 16,
  fontWeight = FONT_WEIGHT.FW_600,
  fontFamily = FONT_FAMILY.GOLOS_MEDIUM,
  maxFontSizeMultiplier,
  'aria-label': name = title,
}: Props) {
  const [isOpen, setIsOpen] = useState(false)
  const chosen = dropDownList.find(({ value }) => String(value) === selectedValue)
  const text = String(chosen?.label ?? placeholder)

  return (
    <View style={[{ width: `${maxWidth}%` }, containerStyle]}>
      {title ? (
        <KorText
          text={title}
          astrick={titleAstrick}
          containerStyle={[styles.title, titleContainerStyle]}
          style={[styles.titleText, titleStyle]}
        />
      ) : null}
      <Touchable
        style={[styles.field, { minHeight }, fieldStyle, disabled && styles.disabled]}
        disabled={disabled}
        aria-label={name ? `${name}, ${text}` : text}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(true)}
      >
        <KorText
          text={text}
          containerStyle={styles.value}
          style={[{ fontSize, fontWeight, fontFamily }, !chosen && { color: placeholderTextColor }]}
          numberOfLines={2}
          maxFontSizeMultiplier={maxFontSizeMultiplier}
        />
        <Icon iconName={iconConstants.chevrondown} size={23} color={AppColors.iconColor} />
      </Touchable>
      {isOpen && (
        <OptionSheet
          options={dropDownList}
          chosen={chosen}
          onPick={onValueChange}
          onClosed={() => setIsOpen(false)}
          closesOnGrabber
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  title: { marginBottom: 6 },
  titleText: { fontSize: 14 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
    backgroundColor: AppColors.white,
  },
  disabled: { backgroundColor: AppColors.whiteShade1 },
  value: { flex: 1 },
})
