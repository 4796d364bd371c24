import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { FONT_FAMILY } from '#/theme/fonts'

const families = [
  {
    400: FONT_FAMILY.SANS_REGULAR,
    500: FONT_FAMILY.SANS_MEDIUM,
    600: FONT_FAMILY.SANS_SEMI_BOLD,
    700: FONT_FAMILY.SANS_BOLD,
  },
  {
    400: FONT_FAMILY.GOLOS_REGULAR,
    500: FONT_FAMILY.GOLOS_MEDIUM,
    600: FONT_FAMILY.GOLOS_SWMI_BOLD,
    700: FONT_FAMILY.GOLOS_BOLD,
  },
]

const faces = families.flatMap((family) =>
  Object.entries(family).map(([weight, name]) => ({ family, weight: Number(weight), name })),
)

/**
 * The style with its weight turned into the face that has it. Every face is registered as a family
 * of its own: given a weight besides, Android leaves it for the system's font and browsers thicken
 * it once more. A face heavier than the weight asked for stays.
 */
export function withFontFace(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const { fontWeight, ...rest } = StyleSheet.flatten(style) ?? {}
  const face = faces.find(({ name }) => name === rest.fontFamily)
  if (!face || fontWeight === undefined) return style
  const weight = Math.max(face.weight, toNumber(fontWeight))
  const heavier = faces.findLast((one) => one.family === face.family && one.weight <= weight)
  return { ...rest, fontFamily: heavier?.name }
}

function toNumber(weight: NonNullable<TextStyle['fontWeight']>): number {
  if (weight === 'bold') return 700
  return Number(weight) || 400
}
