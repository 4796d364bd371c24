import { NavigationRouteContext } from '@react-navigation/native'
import { useContext, useRef, useState } from 'react'
import {
  EAnalyticsEventAction,
  EAnalyticsEventCategory,
  type EventDimensions,
} from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import {
  type NewDevParentDetailAnalyticsService,
  useSharedService,
  useShortlistApiRequest,
} from '#/core'
import { describeListing } from '#/core/analytics/listing-strategy'
import type { Loose, Maybe } from '#/core/records/api-record'
import { logError } from '#/shell/error-log'
import { reloadSavedProperties } from '#/shell/notes'
import { isRefusal, refusalText } from '#/shell/refusal'
import { type RootState, useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { EListingEntityType } from '#/urls'

type Id = number | string

/** A listing, a new development, or one home in it, which carries the id of its project. */
export type ShortlistedProperty = Loose<{
  id: Id
  projectId: Id
  status: string
  saleMethod: string
  rank: string
  agencyId: number
  agentId: readonly number[]
  state: string
  city: string
  lgaName: string
  suburbName: string
  postcode: string
  streetAddress: string
  bedrooms: number
  bathrooms: number
  carparks: number
  primaryPropertyType: string
  listingSource: string
  agency: Loose<{ agencySource: string }>
}>

type Options = {
  /** Without it the heart is that of the listing which the screen shows. */
  id?: Maybe<Id>
  property?: Maybe<ShortlistedProperty>
  entityType?: Maybe<string>
  screenName?: string
  newDevDetailAnalyticsService?: Pick<
    NewDevParentDetailAnalyticsService,
    'trackCommonEventInteraction'
  >
  /** Says that the heart is in a full-screen modal, which would hide the toasts of the screen. */
  isParentModal?: boolean
}

/** Whether a home is on the shortlist, and what a press on its heart does. */
export function useShortlist({
  id,
  property,
  entityType,
  newDevDetailAnalyticsService,
  isParentModal = false,
}: Options) {
  const { toasterService, listingService, listingAnalyticsService } = useSharedService()
  const { addShortlistProperty, removeShortlistProperty, loading, setLoading } =
    useShortlistApiRequest()
  const { listingId } = useRouteParams()
  const isPressed = useRef(false)

  const onMarketListings = useAppSelector((state) => savedProperties(state)?.onMarketListings)
  const soldListings = useAppSelector((state) => savedProperties(state)?.soldListings)
  const savedIds: Maybe<Id>[] = [onMarketListings, soldListings].flatMap((saved) =>
    idsOf(saved, entityType),
  )
  const isRouteMeant = !id || String(id) === String(listingId)
  const isSaved =
    (Boolean(id) && savedIds.includes(id)) || (isRouteMeant && savedIds.includes(listingId))

  // A press shows at once; whatever the saved lists say next counts again.
  const [isShortlisted, setIsShortlisted] = useState(isSaved)
  const source = [onMarketListings, soldListings, id, listingId]
  const [seenSource, setSeenSource] = useState(source)
  if (source.some((value, index) => value !== seenSource[index])) {
    setSeenSource(source)
    setIsShortlisted(isSaved)
  }

  const showSuccess = () => {
    const message = isShortlisted ? AppStrings.unFavouriteProperty : AppStrings.favouriteProperty
    if (isParentModal) handleToast(message, true, false, true)
    else toasterService.customToaster(message, 'success')
  }

  const track = () => {
    const action = isShortlisted
      ? EAnalyticsEventAction.UnshortlistProperty
      : EAnalyticsEventAction.ShortlistProperty
    if (isProject(entityType) && newDevDetailAnalyticsService) {
      newDevDetailAnalyticsService.trackCommonEventInteraction(action)
      return
    }
    const { status, saleMethod } = property ?? {}
    listingAnalyticsService.shortListOrUnShortListTrackEvent(
      EAnalyticsEventCategory.Listings,
      action,
      {
        ...(id && property && listingDimensions(property)),
        ...(id &&
          status &&
          saleMethod && { listingType: listingService.getListingTypeByStatus(status, saleMethod) }),
      },
      undefined,
      customUrl.listings,
    )
  }

  const toggle = async () => {
    const change = id
      ? changeOf(id, entityType, property)
      : { shortlistProperty: String(listingId) }
    setIsShortlisted(!isShortlisted)
    const answer = await (isShortlisted
      ? removeShortlistProperty(change)
      : addShortlistProperty(change))
    if (answer !== undefined && !isRefusal(answer)) {
      showSuccess()
    } else {
      handleToast(refusalText(answer, AppStrings.somethingWrong), false, false, isParentModal)
      setIsShortlisted(isShortlisted)
    }
    await reloadSavedProperties()
    if (id) track()
  }

  const onPressHeartIcon = async () => {
    if (isPressed.current || !(id || listingId)) return
    isPressed.current = true
    await toggle().catch((error) => {
      const place = id ? '' : '/routeParams'
      logError({ error, eventName: `/useShortlist/handleToggleShortlist${place}` })
      setIsShortlisted(isShortlisted)
    })
    isPressed.current = false
    setLoading(false)
  }

  return { isShortlisted, loading, onPressHeartIcon }
}

/** Hearts are drawn outside of screens too, in sheets above them. */
function useRouteParams(): { listingId?: Id } {
  return useContext(NavigationRouteContext)?.params ?? {}
}

type Saved = Maybe<readonly Loose<{ id: Id; entityType: string }>[]>

/** What is read here of the saved homes, which belong to a higher layer. */
type SavedState = {
  Home?: { SavedProperties?: { onMarketListings?: Saved; soldListings?: Saved } }
}

const savedProperties = (state: RootState & SavedState) => state.Home?.SavedProperties

const isProject = (entityType: Maybe<string>) => entityType === EListingEntityType.project

/** Listings and developments count their ids apart, so the same id may stand for either. */
const idsOf = (saved: Saved, entityType: Maybe<string>) =>
  (saved ?? []).flatMap((entry) =>
    !entry.entityType || isProject(entry.entityType) === isProject(entityType)
      ? (entry.id ?? [])
      : [],
  )

function changeOf(id: Id, entityType: Options['entityType'], property: Options['property']) {
  if (!isProject(entityType)) return { shortlistProperty: String(id) }
  return property?.projectId
    ? { projectId: property.projectId, projectPropertiesId: String(id) }
    : { projectId: String(id) }
}

const listingDimensions = (listing: ShortlistedProperty): EventDimensions => ({
  ...describeListing(listing),
  agencySource: listing.agency?.agencySource,
})
