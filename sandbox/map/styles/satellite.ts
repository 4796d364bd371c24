import type { StyleSpecification } from 'maplibre-gl'
import { labels } from './labels'
import { sourcesAt } from './sources'
import { width } from './width'

export const satelliteStyle = (address: string): StyleSpecification => ({
  version: 8,
  name: 'Satellite',
  ...sourcesAt(address),
  layers: [
    { id: 'deep', type: 'background', paint: { 'background-color': '#2b5468' } },
    { id: 'satellite', type: 'raster', source: 'HeremapSource' },
    {
      id: 'streetLayer',
      type: 'line',
      source: 'streets',
      'source-layer': 'road',
      maxzoom: 16,
      filter: ['!=', ['get', 'kind'], 'street'],
      layout: { 'line-cap': 'round', 'line-join': 'round' },
      paint: {
        'line-color': ['match', ['get', 'kind'], ['motorway', 'highway'], '#ffe9b0', '#ffffff'],
        'line-opacity': 0.45,
        'line-width': width(5, 0.6, 10, 1.2, 13, 2.5, 16, 6),
      },
    },
    ...labels('satellite'),
  ],
})
