import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { trackMatomoEvent } from '#/analytics/tracker'
import { MyProfileForm } from './MyProfileForm'

const mockPut = jest.fn()
const mockShared = {
  configService: {
    getApiPaths: () => ({ updateProfile: 'profile', saveSituationGoals: 'goals' }),
  },
  toasterService: { customToaster: () => {} },
  httpService: { put: mockPut },
}
jest.mock('#/core', () => ({
  ...jest.requireActual('#/core'),
  useSharedService: () => mockShared,
}))
const mockToasts: unknown[] = []
jest.mock('#/shell/toasts', () => ({
  handleToast: (message: string) => mockToasts.push(message),
}))
jest.mock('#/analytics/tracker', () => ({ trackMatomoEvent: jest.fn() }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('react-native-keyboard-controller', () => ({
  KeyboardAwareScrollView: require('react-native').ScrollView,
}))

const profile = {
  firstName: 'Ada',
  lastName: 'Low',
  mobile: '0491 570 156',
  subscriberSituations: ['renting'],
}
const refresh = jest.fn(async () => {})
const show = (profileData: object) => (
  <MyProfileForm profileData={profileData} refreshProfile={refresh} />
)
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)))
const goal = (name: string) => screen.getByRole('checkbox', { name })

beforeEach(() => {
  jest.clearAllMocks()
  mockToasts.length = 0
})

test('a refused goal is taken back, and saving one keeps what is typed elsewhere', async () => {
  const { rerender } = render(show(profile))
  mockPut.mockResolvedValueOnce({ success: false, message: 'Not now' })
  await press('Selling')
  expect(mockPut).toHaveBeenCalledWith({
    path: 'goals',
    body: { situations: ['renting', 'selling'] },
  })
  expect(mockToasts).toEqual(['Not now'])
  expect(goal('Renting')).toBeChecked()
  expect(goal('Selling')).not.toBeChecked()

  fireEvent.changeText(screen.getByLabelText('First name, required'), 'Adele')
  mockPut.mockResolvedValueOnce({ success: true })
  await press('Renting')
  rerender(show({ ...profile, subscriberSituations: [] }))
  expect(goal('Renting')).not.toBeChecked()
  expect(screen.getByLabelText('First name, required').props.value).toBe('Adele')
})

test('a wrong number is not sent, and an emptied one is left out', async () => {
  render(show(profile))
  const mobile = () => screen.getByLabelText('Mobile')
  expect(mobile().props.value).toBe('0491 570 156')

  fireEvent.changeText(mobile(), '12345')
  await press('Save changes')
  expect(screen.getByText('Please enter a valid phone number')).toBeTruthy()
  expect(mockPut).not.toHaveBeenCalled()

  mockPut.mockResolvedValueOnce({ success: true })
  fireEvent.changeText(mobile(), '')
  await press('Save changes')
  expect(mockPut).toHaveBeenCalledWith({
    path: 'profile',
    body: { firstName: 'Ada', lastName: 'Low' },
  })
  expect(refresh).toHaveBeenCalledTimes(1)
})

test.each([
  ['taken without a word', async () => ({}), 'Account successfully updated', 1],
  ['refused', async () => ({ success: false, message: 'Not now' }), 'Not now', 1],
  ['lost', () => Promise.reject({ status: 500 }), 'Failed to update profile', 0],
])('a save that is %s is told, and reported if it arrived', async (_, answer, toast, events) => {
  render(show(profile))
  mockPut.mockImplementationOnce(answer)
  fireEvent.changeText(screen.getByLabelText('First name, required'), 'Adele')
  await press('Save changes')
  expect(mockToasts).toEqual([toast])
  expect(trackMatomoEvent).toHaveBeenCalledTimes(events)
  expect(screen.getByLabelText('First name, required').props.value).toBe('Adele')
})
