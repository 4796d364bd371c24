import { parse } from 'react-native-svg'
import { icon, iconConstants } from '.'

test('every icon has a drawing that can be read', () => {
  const broken = Object.values(iconConstants).filter((name) => {
    const drawing = icon()[name] ?? ''
    return !parse(`<svg>${drawing}</svg>`)?.children.length || /NaN|undefined/.test(drawing)
  })
  expect(broken).toEqual([])
})
