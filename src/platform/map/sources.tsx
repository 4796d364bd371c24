import type { FeatureCollection } from 'geojson'
import { type ReactNode, useEffect } from 'react'
import { useMap } from './browser/context'
import type { ContentSource } from './browser/map-content'
import { SourceContext } from './source-context'
import type { MapFeature, MapPress } from './types'

type SourceProps = {
  id: string
  /** The layers that draw the source. */
  children?: ReactNode
}

type TileProps = {
  /** Address of the tiles, with `{z}`, `{x}` and `{y}` in it. */
  tiles: string
  minZoomLevel?: number
  maxZoomLevel?: number
}

type PressProps = {
  /** A press on a feature of the source, unless another pressable one lies above it. */
  onPress?: (press: MapPress) => void
}

export type VectorSourceProps = SourceProps & TileProps & PressProps

export type RasterSourceProps = SourceProps & TileProps & { tileSize?: number }

export type ShapeSourceProps = SourceProps &
  PressProps & {
    /** Anew for each change: the map doesn't look inside. */
    shape: FeatureCollection | MapFeature
  }

export function VectorSource(props: VectorSourceProps) {
  const { tiles, minZoomLevel = 0, maxZoomLevel = 22, ...rest } = props
  return (
    <Source
      {...rest}
      source={{ type: 'vector', tiles: [tiles], minzoom: minZoomLevel, maxzoom: maxZoomLevel }}
    />
  )
}

export function RasterSource(props: RasterSourceProps) {
  const { tiles, tileSize = 512, minZoomLevel = 0, maxZoomLevel = 22, ...rest } = props
  return (
    <Source
      {...rest}
      source={{
        type: 'raster',
        tiles: [tiles],
        tileSize,
        minzoom: minZoomLevel,
        maxzoom: maxZoomLevel,
      }}
    />
  )
}

/** Draws a thousand points as easily as one: the road for many pins, with a `SymbolLayer`. */
export function ShapeSource({ shape, ...props }: ShapeSourceProps) {
  return <Source {...props} source={{ type: 'geojson', data: shape }} />
}

function Source(props: SourceProps & PressProps & { source: ContentSource }) {
  const { id, source, onPress, children } = props
  const { content, pressHandlers } = useMap()

  useEffect(() => content.setSource(id, source), [content, id, source])
  useEffect(() => () => content.removeSource(id), [content, id])

  useEffect(() => {
    if (!onPress) return
    pressHandlers.set(id, onPress)
    return () => {
      pressHandlers.delete(id)
    }
  }, [pressHandlers, id, onPress])

  return <SourceContext value={id}>{children}</SourceContext>
}
