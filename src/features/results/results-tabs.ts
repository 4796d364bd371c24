import { EListingSrTabs } from '#/ui/search/search-navigation'
import { ESaleMethod } from '#/urls'

const { listTab, inspectionTab, auctionTab } = EListingSrTabs

/** Only homes that are still to be had can be inspected, and only those for sale go to auction. */
export function getTabs(saleMethods: readonly string[]): EListingSrTabs[] {
  const [method, ...others] = saleMethods
  if (others.length) return [listTab]
  if (method === ESaleMethod.sale) return [listTab, inspectionTab, auctionTab]
  return method === ESaleMethod.lease ? [listTab, inspectionTab] : [listTab]
}

const positions: Record<string, number | undefined> = {
  [listTab]: 0,
  [inspectionTab]: 1,
  [auctionTab]: 2,
}

export const getStartPosition = (route: EListingSrTabs, selectedTab?: string): number =>
  route === listTab ? 0 : (positions[selectedTab ?? route] ?? 0)
