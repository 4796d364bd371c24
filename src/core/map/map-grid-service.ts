import type { Feature, Polygon } from 'geojson'
import { removeDuplicateObjectsFromArray } from '../collections'
import { debounceDelayKeys, EGridLevel } from '../enums'
import type { BoundingBox, GeoSpatialPort, IMapService, LargeGrid, LonLat } from '../ports'
import type { MapBox } from '../records'
import type { BoundingBoxService } from './bounding-box-service'
import {
  generateExcelColumnIdentifiers,
  type LabelledCell,
  reArrangeToGridWithExcelLabels,
} from './grid-cells'

/** The cells that cover an area, for the back end to search in. */
export type GridResult = { gridIds?: string[]; gridLevel: EGridLevel }

type MediumCell = {
  medGridId: string
  boundaryBoxMed: BoundingBox
  gridPolygonCellFeature: LabelledCell
}
type SmallCell = {
  smallGridId: string
  bBoxSmall: BoundingBox
  smallGridPolygonCell: LabelledCell
}

const LAYER = 'largeGrid'
const READS = 10
const MAX_CELLS = 1000

const sidesInMetres = { small: 500, medium: 5000, large: 50_000 } satisfies Record<
  EGridLevel,
  number
>

const MEDIUM_SIDE_KM = 5
/** A little less than the true side, or rounding would cost the last row and column. */
const SMALL_SIDE_KM = 0.499999

function finestLevel(rowsOfSmallCells: number): EGridLevel {
  if (rowsOfSmallCells <= 30) return EGridLevel.small
  return rowsOfSmallCells <= 500 ? EGridLevel.medium : EGridLevel.large
}

const wait = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds))

/** Tells which cells of the back end's grid cover the part of the map that is in view. */
export class MapGridService {
  constructor(
    private readonly mapService: IMapService | undefined,
    private readonly geoSpatialService: GeoSpatialPort,
    private readonly boundingBoxService: Pick<BoundingBoxService, 'getBoundingBox'>,
  ) {}

  /** Without a result the search goes by the corners of the area alone. */
  async getGrids(): Promise<GridResult | undefined> {
    if (!this.mapService || this.mapService.hasGridCells === false) return undefined
    const box = this.boundingBoxService.getBoundingBox()
    if (!box?.length) throw new Error('No bounding box available.')

    const area = this.geoSpatialService.bBoxPolygon(box)
    const gridLevel = this.determineGridLevel(box)
    if (!gridLevel) return undefined

    // The map finds its cells only once they are drawn.
    for (let read = 0; read < READS; read += 1) {
      const largeGrids = await this.fetchLargeGrids(box)
      if (largeGrids) {
        return { gridIds: await this.processLargeGrids(largeGrids, gridLevel, area), gridLevel }
      }
      await wait(debounceDelayKeys.twoHundredDelay)
    }
    return undefined
  }

  /** Nothing when the area would take too many cells. */
  determineGridLevel(box: BoundingBox): EGridLevel | undefined {
    const [west, south, east, north] = box
    const corner: LonLat = [west, north]
    const height = this.geoSpatialService.distance(corner, [west, south], 'meters')
    const width = this.geoSpatialService.distance(corner, [east, north], 'meters')
    const level = finestLevel(Math.ceil(height / sidesInMetres.small))
    const side = sidesInMetres[level]
    const cells = Math.ceil(height / side) * Math.ceil(width / side)
    return cells > MAX_CELLS ? undefined : level
  }

  /** The corners as requests and page URLs carry them; none for a map that was not drawn yet. */
  formatBoundingBox(box: BoundingBox | []): Partial<MapBox> {
    if (!box.length) return {}
    const [west, south, east, north] = box.map((degrees) => Number(degrees.toFixed(7)))
    return {
      topLeftLatitude: north,
      topLeftLongitude: west,
      bottomRightLatitude: south,
      bottomRightLongitude: east,
    }
  }

  async fetchLargeGrids(box: BoundingBox): Promise<LargeGrid[] | undefined> {
    const found = await this.mapService?.getFeaturesInBoundingBox(box, LAYER)
    const grids = found?.filter(({ gridId }) => gridId) ?? []
    return grids.length > 0 ? removeDuplicateObjectsFromArray(grids, 'gridId') : undefined
  }

  async processLargeGrids(
    largeGrids: readonly LargeGrid[],
    level: EGridLevel,
    area: Feature<Polygon>,
  ): Promise<string[] | undefined> {
    if (largeGrids.length === 0) {
      await wait(debounceDelayKeys.delay)
      return undefined
    }
    switch (level) {
      case EGridLevel.large:
        return largeGrids.map(({ gridId }) => String(gridId))
      case EGridLevel.medium:
        return this.getMediumGridFromLargeGrid(largeGrids, area)?.map((cell) => cell.medGridId)
      case EGridLevel.small: {
        const mediumCells = this.getMediumGridFromLargeGrid(largeGrids, area)
        const smallCells = mediumCells && this.getSmallGridFromLargeGrid(mediumCells, area)
        return smallCells?.map((cell) => cell.smallGridId)
      }
      default:
        throw new Error(`Unsupported grid level: ${level}`)
    }
  }

  getMediumGridFromLargeGrid(
    largeGrids: readonly LargeGrid[],
    area: Feature<Polygon>,
  ): MediumCell[] | undefined {
    const boxes = largeGrids.map(({ gridId, bounds }) => ({ id: gridId, box: JSON.parse(bounds) }))
    const cells = this.cut(boxes, MEDIUM_SIDE_KM, EGridLevel.medium, area)
    return cells?.map(({ id, box, cell }) => ({
      medGridId: id,
      boundaryBoxMed: box,
      gridPolygonCellFeature: cell,
    }))
  }

  getSmallGridFromLargeGrid(
    mediumCells: readonly MediumCell[],
    area: Feature<Polygon>,
  ): SmallCell[] | undefined {
    const boxes = mediumCells.map(({ medGridId, boundaryBoxMed }) => ({
      id: medGridId,
      box: boundaryBoxMed,
    }))
    const cells = this.cut(boxes, SMALL_SIDE_KM, EGridLevel.small, area)
    return cells?.map(({ id, box, cell }) => ({
      smallGridId: id,
      bBoxSmall: box,
      smallGridPolygonCell: cell,
    }))
  }

  readonly generateExcelColumnIdentifiers = generateExcelColumnIdentifiers
  readonly reArrangeToGridWithExcelLabels = reArrangeToGridWithExcelLabels

  /** The cells within the given ones that meet the area. Nothing when one of them cannot be cut. */
  private cut(
    parents: readonly { id: string | number; box: BoundingBox }[],
    sideInKm: number,
    level: EGridLevel,
    area: Feature<Polygon>,
  ) {
    const shapes = this.geoSpatialService
    const found: { id: string; box: BoundingBox; cell: LabelledCell }[] = []
    for (const parent of parents) {
      const { features } = shapes.squareGrid(parent.box, sideInKm, { units: 'kilometers' })
      if (features.length === 0) return undefined
      for (const cell of reArrangeToGridWithExcelLabels(features, 10, 10, level)) {
        const box = shapes.computeBBox(cell)
        if (!shapes.isPolygonInExtent(area, shapes.bBoxPolygon(box))) continue
        found.push({ id: `${parent.id}-${cell.extraId}`, box, cell })
      }
    }
    return found
  }
}
