/*
 * Holds the listings of one agent or agency profile and loads them again as the visitor filters,
 * expands or collapses. Filter changes and toggles go through one loader, which asks either for a
 * short first page or for the next long one and takes only the answer to the latest request. The
 * list on show is kept in one state value with its page and the filter it was loaded for, so that
 * a failed load can set the controls back to match it. An effect reports the listings to the
 * analytics whenever the list is replaced.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import type { EventDimensions } from '#/analytics/events'
import { EListingStatus, ESaleMethod } from '#/urls'
import { useSharedService } from '../contexts'
import { EListingPageType } from '../enums'
import { withoutRepeats } from '../records'
import {
  FindAgentAnalyticsService,
  FindAgentPageViewAnalyticsService,
} from './find-agent-analytics'
import type { ProfileListingRecord, ProfileListingsPage, ProfileListingsRequest } from './records'

export type ListingsSaleMethod = ProfileListingsRequest['saleMethod']
export type ListingsPropertyType = 'all' | NonNullable<ProfileListingsRequest['propertyType']>

type Filter = {
  saleMethod: ListingsSaleMethod
  /** "Any", or "1" to "5". */
  bedrooms: string
  propertyType: ListingsPropertyType
}

type Load = { execute(request: ProfileListingsRequest): Promise<ProfileListingsPage> }

type Options = {
  owner: { agentId: number | string } | { agencyId: number | string }
  /** Those that came with the profile. */
  listings: ProfileListingsPage | undefined
  initialSaleMethod: ListingsSaleMethod
  initialPropertyType?: ListingsPropertyType
  firstPage: Load
  furtherPages: Load
  /** Tell whose listings they are. */
  dimensions: EventDimensions
  /** The page that events belong to. */
  url: string
}

const idOf = ({ id }: ProfileListingRecord) => id

/**
 * The short list and the long pages are sized apart, so page 1 of ten starts again at the top and
 * covers the few that were shown before it.
 */
const FEW = 3
const PAGE = 10

/** The listings of a profile: a few at first, then page by page, narrowed as the user likes. */
export function useProfileListings({
  owner,
  listings: initialListings,
  initialSaleMethod,
  initialPropertyType = 'all',
  firstPage,
  furtherPages,
  dimensions,
  url,
}: Options) {
  const { analyticsService } = useSharedService()
  const [filter, setFilter] = useState<Filter>({
    saleMethod: initialSaleMethod,
    bedrooms: 'Any',
    propertyType: initialPropertyType,
  })
  // Page 0 stands for the short list, so the first expansion asks for page 1. Only the first
  // render's values count here; a later change of the initial listings or filter doesn't reset the
  // list.
  const [shown, setShown] = useState({
    listings: withoutRepeats(initialListings?.data ?? [], idOf).slice(0, FEW),
    page: 0,
    hasMore: (initialListings?.total ?? 0) > FEW,
    filter,
  })
  const [isExpanded, setIsExpanded] = useState(false)
  const [isLoading, setIsLoading] = useState(false)
  // A ref, since calls begun in older renders must see the newest number as well.
  const latestLoad = useRef(0)
  const { listings, hasMore } = shown

  const load = async (wanted: Filter, isMore: boolean) => {
    latestLoad.current += 1
    const turn = latestLoad.current
    setIsLoading(true)
    const page = isMore ? shown.page + 1 : 1
    const answer = await (isMore ? furtherPages : firstPage)
      .execute({
        ...owner,
        saleMethod: wanted.saleMethod,
        ...(wanted.propertyType !== 'all' && { propertyType: wanted.propertyType }),
        ...(wanted.bedrooms !== 'Any' && { bedrooms: wanted.bedrooms }),
        page,
        size: isMore ? PAGE : FEW,
      })
      // The request itself has told the user.
      .catch(() => undefined)
    // An overtaken answer changes nothing, not even the loading flag, which the newer request will
    // turn off itself.
    if (turn !== latestLoad.current) return
    setIsLoading(false)
    if (answer) {
      const data = answer.data ?? []
      // Page 1 replaces what was shown and later pages are added to it, with repeated ids dropped.
      // With a total of 25, page 2 leaves more to load (25 > 20) and page 3 doesn't (25 > 30
      // fails); an empty page ends the list whatever the total says.
      setShown({
        listings: withoutRepeats(page === 1 ? data : [...listings, ...data], idOf),
        page: isMore ? page : 0,
        // The total also counts what never comes.
        hasMore: data.length > 0 && (answer.total ?? 0) > (isMore ? page * PAGE : FEW),
        filter: wanted,
      })
    } else {
      // What is on show stays, so its filter and the way back to a few stay with it.
      setFilter(shown.filter)
      // Three listings on show mean collapsed, ten mean expanded, whatever the visitor had just
      // asked for.
      setIsExpanded(listings.length > FEW)
    }
  }

  const change = (part: Partial<Filter>) => {
    // The merged filter is handed on directly, because the state set below can't be read before
    // the next render.
    const wanted = { ...filter, ...part }
    setFilter(wanted)
    setIsExpanded(false)
    load(wanted, false)
    return wanted
  }

  // Unlike a change of tab, these two filters are also reported. The event is sent without waiting
  // for the listings; "Any" bedrooms goes along as it is, while the property type "all" is left
  // out.
  const narrow = (part: Pick<Partial<Filter>, 'bedrooms' | 'propertyType'>) => {
    const { bedrooms, propertyType } = change(part)
    new FindAgentAnalyticsService(analyticsService).trackFilterProperties(
      {
        ...dimensions,
        bedroom: bedrooms,
        ...(propertyType !== 'all' && { propertyType }),
      },
      url,
    )
  }

  // An effect event reads the current dimensions and URL without making them a reason to report
  // again.
  const reportImpressions = useEffectEvent((seen: readonly ProfileListingRecord[]) => {
    const analytics = new FindAgentPageViewAnalyticsService(analyticsService)
    for (const listing of seen) {
      analytics.trackAgentAgencyPropertyListings(
        { ...describeListing(listing), ...dimensions },
        url,
      )
    }
  })
  useEffect(() => reportImpressions(listings), [listings])

  return {
    listings,
    listingActiveTab: filter.saleMethod,
    selectedBedrooms: filter.bedrooms,
    propertyTypeFilter: filter.propertyType,
    isExpanded,
    isLoading,
    hasMore,
    onTabChange: (saleMethod: ListingsSaleMethod) => {
      change({ saleMethod })
    },
    onBedroomChange: (bedrooms: string) => narrow({ bedrooms }),
    onPropertyTypeChange: (propertyType: ListingsPropertyType) => narrow({ propertyType }),
    // Passing true loads the next page, also when the list is expanded already; passing false asks
    // for the first few again.
    onExpandToggle: (isToExpand: boolean) => {
      setIsExpanded(isToExpand)
      load(filter, isToExpand)
    },
  }
}

export type ProfileListings = ReturnType<typeof useProfileListings>

/** A sold listing keeps the method that it was sold by. */
export function checkFindAgentListingSaleMethod(
  saleMethod: string | undefined,
  status: string | undefined,
): EListingPageType | undefined {
  // The status is checked before the method, so a sold auction counts as sold and not as buy.
  if (status === EListingStatus.sold) return EListingPageType.sold
  switch (saleMethod) {
    case ESaleMethod.sale:
    case ESaleMethod.auction:
      return EListingPageType.buy
    case ESaleMethod.lease:
      return EListingPageType.rent
    default:
      return undefined
  }
}

function describeListing(listing: ProfileListingRecord): EventDimensions {
  // An unknown method leaves the type undefined instead of a list that holds undefined.
  const listingType = checkFindAgentListingSaleMethod(listing.saleMethod, listing.status)
  return {
    listingId_GnafId: String(listing.id),
    tierType: listing.rank,
    listingType: listingType && [listingType],
    bedroom: listing.bedrooms,
    bathroom: listing.bathrooms,
    carpark: listing.carparks,
    propertyType: listing.primaryPropertyType,
    state: listing.state,
    city: listing.city,
    lgaName: listing.lgaName,
    suburb: listing.suburbName,
    postCode: listing.postcode,
    street: listing.streetName,
    listingSource: listing.listingSource,
  }
}
