import { StyleSheet, View } from 'react-native'
import { HtmlDocument } from '#/platform/HtmlDocument'
import { meetingScheduler } from '#/shell/configuration'
import { getBookingDocument } from './booking-document'
import { type Booking, getBookingUrl } from './home-loan-brokers'

/** The meeting scheduler of a broker, which knows the user's details already. */
export const CalendarBooking = (booking: Booking) => (
  <View style={styles.page}>
    <HtmlDocument
      html={getBookingDocument(getBookingUrl(booking))}
      baseUrl={meetingScheduler.siteUrl}
    />
  </View>
)

const styles = StyleSheet.create({ page: { flex: 1, minHeight: 0 } })
