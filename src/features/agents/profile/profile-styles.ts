import { StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'

/** What the sections of a profile have in common. */
export const profileStyles = StyleSheet.create({
  card: {
    gap: 16,
    marginVertical: 8,
    paddingHorizontal: 16,
    paddingVertical: 24,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  heading: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 20,
    lineHeight: 26,
    color: AppColors.quaternary,
  },
  text: { fontSize: 16, lineHeight: 24 },
})
