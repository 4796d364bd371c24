import { act, renderHook } from '@testing-library/react-native'
import type { ScrollViewProps } from 'react-native'
import type { AgentResultPage } from './result-pages'
import { useResultPages } from './use-result-pages'

type Answer = AgentResultPage<{ id: number }>

jest.mock('#/ui/scrolling/scroll-moves', () => ({
  useMomentumStart: (tell: () => void) => ({ onMomentumScrollBegin: tell }),
}))

function open() {
  const asked: { page: number; answer: (answer: Answer | undefined) => void }[] = []
  const onAnswer = jest.fn()
  const { result, rerender } = renderHook(
    ({ search, isActive }: { search: string; isActive: boolean }) =>
      useResultPages({
        search,
        isActive,
        loadPage: (page) => new Promise((answer) => asked.push({ page, answer })),
        getResults: (answer: Answer) => answer,
        onAnswer,
      }),
    { initialProps: { search: 'Richmond', isActive: true } },
  )
  /** The user sets the list going, which is that many screens long. */
  const push = (screens: number) =>
    act(async () => {
      const list: ScrollViewProps = result.current.furtherPages
      const nativeEvent = {
        contentOffset: { y: 0 },
        contentSize: { height: 800 * screens },
        layoutMeasurement: { height: 800 },
      }
      list.onMomentumScrollBegin?.({ nativeEvent } as never)
    })
  return {
    result,
    onAnswer,
    show: (search: string, isActive = true) => rerender({ search, isActive }),
    pages: () => asked.map(({ page }) => page),
    answer: (request: number, ids?: number[], total = 40) =>
      act(async () => asked[request]?.answer(ids && { data: ids.map((id) => ({ id })), total })),
    push,
    pushToEnd: async () => {
      await push(1)
      await act(async () => result.current.furtherPages.onEndReached())
    },
    ids: () => result.current.results.items.map(({ id }) => id),
  }
}

test('a late answer to the search before is neither shown nor reported', async () => {
  const { result, onAnswer, show, answer, ids } = open()
  show('Carlton')
  await answer(1, [2])
  await answer(0, [1])
  expect(ids()).toEqual([2])
  expect(result.current.isLoading).toBe(false)
  expect(onAnswer).toHaveBeenCalledTimes(1)
})

test('further pages add what is new, and one that failed is asked for with the next push', async () => {
  const { answer, pushToEnd, pages, ids } = open()
  await answer(0, [1, 2])
  await pushToEnd()
  await answer(1)
  await pushToEnd()
  await answer(2, [2, 3], 3)
  await pushToEnd()
  expect(pages()).toEqual([1, 2, 2])
  expect(ids()).toEqual([1, 2, 3])
})

test.each([
  ['counts one twice', [[1, 1, 2], [3]], 11],
  ['counts some that never come', [[1, 2, 3], []], 40],
])('a total that %s asks for no further page in vain', async (_, [first, second], total) => {
  const { result, answer, pushToEnd, pages, ids } = open()
  await answer(0, first, total)
  expect(result.current.results.hasMore).toBe(true)
  await pushToEnd()
  await answer(1, second, total)
  await pushToEnd()
  expect(result.current.results.hasMore).toBe(false)
  expect(pages()).toEqual([1, 2])
  expect(ids()).toEqual([1, 2, 3])
})

test('a further page that failed is offered once more', async () => {
  const { result, answer, pushToEnd, pages, ids } = open()
  await answer(0, [1])
  await pushToEnd()
  await answer(1)
  expect(result.current.results.hasPageFailed).toBe(true)
  await act(async () => result.current.askForPage())
  expect(result.current.results.hasPageFailed).toBe(false)
  await answer(2, [2])
  expect(pages()).toEqual([1, 2, 2])
  expect(ids()).toEqual([1, 2])
})

test('a failed search says so until it is tried again', async () => {
  const { result, answer, ids } = open()
  await answer(0)
  expect(result.current.results.hasFailed).toBe(true)
  act(() => result.current.tryAgain())
  expect(result.current.isLoading).toBe(true)
  await answer(1, [1])
  expect(ids()).toEqual([1])
})

test('back in front the list asks for its last page again and keeps its results meanwhile', async () => {
  const { result, show, answer, pushToEnd, pages, ids } = open()
  await answer(0, [1])
  await pushToEnd()
  await answer(1, [2])
  show('Richmond', false)
  show('Richmond')
  expect(result.current.isLoading).toBe(false)
  expect(pages()).toEqual([1, 2, 2])
  expect(ids()).toEqual([1, 2])
})

test('a further page that comes after another search has begun asks for nothing', async () => {
  const { result, show, answer, push, pushToEnd, pages, ids } = open()
  await answer(0, [1])
  await pushToEnd()
  await push(9)
  show('Carlton')
  await answer(2, [7])
  await answer(1, [2])
  expect(pages()).toEqual([1, 2, 1])
  expect(ids()).toEqual([7])
  expect(result.current.isLoading).toBe(false)
})
