/*
 * Shows a bordered card with a picture, two texts and a line that looks like a link, all inside
 * one pressable area. That line has no handler of its own; the wrapper's `onClickItem` serves the
 * whole card. The wrapper is rendered even while the card is not, so `containerStyle` still counts
 * in the layout then.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '../controls/Touchable'
import { Icon } from '../pictures/Icon'
import { ImageView } from '../pictures/ImageView'
import { TextView } from '../text/TextView'

type Props = {
  img?: { uri: string }
  /**
   * An empty string counts as missing, just as undefined does, here and for `text`.
   */
  heading?: string
  text?: string
  onClickItem?: () => void
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Goes to the card itself, whereas `containerStyle` goes to the pressable wrapper around it.
   */
  innerViewStyle?: StyleProp<ViewStyle>
}

/** Leads to the profile of a suburb. Stays empty until all of it is known. */
export const SuburbProfiles = ({
  img,
  heading,
  text,
  onClickItem,
  containerStyle,
  innerViewStyle,
}: Props) => (
  <Touchable style={containerStyle} onPress={onClickItem} activeOpacity={0.8}>
    {img && heading && text ? (
      <View style={[styles.card, innerViewStyle]}>
        <ImageView imageSource={img} size="custom" style={styles.picture} />
        <View style={styles.texts}>
          <TextView title={heading} style={styles.heading} />
          <TextView title={text} style={styles.text} />
          <View style={styles.link}>
            <TextView title={AppStrings.viewProfile} style={styles.linkText} />
            <Icon iconName={iconConstants.rightArrow} size={15} color={AppColors.primary} />
          </View>
        </View>
      </View>
    ) : null}
  </Touchable>
)

/**
 * The texts get the width the fixed picture leaves: in a card 360 wide, 2 for the borders, 32 for
 * the padding, 72 for the picture and 16 for the gap leave 238.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.grayShade1,
    backgroundColor: AppColors.white,
  },
  picture: { width: 72, height: 72, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  heading: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 22 },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4 },
  linkText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14, color: AppColors.primary },
})
