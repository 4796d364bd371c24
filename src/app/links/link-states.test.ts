import type { NavigationState, PartialState } from '@react-navigation/native'
import { apiConstants } from '#/shell/configuration'
import { getStateFromLink } from './link-states'

jest.mock('../store', () => ({ store: { dispatch: jest.fn() } }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

type State = PartialState<NavigationState>

/** The screen on top, and what it is given. */
function topOf({ routes, index = routes.length - 1 }: State): [string, unknown] {
  const route = routes[index]
  if (!route) throw new Error('A state without a screen')
  return route.state ? topOf(route.state) : [route.name, route.params]
}

const notification = (data: unknown) =>
  `tarnwick://push-notification-action?${encodeURIComponent(JSON.stringify(data))}`

const opened = { notificationId: 'a-1', title: 'Sold? & gone' }

test.each([
  [`${apiConstants.brixApiUrl}/vic/kew-3101/`, 'Suburb Profile', { name: 'Kew' }],
  ['tarnwick://vic/kew-3101/', 'Suburb Profile', { name: 'Kew' }],
  ['tarnwick://for-sale/vic/in-kew-3101/', 'Listing Search', { selectedTab: 'listTab' }],
  [
    'tarnwick://for-sale/vic/in-mornington-peninsula/',
    'Listing Search',
    { locations: [expect.objectContaining({ city: 'Mornington Peninsula' })] },
  ],
  [
    'tarnwick://for-rent/?topLeft=-37.8,144.9&bottomRight=-37.9,145.1',
    'Listing Search',
    { topLeftLatitude: -37.8, filter: expect.objectContaining({ saleMethod: ['Lease'] }) },
  ],
  [notification(opened), 'Notification Detail', opened],
  [notification({ notificationId: '../../login/logout' }), 'appStackTab', {}],
  [notification('text'), 'appStackTab', {}],
  ['tarnwick://push-notification-action?%7B', 'appStackTab', {}],
  ['tarnwick://no/such/page', 'appStackTab', {}],
])('%s opens %s', (link, screen, params) => {
  const state = getStateFromLink(link)
  expect(state && topOf(state)).toEqual([screen, expect.objectContaining(params)])
})

test('a link of somebody else is not followed', () => {
  expect(getStateFromLink('https://elsewhere.example/vic/kew-3101/')).toBeUndefined()
})
