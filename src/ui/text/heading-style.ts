import { StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'

export const Headingstyle = StyleSheet.create({
  Heading: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 32,
    lineHeight: 36,
    color: AppColors.blackShade1,
  },
  /** For the content of a page while it loads anew. */
  loaderContainer: { opacity: 0.5, zIndex: 99 },
})
