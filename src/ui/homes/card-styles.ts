import { StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { propertyDetailCardImageHeight, propertyDetailCardWidth } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'

/** What the cards of a home have in common. */
export const homeCardStyles = StyleSheet.create({
  /** A card in a row that is scrolled sideways. */
  rowCard: {
    width: propertyDetailCardWidth,
    borderRadius: 12,
    backgroundColor: AppColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.15)',
  },
  pictures: { borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
  picture: { width: '100%', height: propertyDetailCardImageHeight, borderRadius: 0 },
  /** Lies over the top of the picture. */
  agency: { position: 'absolute', top: 0, left: 0, right: 0 },
  price: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 24 },
  address: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
})
