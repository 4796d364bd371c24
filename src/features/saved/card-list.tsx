import { StyleSheet, View } from 'react-native'
import { FailedPage } from '#/ui/states/FailedPage'

const Gap = () => <View style={styles.gap} />

const styles = StyleSheet.create({
  failure: { flex: 1 },
  gap: { height: 12 },
  content: { flexGrow: 1, padding: 12 },
  header: { marginBottom: 12 },
  /** Can be scrolled clear of the button that floats over the shortlist. */
  footer: { marginTop: 12, marginBottom: 84 },
})

/** Stands for a list that could not be read. */
export const FailedList = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <FailedPage onTryAgain={onTryAgain} containerStyle={styles.failure} />
)

/** What all lists of cards here have in common. */
export const cardListProps = {
  initialNumToRender: 10,
  maxToRenderPerBatch: 20,
  windowSize: 15,
  removeClippedSubviews: true,
  keyboardShouldPersistTaps: 'handled',
  showsVerticalScrollIndicator: false,
  // A gap in the content's style would also stand around what takes the place of far cards.
  ItemSeparatorComponent: Gap,
  contentContainerStyle: styles.content,
  ListHeaderComponentStyle: styles.header,
  ListFooterComponentStyle: styles.footer,
} as const
