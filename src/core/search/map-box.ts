import type { MapBox } from '../records'
import type { Loose, Maybe } from '../records/api-record'

export const boxCorners = [
  'topLeftLatitude',
  'topLeftLongitude',
  'bottomRightLatitude',
  'bottomRightLongitude',
] as const satisfies (keyof MapBox)[]

/** All four corners among other fields: spread over an older box, a missing one clears it. */
export const pickCorners = (fields: Partial<MapBox> | undefined): Partial<MapBox> =>
  Object.fromEntries(boxCorners.map((corner) => [corner, fields?.[corner]]))

/** Only the corners that have a value, so that an empty one takes the place of none. */
export const getSetCorners = (fields: Maybe<Loose<MapBox>>): Partial<MapBox> =>
  Object.fromEntries(
    boxCorners.flatMap((corner) => (fields?.[corner] ? [[corner, fields[corner]]] : [])),
  )

/** Whether the fields name a whole map area. */
export const isBBoxExist = (fields: Loose<MapBox>): fields is MapBox =>
  boxCorners.every((corner) => fields[corner])

/** The corners among other fields, when all four are there. */
export function getBox(fields: Partial<MapBox> | undefined): MapBox | undefined {
  const corners = pickCorners(fields)
  return isBBoxExist(corners) ? corners : undefined
}
