import * as Mapbox from '@rnmapbox/maps'
import { type ComponentProps, useContext } from 'react'
import type {
  CircleLayerProps,
  FillLayerProps,
  LineLayerProps,
  RasterLayerProps,
  SymbolLayerProps,
} from './layers'
import { SourceContext } from './source-context'

export function FillLayer(props: FillLayerProps) {
  const style = {
    fillColor: props.color,
    fillOutlineColor: props.outlineColor,
    fillOpacity: props.opacity,
  }
  return <Mapbox.FillLayer {...useLayer<ComponentProps<typeof Mapbox.FillLayer>>(props, style)} />
}

export function LineLayer(props: LineLayerProps) {
  const style = {
    lineColor: props.color,
    lineWidth: props.width,
    lineBlur: props.blur,
    lineOpacity: props.opacity,
  }
  return <Mapbox.LineLayer {...useLayer<ComponentProps<typeof Mapbox.LineLayer>>(props, style)} />
}

export function CircleLayer(props: CircleLayerProps) {
  const style = {
    circleColor: props.color,
    circleRadius: props.radius,
    circleStrokeColor: props.borderColor,
    circleStrokeWidth: props.borderWidth,
    circleTranslate: props.offset,
    circleSortKey: props.stacking,
  }
  return (
    <Mapbox.CircleLayer {...useLayer<ComponentProps<typeof Mapbox.CircleLayer>>(props, style)} />
  )
}

export function SymbolLayer(props: SymbolLayerProps) {
  const style = {
    iconImage: props.image,
    iconAnchor: props.anchor,
    iconOffset: props.offset,
    iconAllowOverlap: true,
    iconIgnorePlacement: true,
    symbolSortKey: props.stacking,
  }
  return (
    <Mapbox.SymbolLayer {...useLayer<ComponentProps<typeof Mapbox.SymbolLayer>>(props, style)} />
  )
}

export function RasterLayer(props: RasterLayerProps) {
  const style = { rasterOpacity: props.opacity }
  return (
    <Mapbox.RasterLayer {...useLayer<ComponentProps<typeof Mapbox.RasterLayer>>(props, style)} />
  )
}

/** The cast lets expressions through, whose operators only the library's own types list. */
function useLayer<LibraryProps>(
  props: RasterLayerProps & Pick<FillLayerProps, 'sourceLayerId' | 'filter'>,
  style: object,
) {
  const { id, sourceId, sourceLayerId, aboveLayerId, filter, isVisible = true } = props
  const layer = {
    id,
    sourceID: useContext(SourceContext) ?? sourceId,
    sourceLayerID: sourceLayerId,
    aboveLayerID: aboveLayerId,
    filter,
    style: { ...style, visibility: isVisible ? 'visible' : 'none' },
  }
  return layer as LibraryProps
}
