import type { Loose } from '#/core/records/api-record'
import { numberWithCommas } from '#/ui/display/formats'

export type RelevantDataPoint = { label: string; onClick?: () => void }

type Figures = Loose<{
  propertyType: string
  landPricePerSqm: number
  /** Of the suburb's prices, in percent. */
  growth: number | string
  /** Of the suburb, in percent. */
  rentalYield: number
}>

/** The figures that are known, in short. The growth leads to the trends of the suburb. */
export const getRelevantDataPoints = (
  { propertyType, landPricePerSqm, growth, rentalYield }: Figures,
  onPressGrowth?: () => void,
): RelevantDataPoint[] => [
  ...(propertyType ? [{ label: propertyType }] : []),
  ...(landPricePerSqm ? [{ label: `$${numberWithCommas(Math.round(landPricePerSqm))} /㎡` }] : []),
  ...(Number(growth) ? [{ label: `Suburb growth ${growth}%`, onClick: onPressGrowth }] : []),
  ...(rentalYield ? [{ label: `Suburb rental yield ${rentalYield}%` }] : []),
]
