import { configureStore } from '@reduxjs/toolkit'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '#/shell/navigation'
import { FollowProperty } from './FollowProperty'

jest.mock('#/analytics/visitor-record', () => ({
  ...jest.requireActual('#/analytics/visitor-record'),
  getAnalyticsRecord: async () => undefined,
}))

const goBack = jest.spyOn(NavigationService, 'goBack').mockImplementation(() => {})

function open() {
  const start = jest.fn()
  const state = { login: { profile: { subscriberId: 5 } } }
  render(
    <Provider store={configureStore({ reducer: () => state })}>
      <FollowProperty
        estDetails={{ gnafId: 'GAVIC1' }}
        addressText="1 My Street, Richmond"
        addTrackPropertyWithData={start}
        eventCategory="Orbel"
      />
    </Provider>,
  )
  return start
}

beforeEach(() => goBack.mockClear())

test('hands over what was chosen, once, and closes', async () => {
  const start = open()
  fireEvent.press(screen.getByText("I'm interested in this property"))
  fireEvent.press(screen.getByText('Receive monthly updates'))
  await act(async () => fireEvent.press(screen.getByText('Start tracking')))
  await act(async () => fireEvent.press(screen.getByText('Start tracking')))
  expect(start.mock.calls).toEqual([
    [
      {
        sendNotification: false,
        gnafId: 'GAVIC1',
        trackingType: 'property',
        propertyRelationship: "I'm interested in this property",
        analytics: { AppVersion: expect.any(String) },
        e_c: 'Orbel',
      },
    ],
  ])
  expect(goBack).toHaveBeenCalledTimes(1)
})

test('an untouched form tracks an own home with monthly updates', async () => {
  const start = open()
  await act(async () => fireEvent.press(screen.getByText('Start tracking')))
  expect(start).toHaveBeenCalledWith(
    expect.objectContaining({
      sendNotification: true,
      propertyRelationship: 'I own and live at this property',
    }),
  )
})
