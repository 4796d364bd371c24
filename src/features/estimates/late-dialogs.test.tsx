import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render, screen } from '@testing-library/react-native'
import { type ComponentType, useState } from 'react'
import { BrokerEnquiryFlow } from '#/features/forms/brokers/BrokerEnquiryFlow'
import { UnsubscribeModal } from '#/features/forms/fields/UnsubscribeModal'
import { UpdateTrackPrefModal } from './UpdateTrackPrefModal'

/** The answer that a dialog tells of. */
let mockAnswer = () => {}
jest.mock('#/shell/network-status', () => ({ useNetworkStatus: () => ({ isConnected: true }) }))
jest.mock('#/features/forms/brokers/CalendarBooking', () => ({}))
jest.mock('#/features/forms/brokers/InquiryForm', () => ({
  InquiryForm: ({ onSuccess }: { onSuccess: (values: object) => void }) => {
    mockAnswer = () => onSuccess({})
    return null
  },
}))

const Stack = createNativeStackNavigator<{ page: undefined; other: undefined }>()
const navigation = createNavigationContainerRef<{ page: undefined; other: undefined }>()

function useAnswer() {
  const [visible, setVisible] = useState(false)
  mockAnswer = () => setVisible(true)
  return visible
}
const Thanks = () => (
  <UnsubscribeModal visible={useAnswer()} toggleModal={() => {}} subTitle="" hasConsent={false} />
)
const Limit = () => (
  <UpdateTrackPrefModal visible={useAnswer()} closeModal={() => {}} onPressUpdate={() => {}} />
)

test.each<[string, ComponentType]>([
  ['Thank you for your enquiry', Thanks],
  ['You’re one step closer', BrokerEnquiryFlow],
  [
    'Follow allows you to track your top 15 properties. Would you like to update your preferences?',
    Limit,
  ],
])('"%s" waits until its page is on show again', (text, Page) => {
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="page">{() => <Page />}</Stack.Screen>
        <Stack.Screen name="other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  )
  act(() => navigation.navigate('other'))
  act(() => mockAnswer())
  expect(screen.queryByText(text, { includeHiddenElements: true })).toBeNull()
  act(() => navigation.goBack())
  expect(screen.getByText(text)).toBeOnTheScreen()
})
