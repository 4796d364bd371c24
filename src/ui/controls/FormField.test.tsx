import { render } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { Problem } from './FormField'

test('of the problems that arise together the first is spoken, and later ones by themselves', () => {
  jest.useFakeTimers()
  const speak = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReturnValue()
  const form = (...problems: (string | undefined)[]) => (
    <>
      <Problem text={problems[0]} />
      <Problem text={problems[1]} />
    </>
  )
  const { rerender } = render(form())
  rerender(form('No name', 'No number'))
  jest.runAllTimers()
  rerender(form(undefined, 'No number'))
  rerender(form(undefined, 'Too short'))
  expect(speak.mock.calls).toEqual([['No name'], ['Too short']])
})
