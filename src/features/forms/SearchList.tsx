import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { EmptyScreen } from '#/ui/EmptyScreen'
import { KorText } from '#/ui/KorText'
import { Touchable } from '#/ui/Touchable'

type Suggestion = { id?: string | number; displayText?: string }

type Props<Row extends Suggestion> = {
  data: readonly Row[]
  onItemClick: (row: Row) => void
  /** Whether an empty list says that nothing was found. */
  noDataComponentLoading?: boolean
  /** Places the list. */
  containerStyle?: StyleProp<ViewStyle>
}

/** Suggestions that float over what lies below their field. */
export function SearchList<Row extends Suggestion>({
  data,
  onItemClick,
  noDataComponentLoading = false,
  containerStyle,
}: Props<Row>) {
  if (!data.length && !noDataComponentLoading) return null
  return (
    <ScrollView
      style={[styles.list, containerStyle]}
      contentContainerStyle={styles.content}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      {data.map((row, index) => (
        <Touchable key={row.id ?? index} style={styles.row} onPress={() => onItemClick(row)}>
          <KorText text={row.displayText} style={styles.text} />
        </Touchable>
      ))}
      {data.length === 0 && <EmptyScreen isTextOnly primaryText={AppStrings.noDataFound} />}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    maxHeight: 250,
    marginTop: 4,
    borderRadius: 10,
    backgroundColor: AppColors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.2)',
  },
  content: { paddingHorizontal: 20, paddingVertical: 10 },
  row: { minHeight: 40, justifyContent: 'center' },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.blackShade1 },
})
