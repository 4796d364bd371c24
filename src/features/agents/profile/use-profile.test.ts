import { act, renderHook } from '@testing-library/react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { handleToast } from '#/shell/toasts'
import { useProfile } from './use-profile'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ key: 'this screen' }),
}))
jest.mock('#/shell/toasts', () => ({ handleToast: jest.fn() }))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

const route = (key: string) => ({ key, name: RouteNames.agentDetail, params: { id: 1 } })
const goBack = jest.spyOn(NavigationService, 'goBack').mockImplementation(() => {})
const currentScreen = jest.spyOn(NavigationService, 'getCurrentRoute')
beforeEach(() => {
  goBack.mockClear()
  currentScreen.mockReturnValue(route('this screen'))
})

async function open(...answers: (object | null | Error)[]) {
  const onShown = jest.fn()
  const fetchProfile = async () => {
    const answer = answers.shift()
    if (answer instanceof Error) throw answer
    return answer as { id: number }
  }
  const { result } = renderHook(() =>
    useProfile({ id: 1, fetchProfile, onShown, notFound: 'Not here', eventName: 'test' }),
  )
  await act(async () => {})
  return { result, onShown }
}

test.each([[null], [{}], [{ id: 0 }]])('an answer of %j closes the screen', async (answer) => {
  const { onShown } = await open(answer)
  expect(handleToast).toHaveBeenCalledWith('Not here', false)
  expect(goBack).toHaveBeenCalledTimes(1)
  expect(onShown).not.toHaveBeenCalled()
})

test('a screen that was left already closes no other', async () => {
  currentScreen.mockReturnValue(route('another screen'))
  await open(null)
  expect(goBack).not.toHaveBeenCalled()
})

test('after a failure the user can try again', async () => {
  const { result, onShown } = await open(new Error('offline'), { id: 1 })
  expect(result.current.hasFailed).toBe(true)
  await act(async () => result.current.tryAgain())
  expect(result.current).toMatchObject({ hasFailed: false, profile: { id: 1 } })
  expect(onShown).toHaveBeenCalledTimes(1)
})
