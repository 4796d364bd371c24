import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { act, render } from '@testing-library/react-native'
import { useProject } from './use-project'

const mockSetIsFrom = jest.fn()
const mockGet = jest.fn()

jest.mock('#/core/state', () => ({ useSetIsFrom: () => mockSetIsFrom }))
jest.mock('#/core', () => ({
  ...jest.requireActual('#/core'),
  useSharedService: () => ({
    httpService: { get: mockGet },
    configService: { getApiPaths: () => ({ newDevParentDetailPage: 'project/detail' }) },
    analyticsService: { trackPageView: () => {} },
  }),
}))
jest.mock('#/shell/store', () => ({
  ...jest.requireActual('#/shell/store'),
  useAppDispatch: () => jest.fn(),
}))
jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

type Screens = { Other: undefined; Project: undefined }

const Stack = createNativeStackNavigator<Screens>()
const navigation = createNavigationContainerRef<Screens>()
const found = { success: false, data: { id: 1 } }
let page: ReturnType<typeof useProject>

const Other = () => null

function Project() {
  page = useProject({ projectData: { projectSlug: 'the-mill' } })
  return null
}

const go = (action: Parameters<typeof navigation.dispatch>[0]) =>
  act(async () => navigation.dispatch(action))

async function open() {
  mockSetIsFrom.mockClear()
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Other" component={Other} />
        <Stack.Screen name="Project" component={Project} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await go(StackActions.push('Project'))
}

test.each([
  ['closed', StackActions.pop()],
  ['covered', StackActions.push('Other')],
])('searches are for ordinary homes again when the page is %s', async (_how, leave) => {
  mockGet.mockResolvedValue(found)
  await open()
  expect(page.project).toEqual({ id: 1, entityType: 'project' })
  await go(leave)
  expect(mockSetIsFrom.mock.calls).toEqual([['PROJECT'], ['HOME']])
})

test('a development that loads under another screen leaves the searches alone', async () => {
  let answer = (_body: object) => {}
  mockGet.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve
    }),
  )
  await open()
  await go(StackActions.push('Other'))
  await act(async () => answer(found))
  expect(page.project).toBeDefined()
  expect(mockSetIsFrom).not.toHaveBeenCalledWith('PROJECT')
})

test.each([
  ['a refusal', () => mockGet.mockRejectedValue({ status: 503 })],
  ['an answer without a development', () => mockGet.mockResolvedValue({ success: true })],
])('%s ends the wait, until the user tries again', async (_what, answer) => {
  answer()
  await open()
  expect(page).toMatchObject({ project: undefined, hasFailed: true })
  mockGet.mockResolvedValue(found)
  await act(async () => page.tryAgain())
  expect(page).toMatchObject({ project: { id: 1 }, hasFailed: false })
})
