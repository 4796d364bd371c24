import { StyleSheet, View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import {
  getListingFullAddress,
  NewDevParentDetailAnalyticsService,
  useServices,
  useSharedService,
} from '#/core'
import type { ListingPinRecord, ProjectRecord } from '#/core/records'
import { useShortlist } from '#/features/search/use-shortlist'
import { RouteNames } from '#/shell/routes'
import { iconConstants } from '#/theme/icons'
import { getProjectProfileHeroImage } from '#/ui/display/address-display'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { openProject } from '#/ui/homes/open-project'
import { Shortlist } from '#/ui/homes/Shortlist'
import { Label } from '#/ui/text/Label'
import { EListingEntityType } from '#/urls'
import { getHeroImage } from './map-library'
import { PreviewCard } from './PreviewCard'
import { ProjectPofileChild } from './ProjectPofileChild'

type Props = {
  listingDetail: ListingPinRecord
  /** Whether the card is one of several, which are closed together. */
  idHideClose?: boolean
  removeCard: () => void
  openListingDetailScreen: (listing: ListingPinRecord) => void
}

/** A listing or a new development that was chosen on the map. */
export function ListingDetails({
  listingDetail: listing,
  idHideClose = false,
  removeCard,
  openListingDetailScreen,
}: Props) {
  const { srAnalyticsService } = useServices()
  const { analyticsService } = useSharedService()
  const project = isProject(listing) ? listing : undefined
  const { isShortlisted, onPressHeartIcon } = useShortlist({
    id: listing.id,
    property: { ...listing },
    entityType: listing.entityType,
    screenName: RouteNames.listingSearch,
    newDevDetailAnalyticsService:
      project && new NewDevParentDetailAnalyticsService(analyticsService, project),
  })

  const viewProject = (project: ProjectRecord) => {
    openProject(project.listingDetailLink)
    srAnalyticsService.trackListingDetailInteraction(
      project,
      'ViewNewDevelopmentDetail',
      customUrl.listings,
    )
  }

  const { sourcePropertyType, bedrooms, bathrooms, carparks } = listing
  const picture = project ? getProjectProfileHeroImage(project) : getHeroImage(listing)
  const rooms = project
    ? {
        bedCount: project.bedroomText,
        bathCount: project.bathroomText,
        carCount: project.carparkText,
      }
    : { bedCount: bedrooms, bathCount: bathrooms, carCount: carparks }

  return (
    <PreviewCard
      isCompact={idHideClose}
      pictureHeight={100}
      picture={picture?.uri}
      title={project ? project.title : listing.priceText}
      address={getListingFullAddress(listing)}
      onPress={() => (project ? viewProject(project) : openListingDetailScreen(listing))}
      onClose={removeCard}
      below={
        project?.properties?.length ? (
          <ProjectPofileChild
            properties={project.properties}
            isListingSrPage
            onPressViewAll={() => viewProject(project)}
            maxHeight={150}
          />
        ) : null
      }
    >
      <AccommodationCard
        data={rooms}
        bedIcon={iconConstants.bedLarge}
        bathIcon={iconConstants.bathLarge}
        carIcon={iconConstants.carLarge}
        landIcon={iconConstants.sqmtLarge}
      />
      <View style={styles.lastRow}>
        <View style={styles.label}>
          {sourcePropertyType ? (
            <Label text={sourcePropertyType} containerStyle={styles.chip} numberOfLines={1} />
          ) : null}
        </View>
        <Shortlist iconSize={24} isShortlisted={isShortlisted} onPress={onPressHeartIcon} />
      </View>
    </PreviewCard>
  )
}

const isProject = (pin: ListingPinRecord): pin is ListingPinRecord & ProjectRecord =>
  pin.entityType === EListingEntityType.project

const styles = StyleSheet.create({
  lastRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flex: 1 },
  chip: { minHeight: 24 },
})
