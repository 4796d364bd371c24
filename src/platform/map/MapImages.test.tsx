import { act, render, screen } from '@testing-library/react-native'
import { MapImages } from './MapImages'
import { MapView } from './MapView'

const mockStyle = { isLoaded: false, pictures: new Set<string>() }

// As the phones' library does it: the pictures that an `Images` holds when it is added, or none.
jest.mock('@rnmapbox/maps', () => {
  const { Children, useEffect, useRef } = require('react')
  return {
    MapView: require('react-native').View,
    setAccessToken() {},
    Image: 'Image',
    Images({ children }: { children: unknown }) {
      const first = useRef(children)
      useEffect(() => {
        if (!mockStyle.isLoaded) return
        for (const { props } of Children.toArray(first.current)) mockStyle.pictures.add(props.name)
      }, [])
      return null
    },
  }
})

const picture = { svg: '<svg />', width: 1, height: 1 }

const mapWith = (...names: string[]) => (
  <MapView styleUrl="street">
    <MapImages images={Object.fromEntries(names.map((name) => [name, picture]))} />
  </MapView>
)

function loadStyle() {
  Object.assign(mockStyle, { isLoaded: true, pictures: new Set() })
  act(() => screen.root.props.onDidFinishLoadingStyle())
}

test('the map has every picture: from before its style, new ones, and after another style', () => {
  render(mapWith('early'))
  loadStyle()
  screen.rerender(mapWith('early', 'late'))
  expect([...mockStyle.pictures]).toEqual(['early', 'late'])

  loadStyle()
  expect([...mockStyle.pictures]).toEqual(['early', 'late'])
})
