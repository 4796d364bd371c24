import { render, screen } from '@testing-library/react-native'
import { ProjectPofileChild } from './ProjectPofileChild'

test('a hidden home of a development is neither listed nor counted', () => {
  const homes = [1, 2, 3, 4].map((id) => ({ id, title: `Home ${id}`, isHidden: id === 2 }))
  render(<ProjectPofileChild properties={homes} isListingSrPage />)
  expect(screen.getAllByText(/^Home/).map((text) => text.props.children)).toEqual([
    'Home 1',
    'Home 3',
    'Home 4',
  ])
  expect(screen.getByText('View All 3 matching properties')).toBeTruthy()
})
