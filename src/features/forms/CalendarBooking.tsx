import { StyleSheet, View } from 'react-native'
import { WebView } from '#/platform/WebView'
import { homeLoanBrokers } from '#/shell/configuration'
import { Loader } from '#/ui/Loader'
import { Broker } from './home-loan-brokers'

type Props = {
  firstName?: string
  lastName?: string
  email?: string
  phone?: string
  brokerPageName?: Broker
}

/** The meeting scheduler of a broker, which knows the user's details already. */
export const CalendarBooking = (props: Props) => (
  <View style={styles.page}>
    <WebView url={getBookingUrl(props)} loader={<Loader />} />
  </View>
)

export function getBookingUrl({
  firstName = '',
  lastName = '',
  email = '',
  phone = '',
  brokerPageName = Broker.DEVAD,
}: Props): string {
  const query = new URLSearchParams({
    firstname: firstName,
    lastname: lastName,
    email,
    [brokerPageName === Broker.DEVAD ? 'mobilephone' : 'phone']: phone,
    embed: 'true',
  })
  return `${homeLoanBrokers[brokerPageName].bookingUrl}?${query}`
}

const styles = StyleSheet.create({ page: { flex: 1, minHeight: 0 } })
