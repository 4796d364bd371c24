import type { LayerSpecification, StyleSpecification } from 'maplibre-gl'
import { labels } from './labels'
import { sourcesAt } from './sources'
import { width } from './width'

const LAND = '#f5f3ee'
const WATER = '#b4d9ea'

const kindIs = (...kinds: string[]) => ['in', ['get', 'kind'], ['literal', kinds]] as const

const round = { 'line-cap': 'round', 'line-join': 'round' } as const

/** The ground, the streets, and over them the water, which so ends every street at the shore. */
const ground: LayerSpecification[] = [
  { id: 'land', type: 'background', paint: { 'background-color': LAND } },
  {
    id: 'wood',
    type: 'fill',
    source: 'streets',
    'source-layer': 'wood',
    paint: { 'fill-color': '#e3ebd6', 'fill-antialias': false },
  },
  {
    id: 'town',
    type: 'fill',
    source: 'streets',
    'source-layer': 'town',
    paint: { 'fill-color': '#f0ede8', 'fill-antialias': false },
  },
  {
    id: 'green',
    type: 'fill',
    source: 'streets',
    'source-layer': 'green',
    paint: {
      'fill-color': [
        'match',
        ['get', 'use'],
        'park',
        '#d3e8c5',
        'school',
        '#f1e7d0',
        'oval',
        '#c3dfb0',
        '#eceae6',
      ],
    },
  },
  {
    id: 'building',
    type: 'fill',
    source: 'streets',
    'source-layer': 'building',
    minzoom: 15,
    paint: {
      'fill-color': ['case', ['get', 'isLarge'], '#e3ddd3', '#e6e2da'],
      'fill-outline-color': '#d9d3c8',
      'fill-opacity': ['interpolate', ['linear'], ['zoom'], 15, 0, 16, 1],
    },
  },
  {
    id: 'street-edge',
    type: 'line',
    source: 'streets',
    'source-layer': 'road',
    minzoom: 14,
    filter: ['==', ['get', 'kind'], 'street'],
    layout: round,
    paint: { 'line-color': '#e0dcd5', 'line-width': width(14, 2, 16, 8.5, 18, 26) },
  },
  {
    id: 'street',
    type: 'line',
    source: 'streets',
    'source-layer': 'road',
    filter: ['==', ['get', 'kind'], 'street'],
    layout: round,
    paint: { 'line-color': '#ffffff', 'line-width': width(12, 0.5, 14, 1.6, 16, 7, 18, 24) },
  },
  {
    id: 'shore',
    type: 'line',
    source: 'streets',
    'source-layer': 'shore',
    minzoom: 12,
    layout: round,
    paint: { 'line-color': '#f4ebcf', 'line-width': width(12, 1, 16, 22, 18, 80) },
  },
  {
    id: 'water',
    type: 'fill',
    source: 'streets',
    'source-layer': 'water',
    paint: { 'fill-color': WATER },
  },
  {
    id: 'river',
    type: 'line',
    source: 'streets',
    'source-layer': 'river',
    minzoom: 5,
    layout: round,
    paint: {
      'line-color': WATER,
      'line-width': [
        'interpolate',
        ['exponential', 2],
        ['zoom'],
        5,
        0.6,
        10,
        ['max', 1, ['*', ['get', 'metresWide'], 0.0083]],
        20,
        ['*', ['get', 'metresWide'], 8.5],
      ],
    },
  },
  {
    id: 'border',
    type: 'line',
    source: 'streets',
    'source-layer': 'border',
    paint: { 'line-color': '#b9b3c4', 'line-width': 1, 'line-dasharray': [4, 3] },
  },
]

const roads: LayerSpecification[] = [
  {
    id: 'rail',
    type: 'line',
    source: 'streets',
    'source-layer': 'rail',
    paint: { 'line-color': '#c8c6c3', 'line-width': width(9, 0.5, 13, 1.4, 18, 5) },
  },
  {
    id: 'rail-sleepers',
    type: 'line',
    source: 'streets',
    'source-layer': 'rail',
    minzoom: 13,
    paint: {
      'line-color': '#c8c6c3',
      'line-width': width(13, 4, 18, 14),
      'line-dasharray': [0.15, 2],
    },
  },
  {
    id: 'road-edge',
    type: 'line',
    source: 'streets',
    'source-layer': 'road',
    minzoom: 10,
    filter: kindIs('main', 'country') as never,
    layout: round,
    paint: { 'line-color': '#d3ccc0', 'line-width': width(10, 1.9, 13, 4.8, 16, 15, 18, 42) },
  },
  {
    id: 'road',
    type: 'line',
    source: 'streets',
    'source-layer': 'road',
    minzoom: 9,
    filter: kindIs('main', 'country') as never,
    layout: round,
    paint: {
      'line-color': '#ffffff',
      'line-width': width(9, 0.8, 10, 1.1, 13, 3.4, 16, 13, 18, 39),
    },
  },
  {
    id: 'highway-edge',
    type: 'line',
    source: 'streets',
    'source-layer': 'road',
    minzoom: 5,
    filter: kindIs('highway', 'motorway') as never,
    layout: round,
    paint: { 'line-color': '#e9bf6a', 'line-width': width(5, 1, 9, 3.4, 13, 7, 16, 20, 18, 54) },
  },
  {
    id: 'streetLayer',
    type: 'line',
    source: 'streets',
    'source-layer': 'road',
    filter: kindIs('highway', 'motorway') as never,
    layout: round,
    paint: {
      'line-color': ['match', ['get', 'kind'], 'motorway', '#fbd98a', '#fdeab5'],
      'line-width': width(4, 0.5, 6, 0.9, 9, 2.2, 13, 5.2, 16, 17, 18, 49),
    },
  },
]

export const streetStyle = (address: string): StyleSpecification => ({
  version: 8,
  name: 'Street',
  ...sourcesAt(address),
  layers: [...ground, ...roads, ...labels('street')],
})
