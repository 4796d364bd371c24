import { act, renderHook } from '@testing-library/react-native'
import { useState } from 'react'
import { formatAUDPrice } from '../display/formats'
import { useDollarInput } from './use-dollar-input'

test.each([
  ['$6510,000', 6_510_000, '$6,510,000'],
  ['$0650,000', 650_000, '$650,000'],
  ['$98,500.', 98_500, '$98,500.'],
  ['98,500.75', 98_500, '$98,500.'],
  ['', 0, '$0'],
])('what is typed as "%s" counts as %i and looks like "%s"', (typed, dollars, shown) => {
  const { result } = renderHook(() => {
    const [amount, setAmount] = useState(650_000)
    return { amount, ...useDollarInput(formatAUDPrice(amount), (text) => setAmount(Number(text))) }
  })
  act(() => result.current.onChangeText(typed))
  expect(result.current).toMatchObject({ amount: dollars, value: shown })
})
