/*
 * Lays out a titled block: a heading line with an optional action at its end, then the children
 * below it. A placeholder of fixed height is offered beside it for the time the content loads.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { Loader } from '../states/SectionLoader'
import { HeaderDescription } from '../text/HeaderDescription'

type Props = {
  heading: string
  /** Stands at the end of the heading's line. */
  action?: ReactNode
  /**
   * Only the heading line is inset by 16 points. The children get the full width of the section,
   * so they set their own side margins where they need them.
   */
  children: ReactNode
}

export const HomeSection = ({ heading, action, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.headingLine}>
      <HeaderDescription
        title={heading}
        container={styles.headingBox}
        headingStyle={styles.heading}
      />
      {action}
    </View>
    {children}
  </View>
)

/** As high as a row of cards, so that what follows stays in its place. */
export const SectionLoading = () => <Loader containerStyle={styles.loading} />

const styles = StyleSheet.create({
  section: { marginTop: 20 },
  headingLine: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 6,
  },
  headingBox: { flexShrink: 1 },
  heading: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 28 },
  loading: { height: 350, marginHorizontal: 16, backgroundColor: AppColors.white },
})
