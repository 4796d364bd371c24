import { StyleSheet, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { useShortlist } from '#/features/search/use-shortlist'
import { useAppSelector } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { getBuildStatusText } from '#/ui/display/build-status'
import { getListingFullAddress, getStreetAddress } from '#/ui/display/common-helpers'
import { getNextInspection } from '#/ui/display/property-times'
import { useTimely } from '#/ui/display/use-timely'
import { Shortlist } from '#/ui/homes/Shortlist'
import { Icon } from '#/ui/pictures/Icon'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { EListingEntityType } from '#/urls'
import { listingShareTrackEvent } from '../listing-analytics'
import { getStatusLine } from './listing-texts'
import { Overlay } from './Overlay'
import { findSavedProperty } from './saved-property'

type Props = { propertyDetail: ListingDetailRecord; getSavedByText: string }

const statusIcons = {
  sold: iconConstants.soldAtIcon,
  available: iconConstants.availableAtIcon,
  auction: iconConstants.auctionNew,
  inspection: iconConstants.inspection,
}

/** What kind of home it is, its next date, and what the user can do with it. */
export function ListingSavedInfo({ propertyDetail: listing, getSavedByText: savedBy }: Props) {
  const saved = useAppSelector(({ Home }) =>
    findSavedProperty(Home.SavedProperties, listing.id, EListingEntityType.listing),
  )
  const { isShortlisted, onPressHeartIcon } = useShortlist({ id: listing.id, property: listing })
  const nextInspection = useTimely(
    () => getNextInspection(listing.inspections, listing.state) ?? '',
  )
  const status = getStatusLine(listing, nextInspection)
  const tags = [
    ...(listing.sourcePropertyType ? [listing.sourcePropertyType] : []),
    ...getBuildStatusText([listing.isNewConstruction, listing.isHomeAndLand]),
  ]

  return (
    <View style={styles.block}>
      {tags.length || savedBy ? (
        <View style={styles.row}>
          <View style={styles.tags}>
            {tags.map((tag) => (
              <Label key={tag} text={tag} />
            ))}
          </View>
          {savedBy ? (
            <Label text={savedBy} numberOfLines={1} containerStyle={styles.savedBy} />
          ) : null}
        </View>
      ) : null}
      <View style={styles.row}>
        <View style={styles.status}>
          {status && (
            <>
              <Icon iconName={statusIcons[status.kind]} size={24} color={AppColors.iconColor} />
              <TextView
                title={status.text}
                containerStyle={styles.statusText}
                style={styles.statusLine}
              />
            </>
          )}
        </View>
        {listing.id ? (
          <Overlay
            listingId={listing.id}
            addressData={{
              StreetAddress: getStreetAddress(listing),
              Suburb: listing.suburbName,
              State: listing.state,
              Postcode: listing.postcode,
              FullAddress: getListingFullAddress(listing),
              isStreetHidden: listing.isStreetHidden,
            }}
            savedNote={saved?.note}
            savedNoteId={saved?.subscriberShortlistListingId}
            handleShareMatomoEvent={() => listingShareTrackEvent(listing)}
          />
        ) : null}
        <Shortlist isShortlisted={isShortlisted} onPress={onPressHeartIcon} iconSize={32} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: {
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 16,
    backgroundColor: AppColors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  tags: { flex: 3, flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  savedBy: { flexShrink: 1, maxWidth: '40%', alignSelf: 'center' },
  status: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  statusText: { flexShrink: 1 },
  statusLine: { fontSize: 14, lineHeight: 20, color: AppColors.blackShade1 },
})
