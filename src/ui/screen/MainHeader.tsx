import type { ReactNode } from 'react'
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { TextView } from '../text/TextView'

type Props = {
  heading?: string | null
  subHeading?: string | null
  headingStyle?: StyleProp<TextStyle>
  subHeadingStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** Below the texts, such as a search box. */
  children?: ReactNode
  onLayout?: (event: LayoutChangeEvent) => void
}

/** The blue panel at the top of a page about a place. */
export const MainHeader = ({
  heading,
  subHeading,
  headingStyle,
  subHeadingStyle,
  containerStyle,
  children,
  onLayout,
}: Props) => (
  <View style={[styles.panel, containerStyle]} onLayout={onLayout}>
    <TextView title={heading} style={[styles.heading, headingStyle]} role="heading" />
    <TextView title={subHeading} style={[styles.subHeading, subHeadingStyle]} />
    {children}
  </View>
)

const styles = StyleSheet.create({
  panel: {
    gap: 8,
    margin: 16,
    paddingHorizontal: 20,
    paddingVertical: 28,
    borderRadius: 16,
    backgroundColor: AppColors.readMoreColor,
  },
  heading: {
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 32,
    lineHeight: 40,
    color: AppColors.white,
  },
  subHeading: { fontSize: 16, lineHeight: 24, color: AppColors.white },
})
