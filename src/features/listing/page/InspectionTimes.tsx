import { StyleSheet, Text, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { guarded } from '#/shell/guarded'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { renderInspectionDayDate, renderInspectionTime } from '#/ui/display/listing-display'
import { ContentCard } from '#/ui/sections/ContentCard'
import { EListingStatus } from '#/urls'
import { viewEmailAgentTrackEvent } from '../listing-analytics'
import { addInspection } from './calendar-events'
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
