/*
 * Stacks an info heading, a text, extra content and an optional logo, with a gap of 16 points
 * between them. The heading is a `SectionHeader` that keeps its defaults for pressing, so it is no
 * button here.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { HalvoLogo } from '../pictures/HalvoLogo'
import { TextView } from '../text/TextView'
import { SectionHeader } from './SectionHeader'

type Props = {
  title?: string
  text?: string
  /**
   * Placed after the text and before the logo.
   */
  children?: ReactNode
  /** Ends with the brand's logo. */
  isBranded?: boolean
}

/** What a bottom sheet tells about the data of a section. */
export const InformationPanel = ({ title, text, children, isBranded = false }: Props) => (
  <View style={styles.panel}>
    <SectionHeader
      titleText={title}
      leftIconName={iconConstants.infoCircle}
      leftIconColor={AppColors.primary}
    />
    <TextView title={text} style={styles.text} />
    {children}
    {isBranded && <HalvoLogo />}
  </View>
)

const styles = StyleSheet.create({
  panel: { gap: 16, paddingHorizontal: 24, paddingBottom: 16 },
  text: { fontSize: 16, lineHeight: 22 },
})
