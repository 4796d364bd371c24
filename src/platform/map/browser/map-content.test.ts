import type { StyleSpecification } from 'maplibre-gl'
import { type ContentLayer, MapContent } from './map-content'

const layer = (id: string): ContentLayer => ({ id, type: 'line', source: 'areas' })

test.each([
  ['that has the layer', ['roads', 'names'], ['roads', 'above roads', 'names', 'on top']],
  ['that lacks the layer', ['names'], ['names', 'on top']],
])('what lies above a layer shows in a style %s, or not at all', (_, ownIds, expected) => {
  let shown: StyleSpecification | undefined
  const style = { sources: {}, layers: ownIds.map(layer) } as StyleSpecification
  const map = {
    on() {},
    setMissingStyleImageResolver() {},
    setStyle(_: string, options: { transformStyle: (...styles: unknown[]) => typeof style }) {
      shown = options.transformStyle(undefined, style)
    },
  }
  const content = new MapContent(map as never)
  content.setSource('areas', { type: 'vector' })
  content.setLayer(layer('above roads'), 'roads')
  content.setLayer(layer('on top'))
  content.showStyle('street')
  expect(shown?.layers.map(({ id }) => id)).toEqual(expected)
})
