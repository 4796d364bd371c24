import { memo } from 'react'
import { EAccommodationType } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { useSharedService } from '#/core'
import type { ListingRecord, ProjectRecord, SearchItem } from '#/core/records'
import {
  getAgencyLogo,
  getAgentName,
  getAuctionDate,
  getDisplaySuit,
  getFullAddressSR,
  getImageSrc,
  getInspection,
  getPropertyPrice,
  getSoldDate,
  lisitngImages,
  listingCarouselDetails,
  projectCarouselMatomo,
  projectLisitngImages,
} from '#/features/search/result-card'
import { guarded, onNextFrame } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import { getListingDetailsinfo, getListingFullAddress } from '#/ui/display/address-display'
import { showUnderContract } from '#/ui/display/common-helpers'
import { useTimely } from '#/ui/display/use-timely'
import { openProject, openProjectHome } from '#/ui/homes/open-project'
import { shareHomeLink } from '#/ui/homes/sharing'
import { EListingEntityType, EListingStatus } from '#/urls'
import { SrPropertyCard } from './SrPropertyCard'

type Props = {
  item: SearchItem
  /** What the user can spend has changed since the home was found. */
  hasOldTag: boolean
}

/** One search result. A record that is no listing is drawn as a new development. */
export const ResultCard = memo(function ResultCard({ item, hasOldTag }: Props) {
  return item.entityType === EListingEntityType.listing ? (
    <ListingCard listing={item} hasOldTag={hasOldTag} />
  ) : (
    <ProjectCard project={item} />
  )
})

function ListingCard({ listing, hasOldTag }: { listing: ListingRecord; hasOldTag: boolean }) {
  const { trackPictures, trackShare } = useTracking(listing)
  const { agency, status } = listing
  const inspection = useTimely(() => getInspection(listing))
  return (
    <SrPropertyCard
      onPress={() => onNextFrame('/List/onNavigate', () => openListing(listing))}
      shortlistedId={listing.id}
      propertyItem={listing}
      agencyLogo={getAgencyLogo(agency)}
      agentLogo={getImageSrc(listing)}
      agencyBrandColor={agency?.brandColour}
      brandContrastColor={agency?.brandContrastColour}
      agentName={getAgentName(listing.agents)}
      title={getPropertyPrice(listing)}
      address={getFullAddressSR(listing)}
      accommodationData={{
        bedCount: listing.bedrooms,
        bathCount: listing.bathrooms,
        carCount: listing.carparks,
        landSize: listing.landSize,
        landSizeSystem: listing.landSizeSystem ?? AppStrings.squareMeter,
      }}
      propertyType={listing.sourcePropertyType}
      recentlyAddedDate={listing.updatedText}
      isUnderOffer={showUnderContract(listing)}
      rank={listing.rank}
      saleMethod={listing.saleMethod}
      status={status}
      entityType={listing.entityType}
      isNewConstruction={listing.isNewConstruction}
      isHomeAndLand={listing.isHomeAndLand}
      affordabilityTag={hasOldTag ? undefined : listing.affordabilityTag}
      soldAt={getSoldDate(listing.soldAt)}
      auctionAt={getAuctionDate(listing.auctionAt)}
      inspectionAt={inspection}
      onPressShare={() =>
        onNextFrame('/List/shareOptions', () => {
          share(getListingFullAddress(listing), listing.listingDetailLink)
          trackShare()
        })
      }
      onHandleCarouselMatomo={trackPictures}
      images={lisitngImages(listing)}
      isComingSoon={status === EListingStatus.comingSoon}
    />
  )
}

type Project = ProjectRecord &
  Pick<ListingRecord, 'updatedText' | 'isNewConstruction' | 'isHomeAndLand'>

function ProjectCard({ project }: { project: Project }) {
  const { trackPictures, trackShare } = useTracking(project)
  const { inspections, recurringInspections, state } = project
  const displaySuite = useTimely(() => getDisplaySuit(inspections, recurringInspections, state))
  const open = () =>
    onNextFrame('/List/onNavigate', () => {
      if (project.entityType === EListingEntityType.project) openProject(project.listingDetailLink)
    })
  return (
    <SrPropertyCard
      onPress={open}
      onPressViewAllChild={open}
      onPressChild={(home) =>
        guarded('/onPressProfileCard/onPressProfileCard', () => openProjectHome(home))
      }
      shortlistedId={project.id}
      propertyItem={project}
      agentName={getAgentName(project.agents)}
      brandContrastColor={project.agency?.brandContrastColour}
      title={project.title ?? ''}
      address={getFullAddressSR(project)}
      recentlyAddedDate={project.updatedText}
      isUnderOffer={showUnderContract(project)}
      isComingSoon={project.status === EListingStatus.comingSoon}
      saleMethod={project.saleMethod}
      status={project.status}
      entityType={project.entityType}
      isNewConstruction={project.isNewConstruction}
      isHomeAndLand={project.isHomeAndLand}
      onPressShare={() =>
        onNextFrame('/List/shareOptions', () => {
          share(project.title ?? '', project.listingDetailLink)
          trackShare()
        })
      }
      onHandleCarouselMatomo={trackPictures}
      images={projectLisitngImages(project)}
      projectPriceText={project.priceText}
      isDisplaySuit={displaySuite}
      childProperties={project.properties}
    />
  )
}

function openListing({ listingDetailLink }: ListingRecord) {
  const link = getListingDetailsinfo(listingDetailLink)
  if (!link) return
  NavigationService.push(RouteNames.listingDetails, {
    listingId: link.listingid,
    saleMethod: link.saleMethod,
  })
}

/** Only the sheet itself can tell the user what is wrong with it. */
const share = (name: string, link?: string) => shareHomeLink(name, link).catch(() => undefined)

/** Reports what is done with a result. */
function useTracking(item: SearchItem) {
  const { listingAnalyticsService, listingService } = useSharedService()

  const describe = () =>
    item.entityType === EListingEntityType.listing
      ? {
          category: AppStrings.listingEventCategory,
          dimensions: listingCarouselDetails(
            listingService.getListingTypeByStatus(item.status, item.saleMethod),
            item,
          ),
          accommodation: EAccommodationType.Simple,
        }
      : {
          category: AppStrings.trackKeyNewDevelopments,
          dimensions: projectCarouselMatomo(item),
          accommodation: EAccommodationType.Range,
        }

  return {
    trackPictures() {
      const { category, dimensions = {}, accommodation } = describe()
      listingAnalyticsService.photocarouselOrGalleryTrackEvent(
        category,
        AppStrings.photoCarouselTrackEvent,
        dimensions,
        accommodation,
        customUrl.listings,
      )
    },
    trackShare() {
      const { category, dimensions = {} } = describe()
      listingAnalyticsService.shareListingTrackEvent(
        category,
        '',
        dimensions,
        undefined,
        customUrl.listings,
      )
    },
  }
}
