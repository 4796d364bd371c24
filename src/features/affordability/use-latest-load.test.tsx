import { act, renderHook } from '@testing-library/react-native'
import { useLatestLoad } from './use-latest-load'

jest.mock('#/shell/error-log', () => ({ logError: jest.fn() }))

const discard = jest.fn()

beforeEach(() => {
  discard.mockClear()
  jest.useFakeTimers()
})

test('an answer that comes after another request is dropped', async () => {
  const shown: string[] = []
  const answers = new Map<string, () => void>()
  const { result, rerender } = renderHook(
    ({ request }: { request: string }) =>
      useLatestLoad({
        request,
        delay: 0,
        discard,
        load: () =>
          new Promise((resolve) => {
            answers.set(request, () => resolve(() => shown.push(request)))
          }),
      }),
    { initialProps: { request: 'slow' } },
  )
  await act(() => jest.runAllTimers())
  rerender({ request: 'quick' })
  await act(() => jest.runAllTimers())
  await act(async () => answers.get('quick')?.())
  expect(result.current.isLoading).toBe(false)
  await act(async () => answers.get('slow')?.())
  expect(shown).toEqual(['quick'])
})

test('a failure ends the wait and can be tried again', async () => {
  const load = jest.fn().mockRejectedValueOnce({ status: 500 }).mockResolvedValue(jest.fn())
  const { result } = renderHook(() => useLatestLoad({ request: 'suburb', delay: 0, discard, load }))
  await act(async () => jest.runAllTimers())
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: true })
  expect(discard).toHaveBeenCalledTimes(1)
  act(() => result.current.tryAgain())
  expect(result.current).toMatchObject({ isLoading: true, hasFailed: false })
  await act(async () => jest.runAllTimers())
  expect(result.current).toMatchObject({ isLoading: false, hasFailed: false })
})

test('a request that comes back is waited for again', async () => {
  const load = async () => () => {}
  const { result, rerender } = renderHook(
    ({ request }: { request?: string }) => useLatestLoad({ request, delay: 0, discard, load }),
    { initialProps: { request: 'suburb' as string | undefined } },
  )
  await act(async () => jest.runAllTimers())
  rerender({ request: undefined })
  rerender({ request: 'suburb' })
  expect(result.current.isLoading).toBe(true)
  await act(async () => jest.runAllTimers())
  expect(result.current.isLoading).toBe(false)
})
