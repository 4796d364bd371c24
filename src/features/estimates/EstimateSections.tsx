import { EPropertyImageSource } from '#/core/enums'
import type { NearbySchoolRecord, OrbelDetailRecord } from '#/core/records'
import { isPosition } from '#/core/records/address'
import { EducationCard } from '#/features/property-sections/EducationCard'
import {
  orbelEducationSeeMoreEvent,
  viewMapCatchmentMatomo,
} from '#/features/property-sections/education-analytics'
import { LocationSection } from '#/features/property-sections/LocationSection'
import { SuburbInfo } from '#/features/property-sections/SuburbInfo'
import { fetch3rdPartyPropertyImage } from '#/features/search/picture-requests'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { EDisclaimerPageType } from '#/shell/partner-disclaimer'
import { RouteNames } from '#/shell/routes'
import { capitalizeEachWord } from '#/shell/text-case'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { isMeetTheNeighborsAvailable } from '#/ui/display/listing-display'
import { useOwnTop } from '#/ui/scrolling/use-own-top'
import {
  meetNeighbourMarketInsightsOrbel,
  orbelLocationViewMapMatomo,
  trackMapLayerSwitchEstimate,
  trackOrbelSchoolOutLink,
} from './estimate-analytics'
import type { PropertyImageChoice } from './estimate-picture'

// The sections that all property pages share, as an estimate's page fills them.

type Props = { estDetails: OrbelDetailRecord; propertyImageData: PropertyImageChoice }

type LocationProps = Props & {
  /** The address of a picture of the map; empty until it is known. */
  googleMapImage: string
}

export function EstimationLocation({
  estDetails,
  propertyImageData,
  googleMapImage,
}: LocationProps) {
  const { location, fullAddress } = estDetails
  if (!isPosition(location)) return null

  const report = (action: string) =>
    orbelLocationViewMapMatomo(estDetails, propertyImageData, action)

  return (
    <LocationSection
      picture={googleMapImage}
      location={location}
      address={fullAddress ?? ''}
      mapMoveMatomo={() => report(AppStrings.viewMap)}
      trackViewNearMapSatellite={() => report(AppStrings.viewNearMapSatellite)}
      trackMapLayerChange={trackMapLayerSwitchEstimate}
    />
  )
}

type SchoolProps = Props & { scrollToPosition: (y: number) => void }

export function EstimationNearbySchool({
  estDetails,
  propertyImageData,
  scrollToPosition,
}: SchoolProps) {
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)

  const reportCatchment = (school: NearbySchoolRecord) =>
    guarded('/EstimationNearbySchool/onHandleSchoolMatomo', async () =>
      viewMapCatchmentMatomo(await describeSchoolPage(estDetails), school),
    )

  return (
    <EducationCard
      onLayout={onLayout}
      schoolData={estDetails.nearbySchools ?? {}}
      educationIcon={iconConstants.education}
      headerTitle={AppStrings.nearbySchools}
      stateForDisclaimer={estDetails.state ?? ''}
      matamoFn={() =>
        orbelEducationSeeMoreEvent(
          estDetails,
          AppStrings.educationEventAction,
          propertyImageData.type,
        )
      }
      onCLickonLinkMatomofn={trackOrbelSchoolOutLink}
      onPressHandle={scrollToTop}
      onClickSchoolViewButton={reportCatchment}
    />
  )
}

/** An estimate as the event of a school tells of it. */
async function describeSchoolPage(estimate: OrbelDetailRecord) {
  const place = {
    id: estimate.gnafId,
    suburbName: estimate.suburbName,
    postcode: estimate.postcode,
    streetAddress: capitalizeEachWord(estimate.streetName ?? ''),
    sa1Code: estimate.sa1Code,
  }
  if (estimate.isAlternatePage) return { ...place, state: estimate.state?.toUpperCase() }
  const mapPicture = await fetch3rdPartyPropertyImage(estimate)
  return {
    ...place,
    state: estimate.state,
    agencyId: estimate.sponsor?.agencyId,
    bedrooms: estimate.bedrooms,
    bathrooms: estimate.bathrooms,
    carparks: estimate.carSpaces,
    primaryPropertyType: capitalizeEachWord(estimate.propertyType ?? ''),
    imageSource: mapPicture ? mapPicture.type : EPropertyImageSource.NONE,
  }
}

export function EstimationSuburbInfo({ estDetails }: Pick<Props, 'estDetails'>) {
  const { PocketInsights, suburbName, state, postcode, clDisclaimers } = estDetails
  if (!isMeetTheNeighborsAvailable(PocketInsights?.AreaStatistics)) return null

  const openSuburb = () =>
    guarded('/estimation/EstimationSuburbInfo/navigateToSuburbPage', () => {
      if (!suburbName) return
      NavigationService.push(RouteNames.subUrbScreen, {
        state: state ?? '',
        postcode: postcode ?? '',
        name: suburbName,
      })
      meetNeighbourMarketInsightsOrbel(estDetails)
    })

  return (
    <SuburbInfo
      data={PocketInsights}
      title={suburbName ?? ''}
      state={state ?? ''}
      disclaimerPageType={EDisclaimerPageType.orbelDetail}
      onExploreSuburb={openSuburb}
      disclaimerInfo={clDisclaimers ?? undefined}
    />
  )
}
