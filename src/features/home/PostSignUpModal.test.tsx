import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { SharedServiceProvider } from '#/core'
import { diContainer } from '#/core/registry'
import { PostSignUpModal } from './PostSignUpModal'
import { getDetectedState, postSignUpSteps } from './post-sign-up'

const mockToasts: unknown[] = []
jest.mock('#/shell/toasts', () => ({
  ...jest.requireActual('#/shell/toasts'),
  handleToast: (message: string) => mockToasts.push(message),
}))
jest.mock('#/ui/overlays/NativeModalView', () => ({
  NativeModalView: ({ children }: { children: ReactNode }) => children,
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))
jest.mock('#/shell/store', () => ({
  ...jest.requireActual('#/shell/store'),
  useAppSelector: () => ({ detectedUserCountry: 'AU', detectedUserState: 'VIC' }),
}))

const put = jest.fn()
const track = jest.fn()
const services: Record<string, unknown> = {
  HttpService: { put },
  ConfigService: {
    getApiPaths: () => ({ saveStateLocation: 'state', saveSituationGoals: 'goals' }),
  },
  ToasterService: { customToaster: () => {} },
  AnalyticsService: {
    trackEvent: (_category: string, action: string, name: string, ...rest: unknown[]) =>
      track(action, name, rest[2]),
  },
}
jest.spyOn(diContainer, 'get').mockImplementation((name) => services[name] as never)

const onComplete = jest.fn()
const onPressClose = jest.fn()

const press = async (text: string, after = 2000) => {
  jest.advanceTimersByTime(after)
  await act(async () => fireEvent.press(screen.getByText(text)))
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  mockToasts.length = 0
  put.mockResolvedValue({ success: true })
})
afterEach(() => jest.useRealTimers())

const open = () =>
  render(
    <SharedServiceProvider>
      <PostSignUpModal
        visible
        steps={postSignUpSteps}
        onComplete={onComplete}
        onPressClose={onPressClose}
      />
    </SharedServiceProvider>,
  )

test('a state and goals are saved, each with one request', async () => {
  open()
  await press('WA')
  await press('Save my location')
  expect(put.mock.calls).toEqual([[{ path: 'state', body: { state: 'wa' } }]])
  expect(track).toHaveBeenLastCalledWith('SelectState', 'OnSave', { state: 'WA' })

  for (const goal of ['Selling', 'Renting', 'Selling']) await press(goal)
  put.mockResolvedValueOnce({ success: false, message: 'Not now' })
  await press('Save my goals')
  await press('Save my goals', 300)
  expect(put).toHaveBeenCalledTimes(2)
  expect(mockToasts).toEqual(['Not now'])

  await press('Save my goals')
  expect(put).toHaveBeenLastCalledWith({ path: 'goals', body: { situations: ['renting'] } })
  expect(mockToasts.at(-1)).toBe('Your preferences have been saved!')
  expect(onComplete).toHaveBeenCalledWith([], ['RENT'])
  expect(onPressClose).toHaveBeenCalledTimes(1)
})

test('the answer to a second press leaves alone what was chosen since the first', async () => {
  open()
  const answers: ((answer: object) => void)[] = []
  put.mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  const press = (text: string) => {
    jest.advanceTimersByTime(2000)
    fireEvent.press(screen.getByText(text))
  }
  press('Save my location')
  press('Save my location')
  await act(async () => answers[0]?.({ success: true }))
  press('Selling')
  await act(async () => answers[1]?.({ success: true }))
  expect(screen.getByRole('checkbox', { name: 'Selling' })).toBeChecked()
})

test('skipping saves nothing', async () => {
  open()
  await press('Skip for now')
  await press('Skip for now')
  expect(put).not.toHaveBeenCalled()
  expect(track.mock.calls).toEqual([
    ['SelectState', 'OnSkip', {}],
    ['SelectSituation', 'OnSkip', {}],
  ])
  expect(mockToasts).toEqual([])
  expect(onComplete).toHaveBeenCalledWith([], [])
})

test.each([
  ['NZ', 'VIC', ['OUTSIDE_AUS']],
  ['AU', 'VIC', ['VIC']],
  ['AU', 'Victoria', ['OUTSIDE_AUS']],
  ['', '', []],
])('somebody in "%s" and "%s" begins with %j', (country, state, codes) => {
  expect(getDetectedState(country, state)).toEqual(codes)
})
