import { StyleSheet, View } from 'react-native'
import type { Loose, Maybe } from '#/core/records/api-record'
import { FORM_NAMES } from '#/features/forms/form-names'
import { apiConstants } from '#/shell/configuration'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { addNote, deleteNote } from '#/shell/notes'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { showListingCarousel } from '#/shell/store/global-slice'
import { AppStrings } from '#/theme/strings'
import { type EstimateRecord, getUrl } from '#/ui/display/estimate-display'
import { AddNoteButton } from '#/ui/homes/AddNoteButton'
import { ShareOption } from '#/ui/homes/ShareOption'
import { shareHome } from '#/ui/homes/sharing'
import { UrlService } from '#/urls'
import { addNoteClickTrackEvent, noteTrackEvent } from '../listing-analytics'

export type ShareAddressRecord = Loose<{
  StreetAddress: string
  Suburb: string
  State: string
  Postcode: string
  FullAddress: string
  isStreetHidden: boolean
}>

type Props = {
  addressData: ShareAddressRecord & EstimateRecord & Loose<{ fullAddress: string }>
  /** Without it the home is shared as the page of its estimate. */
  listingId?: number
  showNote?: boolean
  savedNote?: Maybe<string>
  /** The id of the shortlist entry that carries the note. */
  savedNoteId?: Maybe<number>
  handleShareMatomoEvent?: () => void
}

/** What the user can do with a home: write a note on it and share it. */
export function Overlay({
  addressData,
  listingId,
  showNote = true,
  savedNote,
  savedNoteId,
  handleShareMatomoEvent,
}: Props) {
  const dispatch = useAppDispatch()

  const onPressSave = (note: string) =>
    guarded('/Overlay/onPressSave', () => {
      if (!listingId) return
      noteTrackEvent({ eventAction: AppStrings.saveNoteEventAction, message: note, id: listingId })
      return dispatch(addNote({ listingId, note })).unwrap()
    })

  const onPressDelete = () =>
    guarded('/Overlay/onPressDelete', async () => {
      if (!savedNoteId || !listingId) return
      if (!(await dispatch(deleteNote({ noteId: savedNoteId })).unwrap())) return
      noteTrackEvent({
        eventAction: AppStrings.deleteNoteEventAction,
        message: savedNote ?? '',
        id: listingId,
      })
    })

  const onHandleNote = () =>
    guarded('/Overlay/onHandleNote', () => {
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.NOTE_MODAL,
        formProps: { note: savedNote, onPressSave, onPressDelete },
      })
      if (listingId) addNoteClickTrackEvent(listingId)
      dispatch(showListingCarousel(false))
    })

  const onPressShare = () =>
    guarded('/Overlay/shareOptions', async () => {
      const address = addressData.FullAddress ?? addressData.fullAddress ?? ''
      const url = listingId ? getAddressURL(addressData, listingId) : (getUrl(addressData) ?? '')
      const sharing = shareHome(address, url)
      handleShareMatomoEvent?.()
      await sharing
    })

  return (
    <View style={styles.row}>
      {showNote && <AddNoteButton savedNote={savedNote} onHandleNote={onHandleNote} />}
      <ShareOption onPressShare={onPressShare} />
    </View>
  )
}

function getAddressURL(address: ShareAddressRecord, listingId: number): string {
  const path = UrlService.ListingDetail.getUrlFromListingDetailData({
    streetAddress: address.StreetAddress,
    suburbName: address.Suburb ?? '',
    state: address.State ?? '',
    postcode: address.Postcode ?? '',
    listingId,
    isStreetHidden: address.isStreetHidden,
  })
  return `${apiConstants.brixApiUrl}${path}`
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
})
