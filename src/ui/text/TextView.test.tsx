import { render, screen } from '@testing-library/react-native'
import { FONT_FAMILY } from '#/theme/fonts'
import { KorText } from './KorText'
import { TextView } from './TextView'

test.each([
  ['Tom &amp; Jerry', 'Tom & Jerry'],
  [42, '42'],
])('draws %s as %s', (title, drawn) => {
  render(<TextView title={title} />)
  expect(screen.getByText(drawn)).toBeOnTheScreen()
})

test.each([0, '', false, null, undefined])('draws nothing for %p', (title) => {
  render(<TextView title={title} astrick />)
  expect(screen.queryAllByText(/.*/)).toEqual([])
})

test('the plain text decodes nothing', () => {
  render(<KorText text={'Tom &amp; Jerry'} />)
  expect(screen.getByText('Tom &amp; Jerry')).toBeOnTheScreen()
})

test.each([
  [FONT_FAMILY.SANS_REGULAR, '700', FONT_FAMILY.SANS_BOLD],
  [FONT_FAMILY.GOLOS_MEDIUM, '500', FONT_FAMILY.GOLOS_MEDIUM],
  [FONT_FAMILY.SANS_SEMI_BOLD, '400', FONT_FAMILY.SANS_SEMI_BOLD],
  [FONT_FAMILY.GOLOS_REGULAR, 'bold', FONT_FAMILY.GOLOS_BOLD],
] as const)('%s in weight %s is drawn with the face %s alone', (fontFamily, fontWeight, face) => {
  render(<TextView title="Price" style={{ fontFamily, fontWeight }} />)
  const text = screen.getByText('Price')
  expect(text).toHaveStyle({ fontFamily: face })
  expect(text).not.toHaveStyle({ fontWeight })
})
