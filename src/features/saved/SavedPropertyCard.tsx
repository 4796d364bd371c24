import { memo } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import {
  getListingFullAddress,
  NewDevParentDetailAnalyticsService,
  useNote,
  useSharedService,
} from '#/core'
import type { ProjectRecord, SavedPropertyRecord } from '#/core/records'
import { FORM_NAMES } from '#/features/forms/form-names'
import { AsyncfetchSavedProperties } from '#/features/home/home-slice'
import { useShortlist } from '#/features/search/use-shortlist'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { addNote, deleteNote } from '#/shell/notes'
import { RouteNames } from '#/shell/routes'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { CardLink } from '#/ui/controls/CardLink'
import { decodeHtmlEntities } from '#/ui/display/formats'
import { getBrandingImage } from '#/ui/display/listing-display'
import { isProject } from '#/ui/display/listing-kinds'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { AffordabilityTagLabel } from '#/ui/homes/AffordabilityTagLabel'
import { homeCardStyles } from '#/ui/homes/card-styles'
import { Shortlist } from '#/ui/homes/Shortlist'
import { describeSavers } from '#/ui/homes/saved-by'
import { shareHomeLink } from '#/ui/homes/sharing'
import { AgencyStrip } from '#/ui/pictures/AgencyStrip'
import { Icon } from '#/ui/pictures/Icon'
import { ImageView } from '#/ui/pictures/ImageView'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { EListingEntityType, EListingStatus } from '#/urls'
import {
  addNoteMatomo,
  addNoteMessageMatomo,
  deleteNoteMessageMatomo,
} from './saved-properties-analytics'
import { getPriceLine, getSavedPicture } from './saved-property-display'

type Props = {
  propertyDetail: SavedPropertyRecord
  onNavigate: (link?: string) => void
  /** Says who saved it; only its owner can write notes on it or take it off the list. */
  isFriendProperty?: boolean
}

/** A home on the shortlist of the user or of friends. */
export const SavedPropertyCard = memo(function SavedPropertyCard({
  propertyDetail: home,
  onNavigate,
  isFriendProperty = false,
}: Props) {
  const isParent = isProject(home) && !home.childId
  const address = getListingFullAddress(home)
  const priceLine = decodeHtmlEntities(getPriceLine(home))
  const open = () => onNavigate(home.listingDetailLink)

  return (
    // Screen readers could not reach the buttons inside one large button: the headline is theirs.
    <Pressable style={styles.card} onPress={open} accessible={false} tabIndex={-1}>
      <ImageView
        imageSource={{ uri: getSavedPicture(home) }}
        size="custom"
        style={homeCardStyles.picture}
      />
      <AgencyStrip
        logo={getBrandingImage(home.agency?.logoFileName)}
        color={home.agency?.brandColour}
        style={[homeCardStyles.agency, styles.agency]}
      />
      <View style={styles.content}>
        {isFriendProperty && <SavedBy friends={home.friendsInListing} />}
        <CardLink onPress={open} aria-label={decodeHtmlEntities(`${priceLine}, ${address}`)}>
          <Text numberOfLines={2} style={styles.price}>
            {priceLine}
          </Text>
        </CardLink>
        {!isProject(home) && home.affordabilityTag && (
          <AffordabilityTagLabel affordabilityTag={home.affordabilityTag} />
        )}
        <TextView title={address} style={homeCardStyles.address} numberOfLines={2} />
        {isParent && home.priceText && (
          <TextView title={home.priceText} style={styles.price} numberOfLines={2} />
        )}
        {!isParent && (
          <AccommodationCard
            data={{
              bedCount: home.bedrooms,
              bathCount: home.bathrooms,
              carCount: home.carparks,
              landSize: home.landSize,
              landSizeSystem: home.landSizeSystem,
            }}
          />
        )}
        <View style={styles.bottom}>
          <View style={styles.sold}>{home.status === EListingStatus.sold && <SoldMark />}</View>
          {!isFriendProperty && <NoteButton home={home} />}
          <Icon
            iconName={iconConstants.shareIconNew}
            size={24}
            hitSlop={iconSlop}
            isDisabled={false}
            onPress={() => share(home, address)}
          />
          {isFriendProperty ? (
            <Shortlist isShortlisted isDisabled iconSize={24} />
          ) : (
            <OwnHeart home={home} />
          )}
        </View>
      </View>
    </Pressable>
  )
})

function SavedBy({ friends = [] }: { friends?: SavedPropertyRecord['friendsInListing'] }) {
  const text = describeSavers(friends.flatMap(({ firstName }) => firstName ?? []))
  return text && <Label text={text} numberOfLines={1} containerStyle={styles.savedBy} />
}

const SoldMark = () => (
  <>
    <View style={styles.soldIcon}>
      <Icon iconName={iconConstants.soldAtIcon} size={16} color={AppColors.white} />
    </View>
    <TextView title={EListingStatus.sold} style={styles.soldText} />
  </>
)

function NoteButton({ home }: { home: SavedPropertyRecord }) {
  const dispatch = useAppDispatch()
  const { executeSaveNote } = useNote()
  const { id, childId, parentId, subscriberShortlistListingId: noteId } = home
  const hasNote = Boolean(noteId && home.note)

  const onPressSave = (note: string) =>
    guarded('/SavedNotes/onPressSave', async () => {
      if (!isProject(home)) {
        addNoteMessageMatomo(home, note)
        return dispatch(addNote({ listingId: id, note })).unwrap()
      }
      const saved = await executeSaveNote({
        note,
        entityType: EListingEntityType.project,
        eventCategory: AppStrings.trackKeyNewDevelopments,
        url: customUrl.projectProfileParent,
        // The note on one home of a project is kept with the project.
        ...(childId ? { propertyId: parentId ?? id, childId: id } : { propertyId: id }),
      })
      if (saved) dispatch(AsyncfetchSavedProperties())
      return Boolean(saved)
    })

  const onPressDelete = (note: string) =>
    guarded('/SavedNotes/onPressDelete', async () => {
      if (noteId && (await dispatch(deleteNote({ noteId })).unwrap())) {
        deleteNoteMessageMatomo(home, note)
      }
    })

  const openEditor = () => {
    addNoteMatomo(home)
    NavigationService.navigate(RouteNames.formRenderer, {
      formId: FORM_NAMES.NOTE_MODAL,
      formProps: { note: home.note ?? '', onPressSave, onPressDelete },
    })
  }

  return (
    <Icon
      iconName={hasNote ? iconConstants.pencilFilled : iconConstants.pencil}
      size={24}
      color={hasNote ? AppColors.strongBlueColor : AppColors.blackShade1}
      strokeWidth={1.2}
      hitSlop={iconSlop}
      isDisabled={false}
      onPress={openEditor}
      aria-label={hasNote ? 'Edit note' : 'Add note'}
    />
  )
}

function OwnHeart({ home }: { home: SavedPropertyRecord }) {
  const { analyticsService } = useSharedService()
  const { isShortlisted, onPressHeartIcon } = useShortlist({
    id: home.id,
    // Without the project's id the whole project would be taken off the list.
    property: home.childId ? { ...home, projectId: home.parentId } : home,
    entityType: home.entityType,
    screenName: RouteNames.saved,
    newDevDetailAnalyticsService: new NewDevParentDetailAnalyticsService(
      analyticsService,
      home as ProjectRecord,
    ),
  })
  return (
    <Shortlist
      isShortlisted={isShortlisted}
      onPress={onPressHeartIcon}
      iconSize={24}
      hitSlop={iconSlop}
    />
  )
}

const share = ({ listingDetailLink }: SavedPropertyRecord, address: string) =>
  guarded('/MyShortlistedProperties/onPressShareOptions', () =>
    shareHomeLink(address, listingDetailLink),
  )

/** Wider ones would reach into the next icon. */
const iconSlop = { top: 15, bottom: 15, left: 6, right: 6 }

const styles = StyleSheet.create({
  card: {
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
    overflow: 'hidden',
  },
  agency: { paddingHorizontal: 12 },
  content: { gap: 8, padding: 12 },
  savedBy: { borderWidth: 1, borderColor: AppColors.divider, backgroundColor: AppColors.white },
  price: { ...homeCardStyles.price, fontSize: 18, color: AppColors.blackColor },
  bottom: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 4 },
  sold: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  soldIcon: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: AppColors.redColor,
  },
  soldText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14 },
})
