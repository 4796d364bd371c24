import { StyleSheet, Text, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { getFutureDates } from '#/core'
import type { ProjectDetailRecord, ProjectOpening, WeeklyOpening } from '#/core/records'
import { takesCalendarFiles } from '#/platform/calendar'
import { openLink } from '#/platform/links'
import { apiConstants } from '#/shell/configuration'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { readClock, zoneOfState } from '#/ui/display/australian-time'
import { getEpochTimeStamp } from '#/ui/display/property-times'
import { Icon } from '#/ui/pictures/Icon'
import { ContentCard } from '#/ui/sections/ContentCard'
import { TextView } from '#/ui/text/TextView'
import { Fact } from './Fact'
import {
  getDayFromRecurringInspection,
  getOpeningDay,
  getOpenings,
  getOpeningTimes,
  getRecurringDay,
  getWeeklyTimes,
  isSuiteKnown,
} from './openings'
import type { ProjectAnalytics } from './project-analytics'

type Props = {
  title: string
  /** Of the display suite. */
  address: string
  listingDetail: ProjectDetailRecord
  onRequestPrivateAppointment: () => void
  newDevDetailAnalyticsService?: ProjectAnalytics
}

/** Where and when a development can be seen. */
export function ProjectDetailInspectionTimes({
  title,
  address,
  listingDetail: project,
  onRequestPrivateAppointment,
  newDevDetailAnalyticsService: analytics,
}: Props) {
  const { single, weekly } = getOpenings(project)
  const zone = zoneOfState(project.state)

  const addToCalendar = (time: string, path = '') => {
    analytics?.trackSaveInspectionTimeInteraction(
      getEpochTimeStamp(time),
      customUrl.projectProfileParent,
    )
    return openCalendarFile(`${apiConstants.pindleAPI}${path}`)
  }

  const addOpening = ({ startAt, calenderUrl }: ProjectOpening) =>
    guarded('/ProjectDetailInspectionTimes/handleInspectionCalendarClick', () => {
      if (!startAt) return
      return addToCalendar(readClock(zone, startAt).format('YYYY-MM-DD HH:mm:ss'), calenderUrl)
    })

  const addWeeklyOpening = (opening: WeeklyOpening) =>
    guarded('/ProjectDetailInspectionTimes/handleAddEvent', () => {
      const day = getDayFromRecurringInspection(opening, new Date().getDay())
      const [date] = getFutureDates([day])
      if (opening.timeStart)
        return addToCalendar(`${date} ${opening.timeStart}`, opening.calenderUrl)
    })

  const developerLink = (
    <Text style={styles.link} role="link" onPress={onRequestPrivateAppointment}>
      {AppStrings.contactTheDeveloper}
    </Text>
  )

  return (
    <ContentCard leftIconName={iconConstants.home} titleText={title}>
      <View style={styles.body}>
        {isSuiteKnown(project.displaySuite) && (
          <Fact
            iconName={iconConstants.markerpin04}
            iconColor={AppColors.primary}
            title={AppStrings.displayLocation}
            text={address}
          />
        )}
        <View style={styles.openings}>
          <Fact iconName={iconConstants.homeSearch} title="Display open hours" />
          {single.map((opening, index) => (
            <OpeningRow
              // biome-ignore lint/suspicious/noArrayIndexKey: openings have no name and stay in place
              key={index}
              day={getOpeningDay(opening.startAt, zone)}
              times={getOpeningTimes(opening.startAt, opening.endAt, zone)}
              isByAppointment={opening.appointmentOnly}
              onPressAdd={() => addOpening(opening)}
            />
          ))}
          {weekly.map((opening, index) => (
            <OpeningRow
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              key={index}
              day={getRecurringDay(opening)}
              times={getWeeklyTimes(opening)}
              isByAppointment={opening.appointmentOnly}
              onPressAdd={() => addWeeklyOpening(opening)}
            />
          ))}
          {single.length || weekly.length ? (
            <Text style={styles.text}>
              {AppStrings.noneOfTheseTimesSuit}
              {'\n'}
              {developerLink}
            </Text>
          ) : (
            <Text style={styles.text}>
              There are no upcoming inspections for this property. {developerLink} to see this
              place.
            </Text>
          )}
        </View>
      </View>
    </ContentCard>
  )
}

type RowProps = { day: string; times: string; isByAppointment?: boolean; onPressAdd: () => void }

const OpeningRow = ({ day, times, isByAppointment, onPressAdd }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.rowTexts}>
      <TextView title={day} style={styles.day} />
      <TextView title={times} style={styles.times} />
    </View>
    {isByAppointment ? (
      <TextView
        title="Appointments Only"
        containerStyle={styles.appointment}
        style={styles.times}
      />
    ) : (
      <Icon
        iconName={iconConstants.calenderIcon}
        size={20}
        containerStyle={styles.button}
        isDisabled={false}
        onPress={onPressAdd}
        aria-label={`Add ${day} to calendar`}
      />
    )}
  </View>
)

/** Where the system has no program for such files, the app's own browser takes them. */
function openCalendarFile(url: string) {
  if (takesCalendarFiles) return openLink(url)
  requestAnimationFrame(() => NavigationService.navigate(RouteNames.commonWebView, { url }))
}

const styles = StyleSheet.create({
  body: { gap: 32, marginTop: 24, marginHorizontal: 16 },
  openings: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  rowTexts: { flex: 1, gap: 2 },
  day: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.darkColor,
  },
  times: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  appointment: { maxWidth: 100 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 16,
    lineHeight: 24,
    color: AppColors.blackColor,
  },
  link: { fontFamily: FONT_FAMILY.SANS_BOLD, fontSize: 14, color: AppColors.primary },
})
