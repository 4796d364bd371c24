import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type Props = {
  title?: string | null
  subTitle?: string | null
  handleAddEvent: () => void
  mainContainerStyle?: StyleProp<ViewStyle>
}

/** A day and time, with a button that puts it into the calendar. */
export const ScheduleCard = ({ title, subTitle, handleAddEvent, mainContainerStyle }: Props) => (
  <View style={[styles.row, mainContainerStyle]}>
    <View style={styles.texts}>
      <TextView title={title} style={styles.title} />
      <TextView title={subTitle} style={styles.subTitle} />
    </View>
    <Icon
      iconName={iconConstants.calendarplus}
      size={24}
      containerStyle={styles.button}
      isDisabled={false}
      onPress={handleAddEvent}
      aria-label="Add to calendar"
    />
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  texts: { flex: 1 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  subTitle: { fontSize: 16, lineHeight: 22, color: AppColors.iconColor },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
})
