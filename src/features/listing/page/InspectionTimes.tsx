import { StyleSheet, Text, View } from 'react-native'
import { inpsectionAuctionTrackEvent } from '#/core/analytics/tracked-listing'
import type { InspectionRecord, ListingDetailRecord } from '#/core/records'
import { guarded } from '#/shell/guarded'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import {
  addHomeToCalendar,
  renderInspectionDayDate,
  renderInspectionTime,
} from '#/ui/display/listing-display'
import { dateToUnixTimestamp } from '#/ui/display/property-times'
import { ContentCard } from '#/ui/sections/ContentCard'
import { EListingStatus } from '#/urls'
import { viewEmailAgentTrackEvent } from '../listing-analytics'
import { ScheduleCard } from './ScheduleCard'

type Props = {
  propertyDetail: ListingDetailRecord
  /** Brings the enquiry to the agent into view. */
  scrollToAgent: () => void
}

export function InspectionTimes({ propertyDetail: listing, scrollToAgent }: Props) {
  const { status, inspections, auction } = listing
  if (status === EListingStatus.sold) return null

  const onPressEmailAgent = () =>
    guarded('/InspectionTimes/onPressEmailAgent', () => {
      viewEmailAgentTrackEvent(listing)
      requestAnimationFrame(scrollToAgent)
    })

  const agentLink = (
    <Text style={styles.link} role="link" onPress={onPressEmailAgent}>
      {AppStrings.contactTheAgent}
    </Text>
  )

  return (
    <ContentCard
      leftIconName={iconConstants.inspection}
      titleText={AppStrings.inspection}
      cardContainerStyle={auction && styles.joined}
    >
      {Array.isArray(inspections) && (
        <View style={styles.body}>
          {inspections.map((inspection, index) => (
            <ScheduleCard
              // biome-ignore lint/suspicious/noArrayIndexKey: two agents may open at the same time
              key={index}
              title={renderInspectionDayDate(inspection.startAt)}
              subTitle={renderInspectionTime(inspection.startAt, inspection.endAt)}
              handleAddEvent={() => addInspection(inspection, listing)}
            />
          ))}
          {inspections.length ? (
            <Text style={styles.text}>
              {AppStrings.noneOfTheseTimesSuit}
              {'\n'}
              {agentLink}
            </Text>
          ) : (
            <Text style={styles.text}>
              There are no upcoming inspections for this property. {agentLink} to see this property.
            </Text>
          )}
        </View>
      )}
    </ContentCard>
  )
}

const addInspection = (inspection: InspectionRecord, listing: ListingDetailRecord) =>
  guarded('/InspectionTimes/handleAddEvent', async () => {
    const { startAt, endAt, calenderUrl } = inspection
    if (!startAt) return
    const seconds = dateToUnixTimestamp(startAt)
    inpsectionAuctionTrackEvent(listing, seconds, AppStrings.saveInspectionTime)
    await addHomeToCalendar(listing, {
      title: AppStrings.propertyInspection,
      start: startAt,
      end: endAt,
      message: AppStrings.inpsectionEventMsg,
      savedText: AppStrings.successCalendarInspction,
      filePath: calenderUrl,
    })
  })

const styles = StyleSheet.create({
  joined: { marginBottom: 0 },
  body: { gap: 16, marginTop: 16, marginHorizontal: 16 },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 24,
    color: AppColors.blackColor,
  },
  link: { fontFamily: FONT_FAMILY.SANS_MEDIUM, color: AppColors.primary },
})
