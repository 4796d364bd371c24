import { memo } from 'react'
import { FlatList, ScrollView, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { FailedPage } from '#/ui/states/FailedPage'
import { KorText } from '#/ui/text/KorText'
import { TextView } from '#/ui/text/TextView'
import { getLocationTypes } from './location-labels'
import type { ChosenLocation } from './search-input'

type Group = { title: string; data?: readonly ChosenLocation[] }

export type SuggestionEntry = Group | ChosenLocation

type Props = {
  /** Groups of suggestions, or suggestions alone. */
  data: readonly SuggestionEntry[]
  onItemPress: (suggestion: ChosenLocation) => void
  /** Whether an empty list says that nothing was found. */
  isEmptyComponent?: boolean
}

/** What may be meant by the typed text. It isn't drawn anew while the text changes. */
export const SearchResults = memo(function SearchResults({
  data,
  onItemPress,
  isEmptyComponent = false,
}: Props) {
  return (
    <FlatList
      data={data}
      // The same entry may come twice, and a row holds nothing of its own.
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) =>
        isGroup(item) ? (
          <View style={styles.group}>
            <KorText
              text={getLocationTypes(item.title) || item.title}
              style={styles.heading}
              role="heading"
            />
            {item.data?.map((suggestion, index) => (
              <SuggestionRow
                // biome-ignore lint/suspicious/noArrayIndexKey: see above
                key={index}
                suggestion={suggestion}
                onPress={onItemPress}
              />
            ))}
          </View>
        ) : (
          <SuggestionRow suggestion={item} onPress={onItemPress} />
        )
      }
      ListEmptyComponent={isEmptyComponent ? <NothingFound /> : null}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
})

/** New developments have a title too, but their records are no groups. */
const isGroup = (entry: SuggestionEntry): entry is Group =>
  'title' in entry && !('projectSlug' in entry)

function SuggestionRow({
  suggestion,
  onPress,
}: {
  suggestion: ChosenLocation
  onPress: (suggestion: ChosenLocation) => void
}) {
  return (
    <Touchable style={styles.row} onPress={() => onPress(suggestion)}>
      <TextView
        title={suggestion.displayText}
        containerStyle={styles.name}
        style={styles.nameText}
      />
      {suggestion.locationType?.toLowerCase() === 'suburb' ? (
        <Icon iconName={iconConstants.plus} color={AppColors.primary} size={20} />
      ) : null}
    </Touchable>
  )
}

/** Stands in place of the list. The keyboard may leave it little room. */
export const FailedSuggestions = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <ScrollView keyboardShouldPersistTaps="handled" style={styles.list}>
    <FailedPage onTryAgain={onTryAgain} />
  </ScrollView>
)

const NothingFound = () => (
  <EmptyScreen primaryText={AppStrings.NoResultsFound} primaryTextStyle={styles.nothingFound} />
)

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingHorizontal: 16, paddingBottom: 24 },
  group: { paddingBottom: 12 },
  heading: {
    paddingTop: 8,
    paddingBottom: 4,
    fontFamily: FONT_FAMILY.GOLOS_SWMI_BOLD,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.blackShade1,
  },
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.dividerColor,
  },
  name: { flex: 1 },
  nameText: { fontSize: 16, lineHeight: 22, color: AppColors.blackShade1 },
  nothingFound: { fontFamily: FONT_FAMILY.SANS_REGULAR },
})
