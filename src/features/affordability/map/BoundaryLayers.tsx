import { MapInteractionUseCase, MapMode } from '#/core'
import type { TappedArea } from '#/core/affordability/map-use-cases'
import type { AffordabilityStepper } from '#/core/affordability/useAffordabilityStepper'
import { boundaryLayerId, boundaryTiles, lastTileZoom } from '#/features/map/boundary-tiles'
import { getPropertyKey } from '#/features/map/map-service'
import { FillLayer, LineLayer, type MapExpression, VectorSource } from '#/platform/map'

type Props = {
  mode: MapMode
  stepper: AffordabilityStepper
  onPressArea: (area: TappedArea) => void
}

/** The areas that the step chooses among; the chosen one stands out. */
export function BoundaryLayers({ mode, stepper, onPressArea }: Props) {
  const { stepperDetails, touristRegions, mapService } = stepper
  const suburbs = stepper.suburbs?.data.suburbListingCount.data ?? []
  const { selectedStateId, selectedTouristRegionId, selectedSuburb } = stepperDetails
  const suburbId = selectedSuburb?.suburbId ?? ''

  const shown: Record<MapMode, { key: string; ids: unknown[]; chosen: unknown }> = {
    state: { key: 'state', ids: AUSTRALIAN_STATES, chosen: selectedStateId },
    touristRegion: {
      key: 'id',
      ids: touristRegions.map(({ id }) => id),
      chosen: touristRegions.find(({ id }) => String(id) === selectedTouristRegionId)?.id,
    },
    suburb: {
      key: 'locationId',
      ids: suburbs.map((suburb) => suburb.suburbId),
      chosen: suburbId,
    },
    listing: { key: 'locationId', ids: [suburbId], chosen: suburbId },
  }
  const { key, ids, chosen } = shown[mode]
  const filter: MapExpression = [
    'all',
    ['==', ['get', 'boundaryType'], BOUNDARY_TYPE_MAP[mode]],
    ['in', ['get', key], ['literal', ids]],
  ]
  const isListing = mode === MapMode.Listing

  return (
    <VectorSource
      id="vector_layer_source"
      tiles={boundaryTiles}
      maxZoomLevel={lastTileZoom}
      onPress={({ features }) => {
        const useCase = new MapInteractionUseCase()
        const context = { mode, mapService, selectedStateId, touristRegions, suburbs }
        for (const feature of features) {
          const area = useCase.execute({ ...context, feature })
          if (area) return onPressArea(area)
        }
      }}
    >
      <FillLayer
        id="fill-layer"
        sourceLayerId={boundaryLayerId}
        filter={filter}
        color={[
          'case',
          ['==', ['get', getPropertyKey(mode)], chosen ?? ''],
          chosenFill,
          isListing ? 'transparent' : otherFill,
        ]}
      />
      <LineLayer
        id="boundary_outline"
        sourceLayerId={boundaryLayerId}
        filter={filter}
        color={isListing ? '#4D4F53' : 'rgba(0, 115, 207, 1)'}
        width={isListing ? 1.5 : 1}
      />
    </VectorSource>
  )
}

const AUSTRALIAN_STATES = ['NSW', 'VIC', 'ACT', 'QLD', 'SA', 'TAS', 'WA', 'NT']

/** What the tiles call the areas of each mode. */
const BOUNDARY_TYPE_MAP: Record<MapMode, string> = {
  state: 'state',
  touristRegion: 'tourismRegion',
  suburb: 'suburb',
  listing: 'suburb',
}

const chosenFill = 'rgba(0, 115, 207, 0.6)'
const otherFill = 'rgba(0, 115, 207, 0.2)'
