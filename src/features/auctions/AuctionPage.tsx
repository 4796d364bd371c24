import { type ReactElement, type ReactNode, useState } from 'react'
import { SectionList, StyleSheet } from 'react-native'
import type { ChosenLocation } from '#/features/search/search-input'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { Headingstyle } from '#/ui/text/heading-style'
import { AuctionMainHeader } from './AuctionMainHeader'
import { AuctionSale } from './AuctionSale'
import type { ShownSuburb } from './auction-texts'
import { SuburbSearch } from './SuburbSearch'

type Props = {
  heading: string
  subHeading?: string
  /** The searched suburbs. */
  locations?: readonly ChosenLocation[]
  suburbs: readonly ShownSuburb[]
  /** Newer results are on their way. */
  isLoading?: boolean
  /** The screen that a search opens is told what was typed. */
  passesSearchText?: boolean
  /** Between the search and the first suburb. */
  children?: ReactNode
  /** Above and below the sales of a suburb. */
  renderTop: (suburb: ShownSuburb) => ReactElement
  renderBottom: (suburb: ShownSuburb) => ReactElement | null
  /** In place of the suburbs when there are none. */
  empty: ReactElement
  footer: ReactElement
}

const none: readonly ChosenLocation[] = []

/** A search, and the sales of one suburb after the other, of which it draws what is in view. */
export function AuctionPage({
  heading,
  subHeading,
  locations = none,
  suburbs,
  isLoading,
  passesSearchText,
  children,
  renderTop,
  renderBottom,
  empty,
  footer,
}: Props) {
  const [isSearching, setIsSearching] = useState(false)
  const [chosen, setChosen] = useState(locations)

  const search = (searchText: string) => {
    NavigationService.push(RouteNames.auctionSearch, {
      locations: chosen,
      ...(passesSearchText && { searchText }),
    })
    // This screen still shows what it did.
    setChosen(locations)
  }

  return (
    <>
      <SectionList
        sections={suburbs.map((suburb, index) => ({
          key: `${index} ${suburb.Suburb}`,
          suburb,
          data: suburb.SuburbResults,
        }))}
        keyExtractor={({ korRecordID2 }, index) => korRecordID2 ?? String(index)}
        renderSectionHeader={({ section: { suburb } }) => renderTop(suburb)}
        renderItem={({ item, section: { suburb } }) => (
          <AuctionSale sale={item} suburb={suburb.locationRecords} />
        )}
        renderSectionFooter={({ section: { suburb } }) => renderBottom(suburb)}
        ListHeaderComponent={
          <>
            <AuctionMainHeader
              heading={heading}
              subHeading={subHeading}
              chosen={chosen}
              onPressSearch={() => setIsSearching(true)}
            />
            {children}
          </>
        }
        ListFooterComponent={footer}
        ListEmptyComponent={empty}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.page}
        contentContainerStyle={[styles.content, isLoading && Headingstyle.loaderContainer]}
      />
      {/* Inside the list its own list of suggestions could not scroll. */}
      <SuburbSearch
        isOpen={isSearching}
        onToggle={setIsSearching}
        chosen={chosen}
        onChoose={setChosen}
        onSearch={search}
      />
    </>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  content: { padding: 16 },
})
