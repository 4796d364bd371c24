import { StyleSheet, View } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { TextView } from '#/ui/text/TextView'
import { openNeighbour } from './auction-params'
import type { AuctionLocationRecord } from './auction-records'
import { suburbNameInAplahabeticOrder } from './auction-texts'

/** The ways to the results next door. */
export function SurroundingSuburbs({ suburb }: { suburb: Maybe<AuctionLocationRecord> }) {
  const neighbours = suburbNameInAplahabeticOrder(suburb?.neighbouringSuburbsDetail).filter(
    ({ suburbName }) => suburbName,
  )
  if (!neighbours.length) return null
  return (
    <>
      <TextView
        title={AppStrings.viewAuctionResultsInSurroundingSuburbs}
        style={styles.heading}
        role="heading"
      />
      <View style={styles.tags}>
        {neighbours.map((neighbour) => (
          <Touchable
            key={`${neighbour.suburbName} ${neighbour.postcode}`}
            style={styles.tag}
            onPress={() => openNeighbour(neighbour)}
          >
            <TextView title={placeName(neighbour.suburbName)} style={styles.name} />
          </Touchable>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  heading: {
    marginTop: 16,
    marginBottom: 15,
    fontFamily: FONT_FAMILY.SANS_SEMI_BOLD,
    fontSize: 20,
    lineHeight: 24,
    color: AppColors.quaternary,
  },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tag: {
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: AppColors.white,
  },
  name: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.quaternary,
  },
})
