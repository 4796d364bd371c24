import { Keyboard, StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { useNote, useSharedService } from '#/core'
import type { ProjectDetailRecord } from '#/core/records'
import { FORM_NAMES } from '#/features/forms/form-names'
import { AsyncfetchSavedProperties } from '#/features/home/home-slice'
import { useShortlist } from '#/features/search/use-shortlist'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { deleteNote } from '#/shell/notes'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { AppStrings } from '#/theme/strings'
import { getProjectAddress } from '#/ui/display/address-display'
import { AddNoteButton } from '#/ui/homes/AddNoteButton'
import { ShareOption } from '#/ui/homes/ShareOption'
import { Shortlist } from '#/ui/homes/Shortlist'
import { shareHome } from '#/ui/homes/sharing'
import { getShareAddressURL } from '#/ui/search/search-navigation'
import { Label } from '#/ui/text/Label'
import { EListingEntityType } from '#/urls'
import { findSavedProperty } from '../page/saved-property'
import type { ProjectAnalytics } from './project-analytics'

type Props = {
  projectDetail: ProjectDetailRecord
  isChild: boolean
  /** Of the web page that stands for this one. */
  pageUrl: string
  newDevDetailAnalyticsService: ProjectAnalytics
}

const category = AppStrings.trackKeyNewDevelopments

/** What the user can do with a development: write a note on it, share it and keep it. */
export function ProjectActions({
  projectDetail: project,
  isChild,
  pageUrl,
  newDevDetailAnalyticsService,
}: Props) {
  const dispatch = useAppDispatch()
  const { listingAnalyticsService } = useSharedService()
  const { executeSaveNote } = useNote()
  const saved = useAppSelector(({ Home }) =>
    findSavedProperty(Home.SavedProperties, project.id, EListingEntityType.project),
  )
  const { isShortlisted, onPressHeartIcon } = useShortlist({
    id: project.id,
    property: project,
    entityType: EListingEntityType.project,
    newDevDetailAnalyticsService,
  })

  const onPressSave = (note: string) =>
    guard('onPressSave', async () => {
      const result = await executeSaveNote({
        note,
        entityType: EListingEntityType.project,
        childId: isChild ? project.id : undefined,
        propertyId: project.projectId || project.id,
        eventCategory: category,
        url: pageUrl,
      })
      if (result) dispatch(AsyncfetchSavedProperties())
      return Boolean(result)
    })

  const onPressDelete = () =>
    guard('onPressDelete', async () => {
      const noteId = saved?.subscriberShortlistListingId
      if (!noteId) return
      const isDeleted = await dispatch(deleteNote({ noteId })).unwrap()
      if (isDeleted && saved.note) {
        listingAnalyticsService.saveOrDeleteNoteTrackEvent(
          category,
          AppStrings.deleteNoteEventAction,
          saved.note,
          undefined,
          pageUrl,
        )
      }
      Keyboard.dismiss()
    })

  const onPressAddNote = () =>
    guard('onPressAddNote', () => {
      listingAnalyticsService.addNoteTrackEvent(category, pageUrl)
      NavigationService.navigate(RouteNames.formRenderer, {
        formId: FORM_NAMES.NOTE_MODAL,
        formProps: { note: saved?.note, onPressSave, onPressDelete },
      })
    })

  const onPressShare = () =>
    guard('shareOptions', async () => {
      const sharing = shareHome(getProjectAddress(project), getShareAddressURL(project))
      newDevDetailAnalyticsService.trackShareInteraction(
        AppStrings.shareEventAction,
        customUrl.projectProfileParent,
      )
      await sharing
    })

  return (
    <View style={styles.row}>
      <Label text={project.primaryPropertyType} />
      <View style={styles.buttons}>
        <AddNoteButton savedNote={saved?.note} onHandleNote={onPressAddNote} />
        <ShareOption onPressShare={onPressShare} />
        <Shortlist isShortlisted={isShortlisted} onPress={onPressHeartIcon} iconSize={32} />
      </View>
    </View>
  )
}

const guard = <Result,>(name: string, handler: () => Result) =>
  guarded(`/ProjectProfileComponents/${name}`, handler)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    padding: 16,
    backgroundColor: AppColors.white,
  },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 16 },
})
