import { StyleSheet, View } from 'react-native'
import { Button } from '#/ui/controls/Button'
import { TextView } from '#/ui/text/TextView'

/** Stands where the answer to a request would. */
export const LoadFailure = ({ text, onTryAgain }: { text: string; onTryAgain: () => void }) => (
  <View style={styles.failure} role="alert">
    <TextView title={text} containerStyle={styles.text} style={styles.textStyle} />
    <Button buttonTitle="Try again" onPress={onTryAgain} />
  </View>
)

const styles = StyleSheet.create({
  failure: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingVertical: 12,
  },
  text: { flexShrink: 1 },
  textStyle: { fontSize: 14, lineHeight: 20 },
})
