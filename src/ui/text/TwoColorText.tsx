import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native'

type Props = {
  firstText?: string
  secondText?: string
  firstTextstyle?: StyleProp<TextStyle>
  secondTextstyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** Makes the second part a link. */
  onPress?: () => void
}

/** One paragraph in two looks. */
export const TwoColorText = ({
  firstText,
  secondText,
  firstTextstyle,
  secondTextstyle,
  containerStyle,
  onPress,
}: Props) => (
  <View style={containerStyle}>
    {firstText ? (
      <Text style={firstTextstyle}>
        {firstText}
        {secondText ? (
          <Text
            style={secondTextstyle}
            role={onPress && 'link'}
            selectable={false}
            suppressHighlighting
            onPress={onPress}
          >
            {` ${secondText}`}
          </Text>
        ) : null}
      </Text>
    ) : null}
  </View>
)
