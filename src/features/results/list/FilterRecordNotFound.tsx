import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

/** Says that a search has found nothing. */
export const FilterRecordNotFound = () => (
  <View style={styles.box}>
    <Icon iconName={iconConstants.infoCircleNew} size={22} color={AppColors.darkCerulean} />
    <View style={styles.texts}>
      <TextView title={AppStrings.propertiesNotMatch} style={styles.heading} />
      <TextView title={AppStrings.similarCriteria} style={styles.text} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: 12,
    margin: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: AppColors.bubbles,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
  },
  texts: { flex: 1, gap: 8 },
  heading: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 17, lineHeight: 24 },
  text: { fontSize: 15, lineHeight: 22 },
})
