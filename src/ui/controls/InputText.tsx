import { type ReactElement, type Ref, useImperativeHandle, useRef, useState } from 'react'
import {
  type StyleProp,
  StyleSheet,
  TextInput,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { withFontFace } from '../text/font-face'
import { KorText } from '../text/KorText'

export type InputTextHandle = { focusTextInput: () => void }

type FieldProps = Pick<
  TextInputProps,
  | 'placeholder'
  | 'onFocus'
  | 'onBlur'
  | 'editable'
  | 'multiline'
  | 'numberOfLines'
  | 'maxLength'
  | 'keyboardType'
  | 'inputMode'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'autoComplete'
  | 'autoFocus'
  | 'accessibilityHint'
>

type Props = FieldProps & {
  ref?: Ref<InputTextHandle>
  /** The label above the field. */
  text?: string | ReactElement | null
  astrick?: boolean
  textContainerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  renderRightIcon?: () => ReactElement | null
  containerStyle?: StyleProp<ViewStyle>
  outerInputContainerStyle?: StyleProp<ViewStyle>
  /** The look of the field itself. */
  placeHolderStyle?: StyleProp<TextStyle>
  placeHolderTextColor?: string
  /** What the field starts with; the field itself holds what is typed from then on. */
  value?: string
  /** Told the text without the blanks at its ends. */
  onChangeText?: (text: string) => void
  onSubmitEditing?: () => void
  /** Stands right after the field. */
  rightChild?: ReactElement | null
  /** What a screen reader calls the field, where neither label nor placeholder says it. */
  'aria-label'?: string
}

export function InputText({
  ref,
  text,
  astrick,
  textContainerStyle,
  textStyle,
  renderRightIcon,
  containerStyle,
  outerInputContainerStyle,
  placeHolderStyle,
  placeholder,
  placeHolderTextColor = AppColors.placeholderColor,
  value,
  onChangeText,
  onSubmitEditing,
  editable = true,
  multiline = false,
  keyboardType,
  // An input mode wins over the kind of keyboard, so it has a default only without one.
  inputMode = keyboardType ? undefined : 'text',
  autoComplete = 'off',
  autoFocus = false,
  rightChild,
  'aria-label': ariaLabel,
  ...field
}: Props) {
  const input = useRef<TextInput>(null)
  // Phones put a changed default text into the field, so it must be what stands there, blanks and all.
  const [typed, setTyped] = useState<string>()
  useImperativeHandle(ref, () => ({ focusTextInput: () => input.current?.focus() }))

  const label = typeof text === 'string' ? text : undefined
  const name = ariaLabel ?? (label || placeholder)

  return (
    <View style={containerStyle}>
      <View style={inputTextStyles.inputTextContainer}>
        {label === undefined ? null : (
          <KorText
            text={label}
            containerStyle={[inputTextStyles.label, textContainerStyle]}
            style={textStyle}
            astrick={astrick}
          />
        )}
        {renderRightIcon?.()}
      </View>
      <View style={outerInputContainerStyle}>
        <TextInput
          {...field}
          ref={input}
          aria-label={astrick && name ? `${name}, required` : name}
          placeholder={placeholder}
          placeholderTextColor={placeHolderTextColor}
          defaultValue={typed ?? value}
          onChangeText={(text) => {
            setTyped(text)
            onChangeText?.(text.trim())
          }}
          onSubmitEditing={() => onSubmitEditing?.()}
          editable={editable}
          multiline={multiline}
          keyboardType={keyboardType}
          inputMode={inputMode}
          autoComplete={autoComplete}
          autoFocus={autoFocus}
          autoCapitalize="none"
          style={withFontFace([
            inputTextStyles.inputText,
            placeHolderStyle,
            multiline ? inputTextStyles.multiline : inputTextStyles.singleLine,
            editable ? inputTextStyles.editable : inputTextStyles.readOnly,
          ])}
        />
        {rightChild}
      </View>
    </View>
  )
}

const inputTextStyles = StyleSheet.create({
  inputTextContainer: { flexDirection: 'row' },
  label: { flexShrink: 1 },
  inputText: {
    margin: 0,
    padding: 0,
    paddingLeft: 10,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    outlineColor: AppColors.primary,
  },
  multiline: { paddingTop: 12, textAlignVertical: 'top' },
  singleLine: { textAlignVertical: 'center' },
  editable: { color: AppColors.blackColor },
  readOnly: { color: AppColors.subTitleGray, backgroundColor: AppColors.whiteShade1 },
})
