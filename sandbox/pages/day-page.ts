import { EListModeForListingSr, UrlService } from '#/urls'
import { type Day, dateText, SATURDAY, today, wallClock, weekdayOf } from '../country/calendar'
import { auctionOf, inspectionsOf, type Visit, visitsOfProject } from '../country/visits'
import type { Budget } from '../search/affordability'
import { describeScope, itemRecord } from '../search/answer'
import { find } from '../search/find'
import { type Item, isProject } from '../search/item'
import type { Search } from '../search/request'
import { scopeOf } from '../search/scope'
import { auctionCalendarPath, calendarPath } from './calendar-files'

/** What people go to: homes that are open, or auctions. */
export type DayKind = 'inspections' | 'auctions'

const auctionVisit = (item: Item): Visit[] => {
  const auction = isProject(item) ? undefined : auctionOf(item)
  return auction ? [{ day: auction.day, from: auction.at, to: auction.at }] : []
}

const visitsOf = (item: Item, kind: DayKind): Visit[] => {
  if (kind === 'auctions') return auctionVisit(item)
  return isProject(item) ? visitsOfProject(item) : inspectionsOf(item)
}

const dayKey = ({ day }: Visit) => dateText(day)

/** The way to the results of a day on the web. */
function dayLink(kind: DayKind, search: Search, day: string) {
  const isAuction = kind === 'auctions'
  const corners = search.box && {
    topLeftLatitude: search.box.north,
    topLeftLongitude: search.box.west,
    bottomRightLatitude: search.box.south,
    bottomRightLongitude: search.box.east,
  }
  const url = UrlService.ListingSr.getUrlFromAnyListingSrData({
    ...corners,
    listMode: isAuction ? EListModeForListingSr.auction : EListModeForListingSr.inspection,
    saleMethod: [search.markets[0] === 'lease' ? 'Lease' : 'Sale'],
    locations: search.locations.map((location) => ({ ...location })),
    ...(isAuction ? { auctionDate: day } : { inspectionDate: day }),
  })
  return url ?? ''
}

const weekendFrom = (now: Day) => {
  const saturday = now + ((SATURDAY - weekdayOf(now) + 7) % 7)
  return [saturday, weekdayOf(now) === 0 ? now : saturday + 1]
}

/** How much there is on each of the coming days. The weekend is offered even when it is quiet. */
function countDays(kind: DayKind, search: Search, scope: ReturnType<typeof scopeOf>) {
  const everyDay = { ...search, inspectionDay: '', auctionDay: '', includeSurrounding: false }
  const { items, total } = find(everyDay, scope)
  const counts = new Map<string, number>()
  for (const item of items) {
    // A home that opens twice on a day is one home in the day's results.
    for (const day of new Set(visitsOf(item, kind).map(dayKey))) {
      counts.set(day, (counts.get(day) ?? 0) + 1)
    }
  }
  if (!counts.size) return []
  for (const day of weekendFrom(today()).map(dateText)) counts.set(day, counts.get(day) ?? 0)
  const share = total / items.length
  return [...counts]
    .sort(([a], [b]) => (a < b ? -1 : 1))
    .map(([day, count]) => ({ day, count: Math.round(count * share) }))
}

function dayRecord(item: Item, kind: DayKind, chosen: string, budget?: Budget) {
  const visit = visitsOf(item, kind).find((other) => dayKey(other) === chosen)
  const record = itemRecord(item, budget)
  if (!visit) return record
  if (kind === 'auctions') {
    const { day, from: at } = visit
    return { ...record, addToCalendarFileUrl: auctionCalendarPath(item.id, { day, at }) }
  }
  const occasion = isProject(item) ? 'opening' : 'inspection'
  return {
    ...record,
    inspectionStart: wallClock(visit.day, visit.from),
    inspectionEnd: wallClock(visit.day, visit.to),
    appointmentOnly: false,
    addToCalendarFileUrl: calendarPath(occasion, item.id, visit),
  }
}

export function answerDay(kind: DayKind, asked: Search, budget?: Budget) {
  const [saturday = today()] = weekendFrom(today())
  const chosen = asked.inspectionDay || asked.auctionDay || dateText(saturday)
  const isAuction = kind === 'auctions'
  const search = {
    ...asked,
    inspectionDay: isAuction ? '' : chosen,
    auctionDay: isAuction ? chosen : '',
  }
  const scope = scopeOf(search)
  const found = find(search, scope)
  const startOf = (item: Item) =>
    visitsOf(item, kind).find((visit) => dayKey(visit) === chosen)?.from ?? 0
  const ownCount = found.firstAround < 0 ? found.items.length : found.firstAround
  const byTime = (items: Item[]) => [...items].sort((a, b) => startOf(a) - startOf(b))
  const items = [...byTime(found.items.slice(0, ownCount)), ...byTime(found.items.slice(ownCount))]

  const first = (search.page - 1) * search.size
  const startsAround = found.firstAround - first
  const isAroundOnPage = found.firstAround >= first && startsAround < search.size
  const days = countDays(kind, search, scope).map(({ day, count }) => {
    const date = isAuction ? `${day}T00:00:00.000Z` : `${day} 00:00:00`
    const link = dayLink(kind, search, day)
    return isAuction
      ? { date, auctions: count, auctionSrPageLink: link }
      : { date, inspections: count, inspectionSrPageLink: link }
  })
  return {
    auctionResult: '',
    ...describeScope(scope, found),
    listings: {
      total: found.total,
      data: items
        .slice(first, first + search.size)
        .map((item) => dayRecord(item, kind, chosen, budget)),
    },
    ...(isAuction ? { auctionsByDate: days } : { inspectionsByDate: days }),
    surroundingLocListingStartIndex: isAroundOnPage ? startsAround : -1,
  }
}
