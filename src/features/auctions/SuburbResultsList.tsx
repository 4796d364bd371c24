import type { ReactElement } from 'react'
import { SectionList, StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { EmptyScreen } from '#/ui/EmptyScreen'
import { AuctionSale } from './AuctionSale'
import type { SuburbAuctionRecord } from './auction-records'

type Props = {
  suburbs: readonly SuburbAuctionRecord[]
  /** Above and below the sales of a suburb. */
  renderTop: (suburb: SuburbAuctionRecord) => ReactElement
  renderBottom: (suburb: SuburbAuctionRecord) => ReactElement
  header: ReactElement
  footer: ReactElement
  /** In place of the suburbs when there are none. */
  empty: ReactElement
}

/** The sales of suburbs, one suburb after the other, in a page that draws only what is in view. */
export const SuburbResultsList = ({
  suburbs,
  renderTop,
  renderBottom,
  header,
  footer,
  empty,
}: Props) => (
  <SectionList
    sections={suburbs.map((suburb, index) => ({
      key: `${index} ${suburb.Suburb}`,
      suburb,
      data: suburb.SuburbResults ?? [],
    }))}
    keyExtractor={({ korRecordID2 }, index) => korRecordID2 ?? String(index)}
    renderSectionHeader={({ section: { suburb } }) =>
      suburb.Suburb ? renderTop(suburb) : <EmptyScreen primaryText={AppStrings.noDataFound} />
    }
    renderItem={({ item, section: { suburb } }) => (
      <AuctionSale sale={item} suburb={suburb.locationRecords} />
    )}
    renderSectionFooter={({ section: { suburb } }) => (suburb.Suburb ? renderBottom(suburb) : null)}
    ListHeaderComponent={header}
    ListFooterComponent={footer}
    ListEmptyComponent={empty}
    stickySectionHeadersEnabled={false}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.page}
    contentContainerStyle={styles.content}
  />
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: AppColors.whiteShade1 },
  content: { padding: 16 },
})
