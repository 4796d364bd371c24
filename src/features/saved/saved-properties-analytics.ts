import { type EventDimensions, mapEventDimensions } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { getListingSrPageType, getListingTierType } from '#/core/analytics/listing-words'
import type { SavedPropertyRecord } from '#/core/records'
import { capitalizeEachWord } from '#/shell/text-case'
import { AppStrings } from '#/theme/strings'
import { isProject } from '#/ui/display/listing-kinds'

const { myAccountUser: user, trackKeyNewDevelopments: newDevelopments } = AppStrings

export const savedPropertiesPageView = () =>
  trackMatomoPageView({
    customTitle: AppStrings.myproptoggle,
    customUrl: customUrl.myProperties,
  })

export const trackMyFriendsPropertiesPageView = () =>
  trackMatomoPageView({
    customTitle: AppStrings.friendsPopToggle,
    customUrl: customUrl.userShortlistedProperties,
  })

export const enquiriesAndOffersPageView = (dimensions: EventDimensions) =>
  trackMatomoPageView({
    customTitle: AppStrings.enuiriesOffers,
    customUrl: customUrl.userEnquiries,
    customInformation: mapEventDimensions(dimensions),
  })

export const purchasingPowerCalculatorMatomo = () =>
  trackMatomoEvent({
    customEventCategory: user,
    customEventAction: AppStrings.ClickPurchasePowerCalculatorBanner,
    customUrl: customUrl.myProperties,
  })

const send = (category: string, action: string, dimensions: EventDimensions) =>
  trackMatomoEvent({
    customEventCategory: category,
    customEventAction: action,
    customInformation: mapEventDimensions(dimensions),
  })

const sourceOf = ({ listingSource, agency }: SavedPropertyRecord): EventDimensions => ({
  listingSource,
  agencySource: agency?.agencySource,
})

/** A new development goes by its slug, one home of it and a listing by their ids. */
const idOf = (home: SavedPropertyRecord) =>
  isProject(home) ? home.childId || home.projectSlug : home.id

/** The user opens the editor of a note. */
export const addNoteMatomo = (home: SavedPropertyRecord) =>
  send(isProject(home) ? newDevelopments : user, AppStrings.tractEventAddNote, {
    ...sourceOf(home),
    listingId_GnafId: String(idOf(home) ?? ''),
  })

export const addNoteMessageMatomo = (home: SavedPropertyRecord, note: string) =>
  send(user, AppStrings.saveNoteEventAction, {
    ...sourceOf(home),
    listingId_GnafId: String(home.id),
    message: note,
  })

export const deleteNoteMessageMatomo = (home: SavedPropertyRecord, note: string) =>
  send(isProject(home) ? newDevelopments : user, AppStrings.deleteNote, {
    ...sourceOf(home),
    listingId_GnafId: String(idOf(home) ?? ''),
    message: note,
  })

/** A home was taken off the shortlist. */
export const deletedProperty = (home: SavedPropertyRecord) =>
  send(
    isProject(home) ? newDevelopments : user,
    AppStrings.UnshortListPropertyEventAction,
    getRemovalDimensions(home),
  )

function getRemovalDimensions(home: SavedPropertyRecord): EventDimensions {
  const { saleMethod, rank } = home
  const own: EventDimensions =
    isProject(home) && !home.childId
      ? {
          listingId_GnafId: home.projectSlug,
          bedroomRange: home.bedroomText,
          bathroomRange: home.bathroomText,
          carparkRange: home.carparkText,
        }
      : {
          listingId_GnafId: home.id,
          listingType: saleMethod && getListingSrPageType([saleMethod]),
          tierType: rank && getListingTierType(rank),
          bedroom: home.bedrooms,
          bathroom: home.bathrooms,
          carpark: home.carparks,
        }
  return {
    ...own,
    ...sourceOf(home),
    agencyId: home.agencyId,
    agentId: home.agentId,
    state: home.state,
    city: capitalizeEachWord(home.city),
    lgaName: capitalizeEachWord(home.lgaName),
    suburb: capitalizeEachWord(home.suburbName),
    propertyType: capitalizeEachWord(home.propertyType ?? home.primaryPropertyType),
    postCode: home.postcode,
    street: capitalizeEachWord(home.streetName),
  }
}
