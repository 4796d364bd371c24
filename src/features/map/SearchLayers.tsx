import circle from '@turf/circle'
import type { GeoPoint } from '#/core/records'
import { useSchoolInfo } from '#/core/state'
import { FillLayer, LineLayer, RasterLayer, ShapeSource, VectorSource } from '#/platform/map'
import { AppColors } from '#/theme/colors'
import { boundaryLayerId, boundaryTiles, lastTileZoom } from './boundary-tiles'

type Props = {
  isSatellite: boolean
  /** The searched suburbs, or the searched school. */
  outlineIds: readonly number[]
}

/** What lies between the map and the homes on it. */
export function SearchLayers({ isSatellite, outlineIds }: Props) {
  const [school] = useSchoolInfo()
  const [firstId] = outlineIds
  return (
    <>
      <RasterLayer
        id="HeremapSource"
        sourceId="HeremapSource"
        opacity={1}
        isVisible={isSatellite}
      />
      <VectorSource id="vector_layer_source" tiles={boundaryTiles} maxZoomLevel={lastTileZoom}>
        {/* Nobody sees its cells, but the searches read them from what is drawn. */}
        <FillLayer
          id="largeGrid"
          sourceLayerId={boundaryLayerId}
          aboveLayerId="HeremapSource"
          color="#00000000"
          outlineColor="#00000000"
          opacity={1}
        />
        {school && firstId !== undefined && (
          <FillLayer
            id="suburb_boundary_fill"
            sourceLayerId={boundaryLayerId}
            aboveLayerId="largeGrid"
            filter={['==', 'id', firstId]}
            color={AppColors.lightGreenShade1}
          />
        )}
        {firstId !== undefined && !school?.isBoundaryHidden && (
          <LineLayer
            id="suburb_boundary_outline"
            sourceLayerId={boundaryLayerId}
            aboveLayerId="largeGrid"
            filter={school ? ['==', 'id', firstId] : ['in', 'locationId', ...outlineIds]}
            color={school ? AppColors.dynastyGreen : AppColors.whiteShade3}
            width={1.5}
          />
        )}
      </VectorSource>
      {school?.isBoundaryHidden && school.location && <SchoolCircle center={school.location} />}
    </>
  )
}

/** Stands for the catchment of a school that has none. */
function SchoolCircle({ center }: { center: GeoPoint }) {
  const shape = circle([center.lon, center.lat], 5, { steps: 64, units: 'kilometers' })
  return (
    <ShapeSource id="shape_layer_source" shape={shape}>
      <FillLayer
        id="circle_layer"
        aboveLayerId="largeGrid"
        color={AppColors.rgbaGray1}
        outlineColor={AppColors.whiteShade3}
      />
      <LineLayer
        id="circle_outline"
        aboveLayerId="circle_layer"
        color={AppColors.whiteShade3}
        width={1.5}
        blur={0.6}
      />
    </ShapeSource>
  )
}
