import { act, renderHook } from '@testing-library/react-native'
import { useProject } from './use-project'

let mockIsFocused = true
const mockSetIsFrom = jest.fn()
const mockGet = jest.fn()

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => mockIsFocused, addListener: () => () => {} }),
}))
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
jest.mock('#/shell/error-log', () => ({ logError: jest.fn(), provideErrorPost: jest.fn() }))

const open = async () => {
  const { result } = renderHook(() => useProject({ projectData: { projectSlug: 'the-mill' } }))
  await act(async () => {})
  return result.current
}

test.each([
  ['the screen on top', true, [['PROJECT']]],
  ['a screen that another one covers', false, []],
])('a development that loads for %s', async (_what, isFocused, modules) => {
  mockIsFocused = isFocused
  mockSetIsFrom.mockClear()
  mockGet.mockResolvedValue({ success: false, data: { id: 1 } })
  expect(await open()).toEqual({ project: { id: 1, entityType: 'project' }, hasFailed: false })
  expect(mockSetIsFrom.mock.calls).toEqual(modules)
})

test.each([
  ['a refusal', () => mockGet.mockRejectedValue({ status: 503 })],
  ['an answer without a development', () => mockGet.mockResolvedValue({ success: true })],
])('%s ends the wait', async (_what, answer) => {
  answer()
  expect(await open()).toEqual({ project: undefined, hasFailed: true })
})
