import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { propertyDetailCardWidth } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { CardRow } from '../scrolling/CardRow'

type Props<Home> = {
  heading: ReactNode
  homes: readonly Home[]
  renderCard: (home: Home) => ReactElement
  /** Below the cards. */
  children?: ReactNode
}

/** A section of a property's page with other homes side by side. */
export const PropertyCardStrip = <Home,>({ heading, homes, renderCard, children }: Props<Home>) => (
  <View style={styles.section}>
    <Text style={styles.heading} role="heading">
      {heading}
    </Text>
    <CardRow
      data={homes}
      getKey={(_, index) => String(index)}
      cardWidth={propertyDetailCardWidth}
      gap={16}
      renderCard={renderCard}
    />
    {children}
  </View>
)

const styles = StyleSheet.create({
  section: { paddingTop: 24, paddingBottom: 12 },
  heading: {
    marginHorizontal: 16,
    marginBottom: 8,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 20,
    lineHeight: 26,
    color: AppColors.quaternary,
  },
})
