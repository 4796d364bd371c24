import { StyleSheet, View } from 'react-native'
import { WebView } from '#/platform/WebView'
import { Loader } from '#/ui/Loader'
import { type Booking, getBookingUrl } from './home-loan-brokers'

/** The meeting scheduler of a broker, which knows the user's details already. */
export const CalendarBooking = (booking: Booking) => (
  <View style={styles.page}>
    <WebView url={getBookingUrl(booking)} loader={<Loader />} />
  </View>
)

const styles = StyleSheet.create({ page: { flex: 1, minHeight: 0 } })
