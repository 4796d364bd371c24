import type { EAppsPageType } from '#/core/enums'
import type { ProjectDetailRecord } from '#/core/records'
import { ChildCare } from '#/features/property-sections/ChildCare'
import { EducationCard } from '#/features/property-sections/EducationCard'
import {
  getMatomoDataForViewEducation,
  viewMapCatchmentMatomoNewDevelopement,
} from '#/features/property-sections/education-analytics'
import { SuburbInfo } from '#/features/property-sections/SuburbInfo'
import { SuburbTrendInfo } from '#/features/property-sections/SuburbTrendInfo'
import { hasSchools } from '#/features/property-sections/schools'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { getChildcareList, isMeetTheNeighborsAvailable } from '#/ui/display/listing-display'
import { useOwnTop } from '#/ui/scrolling/use-own-top'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import {
  getMatomoDataForViewChildcare,
  getSuburbTrendFilterProjectProfile,
  meetNeighbourMarketInsightsProjectProfile,
  projectProfileSchoolOutLink,
  suburbTrendMarketInsightsProjectProfile,
} from './project-analytics'

// What lies around a new development.

type Props = { project: ProjectDetailRecord; pageType: EAppsPageType }
type ScrollingProps = Props & { scrollToPosition: ScrollToPosition }

export function ProjectNearbySchool({ project, pageType, scrollToPosition }: ScrollingProps) {
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)
  if (!project.nearbySchoolsKor || !hasSchools(project.nearbySchoolsKor)) return null
  return (
    <EducationCard
      educationIcon={iconConstants.education}
      headerTitle={AppStrings.nearbySchools}
      schoolData={project.nearbySchoolsKor}
      stateForDisclaimer={project.state}
      onLayout={onLayout}
      matamoFn={() => getMatomoDataForViewEducation(project, pageType)}
      onPressHandle={scrollToTop}
      onClickSchoolViewButton={(school) =>
        viewMapCatchmentMatomoNewDevelopement(project, pageType, school)
      }
      onCLickonLinkMatomofn={() => projectProfileSchoolOutLink(AppStrings.trackKeyNewDevelopments)}
    />
  )
}

export function ProjectChildCare({ project, pageType, scrollToPosition }: ScrollingProps) {
  if (!project.childcareData?.length) return null
  return (
    <ChildCare
      childCareList={getChildcareList(project.childcareData)}
      subTitle={AppStrings.localChildcareServicesAvailable}
      scrollToPosition={scrollToPosition}
      matamoFn={() => getMatomoDataForViewChildcare(project, pageType)}
    />
  )
}

export function ProjectSuburbTrend({ project, pageType }: Props) {
  const { suburbMonthlyYearlyTrend, suburbName = '', postcode = '', state = '' } = project
  if (!suburbMonthlyYearlyTrend) return null
  return (
    <SuburbTrendInfo
      initialSuburbTrendsResponse={suburbMonthlyYearlyTrend}
      suburbInfo={{ suburbName, postcode, state }}
      matomoDetails={getSuburbTrendFilterProjectProfile(project, pageType)}
      onHandleMarkerInsightMatomoEvent={() =>
        suburbTrendMarketInsightsProjectProfile(project, pageType)
      }
    />
  )
}

export function ProjectSuburbInfo({ project, pageType }: Props) {
  const { suburbTrends, suburbName, postcode, state } = project
  const insights = suburbTrends?.PocketInsights
  if (!isMeetTheNeighborsAvailable(insights?.AreaStatistics)) return null

  const openSuburb = () =>
    guarded('/ProjectProfileComponents/navigateToSuburbPage', () => {
      if (!state || !postcode || !suburbName) return
      NavigationService.push(RouteNames.subUrbScreen, { state, postcode, name: suburbName })
      meetNeighbourMarketInsightsProjectProfile(project, pageType)
    })

  return (
    <SuburbInfo
      title={suburbName ?? ''}
      state={state ?? ''}
      data={insights}
      onExploreSuburb={openSuburb}
    />
  )
}
