import { memo } from 'react'
import { EAccommodationType } from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { EToastMsg, useSharedService } from '#/core'
import type { ListingRecord, ProjectChildRecord, ProjectRecord, SearchItem } from '#/core/records'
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
import { share } from '#/platform/share'
import { apiConstants } from '#/shell/configuration'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { getListingDetailsinfo, getListingFullAddress } from '#/ui/display/address-display'
import { showUnderContract } from '#/ui/display/common-helpers'
import { SrPropertyCard } from '#/ui/homes/SrPropertyCard'
import { EListingEntityType, EListingStatus, UrlService } from '#/urls'

/** One search result. A record that is no listing is drawn as a new development. */
export const ResultCard = memo(function ResultCard({ item }: { item: SearchItem }) {
  return item.entityType === EListingEntityType.listing ? (
    <ListingCard listing={item} />
  ) : (
    <ProjectCard project={item} />
  )
})

function ListingCard({ listing }: { listing: ListingRecord }) {
  const { trackPictures, trackShare } = useTracking(listing)
  const { agency, status } = listing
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
      affordabilityTag={listing.affordabilityTag}
      soldAt={getSoldDate(listing.soldAt)}
      auctionAt={getAuctionDate(listing.auctionAt)}
      inspectionAt={getInspection(listing.inspections)}
      onPressShare={() =>
        onNextFrame('/List/shareOptions', () => {
          shareHome(getListingFullAddress(listing), listing.listingDetailLink)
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
  const open = () => onNextFrame('/List/onNavigate', () => openProject(project))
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
          shareHome(project.title ?? '', project.listingDetailLink)
          trackShare()
        })
      }
      onHandleCarouselMatomo={trackPictures}
      images={projectLisitngImages(project)}
      projectPriceText={project.priceText}
      isDisplaySuit={getDisplaySuit(project.inspections, project.recurringInspections)}
      childProperties={project.properties}
    />
  )
}

/** The press shows before the work that it starts. */
const onNextFrame = (eventName: string, action: () => void) =>
  requestAnimationFrame(() => guarded(eventName, action))

function openListing({ listingDetailLink }: ListingRecord) {
  const link = getListingDetailsinfo(listingDetailLink)
  if (!link) return
  NavigationService.push(RouteNames.listingDetails, {
    listingId: link.listingid,
    saleMethod: link.saleMethod,
  })
}

function openProject({ entityType, listingDetailLink }: ProjectRecord) {
  if (entityType !== EListingEntityType.project) return
  const projectData = UrlService.ProjectDetail.getDataFromProjectDetailUrl(listingDetailLink ?? '')
  NavigationService.push(RouteNames.projectProfileDetails, { isChild: false, projectData })
}

function openProjectHome(home: ProjectChildRecord & { detailUrl?: string }) {
  const link = 'detailUrl' in home ? home.detailUrl : home.listingDetailLink
  const projectData = UrlService.ProjectDetail.getDataFromProjectChildDetailUrl(link ?? '')
  NavigationService.push(RouteNames.projectProfileDetails, { isChild: true, projectData })
}

function shareHome(message: string, link = '') {
  share({
    title: apiConstants.domainText,
    message,
    subject: `Check out ${message}`,
    url: `${apiConstants.brixApiUrl}${link}`,
  })
    .then((result) => {
      if (result === 'copied') handleToast(EToastMsg.successfullyCopiesLink)
    })
    // Only the sheet itself can tell the user what is wrong with it.
    .catch(() => undefined)
}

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
