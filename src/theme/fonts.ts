import { DMSans_400Regular } from '@expo-google-fonts/dm-sans/400Regular'
import { DMSans_500Medium } from '@expo-google-fonts/dm-sans/500Medium'
import { DMSans_600SemiBold } from '@expo-google-fonts/dm-sans/600SemiBold'
import { DMSans_700Bold } from '@expo-google-fonts/dm-sans/700Bold'
import { GolosText_400Regular } from '@expo-google-fonts/golos-text/400Regular'
import { GolosText_500Medium } from '@expo-google-fonts/golos-text/500Medium'
import { GolosText_600SemiBold } from '@expo-google-fonts/golos-text/600SemiBold'
import { GolosText_700Bold } from '@expo-google-fonts/golos-text/700Bold'

export const FONT_FAMILY = {
  GOLOS_MEDIUM: 'GolosText-Medium',
  GOLOS_SWMI_BOLD: 'GolosText-SemiBold',
  GOLOS_BOLD: 'GolosText-Bold',
  GOLOS_REGULAR: 'GolosText-Regular',
  SANS_REGULAR: 'DM Sans',
  SANS_MEDIUM: 'DM Sans-Medium',
  SANS_SEMI_BOLD: 'DM Sans-SemiBold',
  SANS_BOLD: 'DM Sans-Bold',
} as const

/** The font file of each family name, as the font loader takes them. */
export const fontFiles = {
  [FONT_FAMILY.GOLOS_MEDIUM]: GolosText_500Medium,
  [FONT_FAMILY.GOLOS_SWMI_BOLD]: GolosText_600SemiBold,
  [FONT_FAMILY.GOLOS_BOLD]: GolosText_700Bold,
  [FONT_FAMILY.GOLOS_REGULAR]: GolosText_400Regular,
  [FONT_FAMILY.SANS_REGULAR]: DMSans_400Regular,
  [FONT_FAMILY.SANS_MEDIUM]: DMSans_500Medium,
  [FONT_FAMILY.SANS_SEMI_BOLD]: DMSans_600SemiBold,
  [FONT_FAMILY.SANS_BOLD]: DMSans_700Bold,
}

export const FONT_WEIGHT = {
  FW_NORMAL: 'normal',
  FW_BOLD: 'bold',
  FW_200: '200',
  FW_300: '300',
  FW_400: '400',
  FW_500: '500',
  FW_600: '600',
  FW_700: '700',
  FW_800: '800',
} as const
