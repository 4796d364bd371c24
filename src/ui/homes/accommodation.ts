import type { Loose, Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'
import { renderLandSizeSystem } from '../display/formats'

/** What a card tells of a home's size. A count may be a text, such as a range. */
export type AccommodationData = Loose<{
  bedCount: number | string
  bathCount: number | string
  carCount: number | string
  studyrooms: number | string
  landSize: number | string
  /** Missing it is square metres; empty or null shows no unit. */
  landSizeSystem: string
  propertyType: string
}>

export type AccommodationItem = {
  kind: 'bed' | 'bath' | 'car' | 'study' | 'land' | 'type'
  text: string
}

/** What there is to tell, in the order of the row. */
export function accommodationItems(data: Maybe<AccommodationData>): AccommodationItem[] {
  const { bedCount, bathCount, carCount, studyrooms, propertyType } = data ?? {}
  const items = [
    { kind: 'bed', count: bedCount },
    { kind: 'bath', count: bathCount },
    { kind: 'car', count: carCount },
    { kind: 'study', count: studyrooms },
    { kind: 'land', count: landText(data ?? {}) },
    { kind: 'type', count: propertyType },
  ] as const
  return items.flatMap(({ kind, count }) => (hasCount(count) ? { kind, text: String(count) } : []))
}

const hasCount = (count: Maybe<number | string>) => Boolean(count) && count !== '0'

function landText({
  landSize,
  landSizeSystem = AppStrings.squareMeter,
}: AccommodationData): string {
  if (!hasCount(landSize)) return ''
  const size = Number(landSize)
  const text = Number.isNaN(size) || Number.isInteger(size) ? landSize : size.toFixed(2)
  return `${text} ${renderLandSizeSystem(landSizeSystem)}`
}
