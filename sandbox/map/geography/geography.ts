import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { PbfReader } from 'pbf'
import { once } from '../once'
import { type Area, DEGREE_STEPS, type Line, Shape } from './shape'

export type Feature = { shape: Shape; metresWide: number; line: Line }
export type AreaShape = Area & { rings: Line[] }

function readLine(reader: PbfReader): Line {
  const moves = reader.readPackedSVarint()
  const line: Line = []
  let lon = 0
  let lat = 0
  for (let index = 0; index < moves.length; index += 2) {
    lon += moves[index] as number
    lat += moves[index + 1] as number
    line.push([lon / DEGREE_STEPS, lat / DEGREE_STEPS])
  }
  return line
}

/** The coasts, lakes, rivers and borders of Australia, the shores around it, and its regions. */
export const geography = once(() => {
  const features: Feature[] = []
  const areas: AreaShape[] = []
  const reader = new PbfReader(readFileSync(join(__dirname, 'australia.pbf')))
  let metresWide = 0
  reader.readFields((field) => {
    if (field === Shape.metresWide) metresWide = reader.readVarint()
    else if (field === Shape.area) areas.push({ ...JSON.parse(reader.readString()), rings: [] })
    else if (field === Shape.areaRing) areas.at(-1)?.rings.push(readLine(reader))
    else features.push({ shape: field as Shape, metresWide, line: readLine(reader) })
  }, undefined)
  return { features, areas }
})
