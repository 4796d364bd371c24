import { fireEvent, render, screen } from '@testing-library/react-native'
import { Pressable, Text } from 'react-native'
import { CardLink } from './CardLink'

test.each(['press', 'click', 'accessibilityTap'])(
  'a card opens once by a %s on its headline',
  (event) => {
    const open = jest.fn()
    render(
      <Pressable onPress={open} accessible={false}>
        <CardLink onPress={open}>
          <Text>$900,000</Text>
        </CardLink>
      </Pressable>,
    )
    fireEvent(screen.getByRole('link', { name: '$900,000' }), event)
    expect(open).toHaveBeenCalledTimes(1)
  },
)
