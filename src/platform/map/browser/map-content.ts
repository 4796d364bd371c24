import type {
  GeoJSONSource,
  GeoJSONSourceSpecification,
  LayerSpecification,
  Map as MapLibreMap,
  RasterSourceSpecification,
  StyleSpecification,
  VectorSourceSpecification,
  VectorTileSource,
} from 'maplibre-gl'

export type ContentLayer = Exclude<LayerSpecification, { type: 'background' }>

export type ContentSource =
  GeoJSONSourceSpecification | RasterSourceSpecification | VectorSourceSpecification

type Layer = { spec: ContentLayer; aboveLayerId?: string }

export type MapPicture = { data: ImageData; pixelRatio: number }

/**
 * The sources, layers and pictures that components put on a map. They come and go in any order,
 * also while a style is loading, and stay when the style changes.
 */
export class MapContent {
  readonly #map: MapLibreMap
  readonly #sources = new Map<string, ContentSource>()
  readonly #layers = new Map<string, Layer>()
  readonly #pictures = new Map<string, () => Promise<MapPicture>>()
  #drawnSources = new Map<string, ContentSource>()
  #drawnLayers = new Map<string, Layer>()
  #hasStyle = false
  #isWaiting = false

  constructor(map: MapLibreMap) {
    this.#map = map
    for (const end of ['styledataloading', 'remove'] as const) {
      map.on(end, () => {
        this.#hasStyle = false
      })
    }
    map.on('style.load', () => {
      this.#hasStyle = true
      this.#draw()
    })
    map.setMissingStyleImageResolver(async (name) => {
      const picture = await this.#pictures.get(name)?.()
      // Two tiles can ask for the same picture at once.
      if (!picture || !this.#hasStyle || map.hasImage(name)) return
      map.addImage(name, picture.data, picture)
    })
  }

  showStyle(address: string) {
    this.#map.setStyle(address, { transformStyle: (_, style) => this.#addTo(style) })
  }

  setSource(id: string, source: ContentSource) {
    this.#sources.set(id, source)
    this.#drawSoon()
  }

  removeSource(id: string) {
    this.#sources.delete(id)
    this.#drawSoon()
  }

  setLayer(spec: ContentLayer, aboveLayerId?: string) {
    this.#layers.set(spec.id, { spec, aboveLayerId })
    this.#drawSoon()
  }

  removeLayer(id: string) {
    this.#layers.delete(id)
    this.#drawSoon()
  }

  /** `draw` is called when a layer asks for the picture. */
  offerPicture(name: string, draw: () => Promise<MapPicture>) {
    this.#pictures.set(name, draw)
  }

  /** Another style with everything that stands on the map, so that nothing of it loads again. */
  #addTo(style: StyleSpecification): StyleSpecification {
    const sources = { ...style.sources, ...Object.fromEntries(this.#sources) }
    const layers = [...style.layers]
    this.#drawnSources = new Map(this.#sources)
    this.#drawnLayers = new Map()
    for (const [id, layer] of this.#layers) {
      if (!(layer.spec.source in sources)) continue
      const place = placeAbove(
        layers.map((one) => one.id),
        layer.aboveLayerId,
      )
      if (place === undefined) continue
      layers.splice(place, 0, withoutGaps(layer.spec))
      this.#drawnLayers.set(id, layer)
    }
    return { ...style, sources, layers }
  }

  #drawSoon() {
    if (this.#isWaiting) return
    this.#isWaiting = true
    queueMicrotask(() => {
      this.#isWaiting = false
      if (this.#hasStyle) this.#draw()
    })
  }

  #draw() {
    const map = this.#map
    for (const [id, { spec }] of this.#drawnLayers) {
      const now = this.#layers.get(id)
      if (now && isSameData(now.spec, spec)) continue
      map.removeLayer(id)
      this.#drawnLayers.delete(id)
    }
    for (const id of this.#drawnSources.keys()) {
      if (this.#sources.has(id)) continue
      map.removeSource(id)
      this.#drawnSources.delete(id)
    }
    for (const [id, source] of this.#sources) {
      const drawn = this.#drawnSources.get(id)
      if (drawn) this.#refill(id, drawn, source)
      else map.addSource(id, source)
      this.#drawnSources.set(id, source)
    }
    for (const [id, layer] of this.#layers) {
      const drawn = this.#drawnLayers.get(id)
      if (drawn === layer || !map.getSource(layer.spec.source)) continue
      if (drawn) this.#restyle(layer.spec)
      else {
        const ids = map.getLayersOrder()
        const place = placeAbove(ids, layer.aboveLayerId)
        if (place === undefined) continue
        map.addLayer(withoutGaps(layer.spec), ids[place])
      }
      this.#drawnLayers.set(id, layer)
    }
  }

  #refill(id: string, before: ContentSource, now: ContentSource) {
    const source = this.#map.getSource(id)
    if (now.type === 'geojson') {
      const isSame = before.type === 'geojson' && before.data === now.data
      if (!isSame) (source as GeoJSONSource).setData(now.data)
    } else {
      const isSame = before.type !== 'geojson' && String(before.tiles) === String(now.tiles)
      if (!isSame) (source as VectorTileSource).setTiles(now.tiles ?? [])
    }
  }

  #restyle({ id, filter, paint, layout }: ContentLayer) {
    this.#map.setFilter(id, filter)
    for (const [name, value] of Object.entries(paint ?? {})) {
      this.#map.setPaintProperty(id, name as 'fill-color', value)
    }
    for (const [name, value] of Object.entries(layout ?? {})) {
      this.#map.setLayoutProperty(id, name as 'visibility', value)
    }
  }
}

/** Where a layer goes among the others; nowhere without the one that it names, as on phones. */
function placeAbove(ids: string[], id?: string): number | undefined {
  if (id === undefined) return ids.length
  const index = ids.indexOf(id)
  return index < 0 ? undefined : index + 1
}

const isSameData = (one: ContentLayer, other: ContentLayer) =>
  one.type === other.type &&
  one.source === other.source &&
  one['source-layer'] === other['source-layer']

/** The library takes a missing property for its default, but an undefined one for a fault. */
const withoutGaps = (layer: ContentLayer): ContentLayer => JSON.parse(JSON.stringify(layer))
