import { StyleSheet, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { getDateAndTime, renderAuctionDayDate } from '#/ui/display/listing-display'
import { ContentCard } from '#/ui/sections/ContentCard'
import { handleAddEvent } from './calendar-events'
import { ScheduleCard } from './ScheduleCard'

/** Joins the card of the inspections above it. */
export function AuctionTimes({ propertyDetail: listing }: { propertyDetail: ListingDetailRecord }) {
  const { auction } = listing
  const day = renderAuctionDayDate(auction?.date)
  if (!auction?.date || !day) return null

  return (
    <View style={styles.block}>
      <View style={styles.divider} />
      <ContentCard
        leftIconName={iconConstants.auction}
        titleText={AppStrings.auction}
        cardContainerStyle={styles.card}
      >
        <ScheduleCard
          title={day}
          subTitle={getDateAndTime(auction.date, 'h:mm a')}
          handleAddEvent={() => handleAddEvent(auction, listing)}
          mainContainerStyle={styles.time}
        />
      </ContentCard>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { marginBottom: 8, backgroundColor: AppColors.white },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: AppColors.dividerColor },
  card: { marginVertical: 0 },
  time: { marginTop: 16, marginHorizontal: 16 },
})
