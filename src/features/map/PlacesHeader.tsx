import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type Props = { count: number; onClose: () => void; headingStyle?: StyleProp<TextStyle> }

/** Heads the preview of a marker that stands for several homes. */
export const PlacesHeader = ({ count, onClose, headingStyle }: Props) => (
  <View style={styles.header}>
    <TextView
      title={`${count} places at this location`}
      containerStyle={styles.headingContainer}
      style={[styles.heading, headingStyle]}
      numberOfLines={1}
      role="heading"
    />
    <Icon
      iconName={iconConstants.closeIcon}
      size={20}
      color={AppColors.quaternary}
      isDisabled={false}
      onPress={onClose}
    />
  </View>
)

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  headingContainer: { flex: 1 },
  heading: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16 },
})
