import type { Map as MapLibreMap } from 'maplibre-gl'
import { getMapSettings } from '../configure'
import { resolveMapAddress } from '../style-address'
import { MapContent } from './map-content'

/** Files that `scripts/copy-map-worker.mjs` puts beside the page: the bundler can't reach them. */
const staticFiles = '/map-worker'

export type MapLibre = typeof import('maplibre-gl')

export type OpenMap = { map: MapLibreMap; content: MapContent; maplibre: MapLibre }

let loading: Promise<MapLibre> | undefined

async function load(): Promise<MapLibre> {
  const [maplibre] = await Promise.all([import('maplibre-gl'), loadStyles()])
  maplibre.setWorkerUrl(`${staticFiles}/maplibre-gl-worker.mjs?v=${maplibre.getVersion()}`)
  return maplibre
}

function loadStyles(): Promise<void> {
  const link = document.createElement('link')
  link.rel = 'stylesheet'
  link.href = `${staticFiles}/maplibre-gl.css`
  document.head.append(link)
  return new Promise((resolve, reject) => {
    link.onload = () => resolve()
    link.onerror = () => reject(new Error(`The files of the map are not at ${staticFiles}`))
  })
}

/** Opens a map without a style, so that nothing loads before the camera has its place. */
export async function openMap(container: HTMLElement): Promise<OpenMap> {
  loading ??= load().catch((problem) => {
    loading = undefined
    throw problem
  })
  const maplibre = await loading
  const map = new maplibre.Map({
    container,
    attributionControl: false,
    dragRotate: false,
    maxPitch: 0,
    transformRequest: (url) => ({ url: resolveMapAddress(url, getMapSettings()) }),
  })
  map.touchZoomRotate.disableRotation()
  map.keyboard.disableRotation()
  return { map, content: new MapContent(map), maplibre }
}
