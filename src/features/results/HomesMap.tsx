import type { FeatureCollection, Point } from 'geojson'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { LocationRecord } from '#/core/records/location'
import type { ListingPinRecord } from '#/core/records/search'
import {
  CircleLayer,
  FillLayer,
  LineLayer,
  MapCamera,
  MapView,
  ShapeSource,
  VectorSource,
} from '#/platform/map'
import { apiConstants, mapTileServer } from '#/shell/configuration'
import { AppColors } from '#/theme/colors'
import { HomeCard } from './HomeCard'

const BOUNDARIES = `${mapTileServer}/v4/${apiConstants.suburbLargeGridId}/{z}/{x}/{y}.vector.pbf?access_token=${apiConstants.mapBox_primary_key}`

type Props = { pins: ListingPinRecord[]; location?: LocationRecord }

/** The homes of a search as points inside the outline of the searched place. */
export function HomesMap({ pins, location }: Props) {
  const [selected, setSelected] = useState<ListingPinRecord>()
  const [northWest, southEast] = location?.coordinates ?? AUSTRALIA
  const outline = {
    sourceLayerId: apiConstants.mapbox_suburb_large_grid_id,
    filter: ['==', 'locationId', location?.locationId ?? 0],
  } as const

  return (
    <View style={styles.map}>
      <MapView
        styleUrl={apiConstants.mapboxUrl}
        style={styles.map}
        attributionPosition={{ bottom: 8, right: 8 }}
        onPress={() => setSelected(undefined)}
      >
        <MapCamera bounds={{ ne: northWest, sw: southEast }} padding={24} />
        <VectorSource id="boundaries" tiles={BOUNDARIES} maxZoomLevel={14}>
          <FillLayer id="place" color={AppColors.primary} opacity={0.06} {...outline} />
          <LineLayer id="place outline" color={AppColors.primary} width={2} {...outline} />
        </VectorSource>
        <ShapeSource
          id="homes"
          shape={toPoints(pins)}
          onPress={({ features }) => {
            const id = features[0]?.properties?.id
            setSelected(pins.find((pin) => pin.id === id))
          }}
        >
          <CircleLayer
            id="homes"
            color={AppColors.primary}
            radius={8}
            borderColor={AppColors.white}
            borderWidth={2}
          />
        </ShapeSource>
      </MapView>
      {selected && (
        <View style={styles.preview}>
          <HomeCard home={selected} />
        </View>
      )}
    </View>
  )
}

const AUSTRALIA: NonNullable<LocationRecord['coordinates']> = [
  [112.9, -9.2],
  [154, -43.7],
]

function toPoints(pins: ListingPinRecord[]): FeatureCollection<Point> {
  return {
    type: 'FeatureCollection',
    features: pins.flatMap(({ id, location }) =>
      location
        ? {
            type: 'Feature',
            properties: { id },
            geometry: { type: 'Point', coordinates: [location.lon, location.lat] },
          }
        : [],
    ),
  }
}

const styles = StyleSheet.create({
  map: { flex: 1 },
  preview: { position: 'absolute', left: 16, right: 16, bottom: 88 },
})
