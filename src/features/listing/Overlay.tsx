/*
 * Draws a row with a note button and a share option for one listing and handles their presses. The
 * note press opens the form route and hands it the saved note with two callbacks, so saving and
 * deleting run from that form and not from this row. Sharing turns the address record into a
 * message and a link. Each handler runs inside guarded under its own path label.
 */
import { StyleSheet, View } from 'react-native'
import { EToastMsg } from '#/core'
import { FORM_NAMES } from '#/features/forms/form-names'
import { guarded } from '#/features/search/guarded'
import { share } from '#/platform/share'
import { apiConstants } from '#/shell/configuration'
import { NavigationService } from '#/shell/navigation'
import { addNote, deleteNote } from '#/shell/notes'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { showListingCarousel } from '#/shell/store/global-slice'
import { handleToast } from '#/shell/toasts'
import { AddNoteButton } from '#/ui/AddNoteButton'
import type { Loose, Maybe } from '#/ui/api-record'
import { ShareOption } from '#/ui/ShareOption'
import { UrlService } from '#/urls'
import { addNoteClickTrackEvent, noteTrackEvent } from './listing-analytics'

export type ShareAddressRecord = Loose<{
  StreetAddress: string
  Suburb: string
  State: string
  Postcode: string
  FullAddress: string
  isStreetHidden: boolean
}>

type Props = {
  addressData: ShareAddressRecord
  listingId: number
  savedNote?: Maybe<string>
  /** The id of the shortlist entry that carries the note. */
  savedNoteId?: Maybe<number>
  handleShareMatomoEvent?: () => void
}

/** What the user can do with a listing: write a note on it and share it. */
export function Overlay({
  addressData,
  listingId,
  savedNote,
  savedNoteId,
  handleShareMatomoEvent,
}: Props) {
  const dispatch = useAppDispatch()

  const onPressSave = (note: string) =>
    guarded('/Overlay/onPressSave', () => {
      // Goes out before the request, so the event counts the attempt to save and not its success.
      noteTrackEvent({ eventAction: 'SaveNote', message: note, id: listingId })
      // Returns the unwrapped promise to the form: a failed addNote then rejects, where the bare
      // dispatch would resolve with a rejected action.
      return dispatch(addNote({ listingId, note })).unwrap()
    })

  const onPressDelete = () =>
    guarded('/Overlay/onPressDelete', () => {
      // Without an id, neither the request nor the event goes out.
      if (!savedNoteId) return
      dispatch(deleteNote({ noteId: savedNoteId }))
      noteTrackEvent({ eventAction: 'DeleteNote', message: savedNote ?? '', id: listingId })
    })

  const onHandleNote = () =>
    guarded('/Overlay/onHandleNote', () => {
      // The callbacks close over the render in which the button was pressed, so onPressDelete uses
      // the savedNoteId of that moment.
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.NOTE_MODAL,
        formProps: { note: savedNote, onPressSave, onPressDelete },
      })
      addNoteClickTrackEvent(listingId)
      dispatch(showListingCarousel(false))
    })

  const onPressShare = () =>
    guarded('/Overlay/shareOptions', async () => {
      const address = addressData.FullAddress ?? ''
      // Sharing starts here but is awaited only below, so the caller's report does not wait for
      // the user to finish with it.
      const sharing = share({
        title: apiConstants.domainText,
        subject: `Check out ${address}`,
        message: address,
        url: getAddressURL(addressData, listingId),
      })
      handleShareMatomoEvent?.()
      // Only the 'copied' result brings a toast; other results end silently.
      if ((await sharing) === 'copied') handleToast(EToastMsg.successfullyCopiesLink)
    })

  return (
    <View style={styles.row}>
      <AddNoteButton savedNote={savedNote} onHandleNote={onHandleNote} />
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
  // Joined without a separator, so the slash between base and path must come from one of the two.
  return `${apiConstants.brixApiUrl}${path}`
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
})
