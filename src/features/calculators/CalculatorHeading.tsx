import { StyleSheet, View } from 'react-native'
import { iconConstants } from '#/theme/icons'
import { DividerView } from '#/ui/sections/DividerView'
import { SectionHeader } from '#/ui/sections/SectionHeader'
import { KorText } from '#/ui/text/KorText'

/** What a calculator answers, and how to use it. */
export const CalculatorHeading = ({ title, text }: { title: string; text: string }) => (
  <View>
    <SectionHeader
      titleText={title}
      leftIconName={iconConstants.calculatorIcon}
      leftIconSize={22}
    />
    <KorText text={text} containerStyle={styles.space} style={styles.text} />
    <DividerView containerStyle={styles.divider} />
  </View>
)

const styles = StyleSheet.create({
  space: { marginTop: 8 },
  text: { fontSize: 15, lineHeight: 21 },
  divider: { marginTop: 16, marginBottom: 0 },
})
