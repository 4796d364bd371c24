/*
 * Draws a card with a picture beside a column of heading, description and button, all filled from
 * the one `item` object. It keeps no state and does not know where it leads: the caller puts the
 * press handler into `item`, and only the button receives it, not the picture or the texts. Each
 * style prop stands after the built-in style in its array, so a caller's value wins for the same
 * key while the other defaults stay.
 */
import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Button } from '#/ui/controls/Button'
import { ImageView } from '#/ui/pictures/ImageView'
import { TextView } from '#/ui/text/TextView'

type Props = {
  item: {
    title?: string
    description?: string
    icon: { uri: string }
    /**
     * Without it the button is still drawn, only with an empty title; the heading and the
     * description fall back in the same way.
     */
    buttonTitle?: string
    onPress?: () => void
  }
  /** The picture stands beside the texts unless this stacks them. */
  containerStyle?: StyleProp<ViewStyle>
  buttonContainerStyle?: StyleProp<ViewStyle>
  cardContentStyle?: StyleProp<ViewStyle>
  iconStyle?: StyleProp<ImageStyle>
}

/** A card that leads to another part of the app. */
export const SearchTools = ({
  item: { title = '', description = '', icon, buttonTitle = '', onPress },
  containerStyle,
  buttonContainerStyle,
  cardContentStyle,
  iconStyle,
}: Props) => (
  <View style={[styles.card, containerStyle]}>
    <ImageView
      imageSource={icon}
      size="custom"
      resizeMode="contain"
      style={[styles.picture, iconStyle]}
    />
    <View style={[styles.content, cardContentStyle]}>
      <TextView title={title} style={styles.title} role="heading" />
      <TextView title={description} style={styles.description} />
      <Button
        buttonTitle={buttonTitle}
        buttonTitleStyle={styles.buttonTitle}
        containerStyle={[styles.button, buttonContainerStyle]}
        activeOpacity={0.4}
        onPress={onPress}
      />
    </View>
  </View>
)

/**
 * `content` takes the width that the padding, the picture and the gap leave: on a card 360 wide
 * that is 360 - 48 - 80 - 16 = 216.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 16,
    padding: 24,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  picture: { width: 80, height: 80, borderRadius: 0 },
  content: { flex: 1, gap: 12 },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 20, lineHeight: 26 },
  description: { fontSize: 16, lineHeight: 22, color: AppColors.iconColor },
  button: {
    marginTop: 4,
    paddingHorizontal: 16,
    borderWidth: 2,
    borderColor: AppColors.blackColor,
    backgroundColor: AppColors.white,
  },
  buttonTitle: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, color: AppColors.blackColor },
})
