import type { StyleSpecification } from 'maplibre-gl'
import { labels } from './labels'
import { sourcesAt } from './sources'

export const satelliteStyle = (address: string): StyleSpecification => ({
  version: 8,
  name: 'Satellite',
  ...sourcesAt(address),
  layers: [
    { id: 'deep', type: 'background', paint: { 'background-color': '#2b5468' } },
    { id: 'satellite', type: 'raster', source: 'HeremapSource' },
    ...labels('satellite'),
  ],
})
