import { fireEvent, render, screen } from '@testing-library/react-native'
import { iconConstants } from '#/theme/icons'
import { Icon } from './Icon'
import { svgIconNoStroke } from './svg-icon'

test('takes presses only when told that it is not disabled', () => {
  const onPress = jest.fn()
  const { rerender } = render(<Icon iconName={iconConstants.crossIcon} onPress={onPress} />)
  expect(screen.queryByRole('button')).toBeNull()

  rerender(<Icon iconName={iconConstants.crossIcon} onPress={onPress} isDisabled={false} />)
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a filled icon takes the fill colour everywhere, and keeps its own colours without one', () => {
  const own = svgIconNoStroke(20, undefined, iconConstants.halvo, undefined, 'none')
  expect(own).toContain('fill="#0073CF"')
  const recoloured = svgIconNoStroke(20, undefined, iconConstants.halvo, undefined, 'red')
  expect(new Set(recoloured.match(/\bfill="[^"]*"/g))).toEqual(new Set(['fill="red"']))
})
