import { type ReactNode, useContext, useEffect } from 'react'
import { useMap } from './browser/context'
import type { ContentLayer } from './browser/map-content'
import { SourceContext } from './source-context'
import type { MapExpression, StyleValue } from './types'

type LayerProps = {
  id: string
  /** A source of the style itself; a layer inside a source component draws that one. */
  sourceId?: string
  /**
   * The layer that this one lies right above; without it, above all there are. Where a style lacks the
   * named layer this one does not show.
   */
  aboveLayerId?: string
  isVisible?: boolean
}

type FeatureLayerProps = LayerProps & {
  /** The layer of a vector source's tiles. */
  sourceLayerId?: string
  filter?: MapExpression
}

export type FillLayerProps = FeatureLayerProps & {
  color: StyleValue<string>
  outlineColor?: StyleValue<string>
  opacity?: StyleValue<number>
}

export type LineLayerProps = FeatureLayerProps & {
  color: StyleValue<string>
  width?: StyleValue<number>
  blur?: StyleValue<number>
  opacity?: StyleValue<number>
}

export type CircleLayerProps = FeatureLayerProps & {
  color: StyleValue<string>
  radius: StyleValue<number>
  borderColor?: StyleValue<string>
  borderWidth?: StyleValue<number>
  /** Moves the circles right and down, in points. */
  offset?: [number, number]
  /** Features with a higher value lie above the others. */
  stacking?: StyleValue<number>
}

export type SymbolLayerProps = FeatureLayerProps & {
  /** Name of a picture of `MapImages`, or an expression that gives it. */
  image: StyleValue<string>
  /** The point of the picture that stands on the feature's place. */
  anchor?: StyleValue<SymbolAnchor>
  /** Moves the picture right and down, in points. */
  offset?: StyleValue<[number, number]>
  /** Features with a higher value lie above the others. */
  stacking?: StyleValue<number>
}

export type SymbolAnchor =
  'center' | 'left' | 'right' | 'top' | 'bottom' | 'top-left' | 'bottom-left'

export type RasterLayerProps = LayerProps & { opacity?: StyleValue<number> }

export function FillLayer({ color, outlineColor, opacity, ...props }: FillLayerProps) {
  return useLayer(props, {
    type: 'fill',
    paint: { 'fill-color': color, 'fill-outline-color': outlineColor, 'fill-opacity': opacity },
  })
}

export function LineLayer({ color, width, blur, opacity, ...props }: LineLayerProps) {
  return useLayer(props, {
    type: 'line',
    paint: { 'line-color': color, 'line-width': width, 'line-blur': blur, 'line-opacity': opacity },
  })
}

export function CircleLayer(props: CircleLayerProps) {
  return useLayer(props, {
    type: 'circle',
    paint: {
      'circle-color': props.color,
      'circle-radius': props.radius,
      'circle-stroke-color': props.borderColor,
      'circle-stroke-width': props.borderWidth,
      'circle-translate': props.offset,
    },
    layout: { 'circle-sort-key': props.stacking },
  })
}

/**
 * Draws a picture at each point; all of them show, also where they overlap. The map finds their places
 * anew while it moves: for hundreds of plain dots a `CircleLayer` is much faster.
 */
export function SymbolLayer(props: SymbolLayerProps) {
  return useLayer(props, {
    type: 'symbol',
    layout: {
      'icon-image': props.image,
      'icon-anchor': props.anchor,
      'icon-offset': props.offset,
      'icon-allow-overlap': true,
      'icon-ignore-placement': true,
      'symbol-sort-key': props.stacking,
    },
  })
}

export function RasterLayer({ opacity, ...props }: RasterLayerProps) {
  return useLayer(props, { type: 'raster', paint: { 'raster-opacity': opacity } })
}

type Appearance = { type: ContentLayer['type']; paint?: object; layout?: object }

function useLayer(props: FeatureLayerProps, { type, paint, layout }: Appearance): ReactNode {
  const { id, aboveLayerId, sourceLayerId, filter, isVisible = true } = props
  const { content } = useMap()
  const source = useContext(SourceContext) ?? props.sourceId
  const visibility = isVisible ? 'visible' : 'none'
  const layer = {
    id,
    type,
    source,
    ...(sourceLayerId && { 'source-layer': sourceLayerId }),
    filter,
    paint,
    layout: { ...layout, visibility },
  }

  useEffect(() => content.setLayer(layer as ContentLayer, aboveLayerId))
  useEffect(() => () => content.removeLayer(id), [content, id])
  return null
}
