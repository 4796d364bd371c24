import { StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'

/** What the sections of the council and suburb pages have in common. */
export const sectionStyles = StyleSheet.create({
  heading: {
    marginTop: 30,
    marginHorizontal: 16,
    marginBottom: 15,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 20,
    lineHeight: 24,
    color: AppColors.blackShade1,
  },
  card: { padding: 16, borderRadius: 12, backgroundColor: AppColors.white },
})
