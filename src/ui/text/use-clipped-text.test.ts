import { act, renderHook } from '@testing-library/react-native'
import { useClippedText } from './use-clipped-text'

const text = false
const empty = true

test.each([
  ['a short text', [text, empty, text], { isLong: false, shownLines: 3 }],
  ['a long text', [text, empty, text, text], { isLong: true, shownLines: 3 }],
  ['a gap at the limit', [text, text, empty, text], { isLong: true, shownLines: 2 }],
  ['two gaps at the limit', [text, empty, empty, text], { isLong: true, shownLines: 1 }],
])('%s ends in a line with text', (_what, lines, expected) => {
  const { result } = renderHook(() => useClippedText(3))
  act(() => result.current.measure(lines.length, lines))
  expect(result.current).toMatchObject(expected)
})
