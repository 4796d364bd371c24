import { apiConstants, mapTileServer } from '#/shell/configuration'

/** The boundaries of states, regions and suburbs, and the cells of the search grid. */
export const boundaryTiles =
  `${mapTileServer}/v4/${apiConstants.suburbLargeGridId}/{z}/{x}/{y}.vector.pbf` +
  `?access_token=${apiConstants.mapBox_primary_key}`

export const boundaryLayerId = apiConstants.mapbox_suburb_large_grid_id

/** The farthest in that there are tiles for; the map enlarges them from there. */
export const lastTileZoom = 14
