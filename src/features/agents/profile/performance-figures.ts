import type { RentPerformanceRecord, SalesPerformanceRecord } from '#/core/agents/records'
import { AppStrings } from '#/theme/strings'

/** What was sold and leased of one type of home in the last 12 months. */
export type PerformanceFigures = {
  propertiesSold: number
  medianSalePrice: number
  medianDaysAdvertised: number
  totalSalesValue: number
  propertiesLeased: number
}

export type SalesData = {
  all: PerformanceFigures
  houses: PerformanceFigures
  apartmentsAndUnits: PerformanceFigures
}

type Stats = {
  salesPerformanceStats?: SalesPerformanceRecord
  rentPerformanceStats?: RentPerformanceRecord
}

/** The figures of a profile; those that it lacks are 0. */
export function getSalesData({ salesPerformanceStats, rentPerformanceStats }: Stats): SalesData {
  const figuresOf = (type: keyof SalesPerformanceRecord): PerformanceFigures => {
    const sales = salesPerformanceStats?.[type]
    return {
      propertiesSold: sales?.numberOfSoldProperties || 0,
      medianSalePrice: sales?.medianSalePrice || 0,
      medianDaysAdvertised: sales?.medianDaysOnMarket || 0,
      totalSalesValue: sales?.totalSalesValue || 0,
      propertiesLeased: rentPerformanceStats?.[type]?.numberOfLeasedProperties || 0,
    }
  }
  return {
    all: figuresOf('all'),
    houses: figuresOf('house'),
    apartmentsAndUnits: figuresOf('apartmentAndUnit'),
  }
}

const dollars = new Intl.NumberFormat('en-AU', { maximumFractionDigits: 0 })

export const formatPrice = (amount: number): string => `$${dollars.format(amount)}`

/** One sentence on what an agent or an agency has done. */
export function getActivityText(name: string, sold: number, leased: number): string {
  const deeds = [
    ...(sold > 0 ? [`sold ${sold} properties`] : []),
    ...(leased > 0 ? [`leased ${leased} properties`] : []),
  ]
  if (!deeds.length) return AppStrings.numberOfSoldListingsEmptyMessage
  return `In the last 12 months, ${name} has ${deeds.join(' and ')} on ${AppStrings.tarnwick}.`
}
