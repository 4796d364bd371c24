import { type RouteProp, useRoute } from '@react-navigation/native'
import { customUrl } from '#/analytics/page-urls'
import {
  AgencyDetailRepositoryImpl,
  AgencyDetailUseCase,
  AgencyProfileAnalytics,
  EToastMsg,
  FindAgentAnalyticsService,
  FindAgentPageViewAnalyticsService,
  useSharedService,
} from '#/core'
import { officeDimensions } from '#/core/agents/agent-dimensions'
import type { AgencyRecord } from '#/core/agents/records'
import { AgencyEnquiryForm } from '#/features/forms/agents/AgencyEnquiryForm'
import { FORM_NAMES } from '#/features/forms/form-names'
import { YoutubeVideoCard } from '#/features/listing/media/YoutubeVideoCard'
import { NavigationService } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { useScroll } from '#/ui/scrolling/use-scroll'
import { ESaleMethod } from '#/urls'
import { getMatomoSaleMethod } from '../profile-listings'
import { AboutAgentAgency } from './AboutAgentAgency'
import { AgencyProfileHeader } from './AgencyProfileHeader'
import { OurTeam } from './OurTeam'
import { PastPerformance } from './PastPerformance'
import { MissingProfile, ProfilePage } from './ProfilePage'
import { PropertyListings } from './PropertyListings'
import { getSalesData } from './performance-figures'
import { SalesPerformanceStats } from './SalesPerformanceStats'
import { TopSuburbs } from './TopSuburbs'
import { useProfile } from './use-profile'

/** The page of one agency. */
export function AgencyProfileScreen() {
  const { id } = useRoute<RouteProp<Routes, typeof RouteNames.agencyProfile>>().params
  useStatusBarEffect(false)
  // Another agency in the same screen is another page, which opens at its top.
  return <AgencyPage key={id} id={id} />
}

const pageUrl = customUrl.agencyDetail

function AgencyPage({ id }: { id: number | string }) {
  const { httpService, configService, analyticsService } = useSharedService()
  const { profile, hasFailed, tryAgain } = useProfile({
    id,
    fetchProfile: (request) =>
      new AgencyDetailUseCase(new AgencyDetailRepositoryImpl(httpService, configService)).execute(
        request,
      ),
    onShown: (agency) =>
      new FindAgentPageViewAnalyticsService(analyticsService).trackAgencyDetailPage(
        {
          listingType: getMatomoSaleMethod(ESaleMethod.sold),
          agencyId: agency.id,
          state: agency.state,
          suburb: agency.suburbName,
          postCode: agency.postcode,
          pageNo: 1,
          listingSource: agency.listingSource,
          agencySource: agency.agencySource,
        },
        pageUrl,
      ),
    notFound: EToastMsg.agencyNotFound,
    eventName: 'agencyProfile/getAgencyData',
  })
  if (!profile) return <MissingProfile hasFailed={hasFailed} onTryAgain={tryAgain} />
  return <Profile agency={profile} />
}

function Profile({ agency }: { agency: AgencyRecord }) {
  const { analyticsService } = useSharedService()
  const [scrollView, scrollToPosition] = useScroll()
  const analytics = new FindAgentAnalyticsService(analyticsService)
  const contactAnalytics = new AgencyProfileAnalytics(analyticsService)
  const { id: agencyId, name = '', listingSource, agencySource, agents } = agency
  const dimensions = { agencyId, ...officeDimensions(agency), agencySource }
  const salesData = getSalesData(agency)
  const suburbs = agency.topPerformingSuburbs ?? []

  const askAppraisal = () => {
    NavigationService.navigate(RouteNames.formRenderer, {
      formId: FORM_NAMES.AGENT_AGENCY_APPRAISAL_FORM,
      formProps: { data: agency },
    })
    analytics.trackFreeAppraisal(dimensions, pageUrl)
  }

  return (
    <ProfilePage
      ref={scrollView}
      scrollToPosition={scrollToPosition}
      enquiryForm={<AgencyEnquiryForm agencyData={agency} displayBanner={false} />}
      mapUrl={agency.staticMapImage ?? ''}
      phoneNumber={agency.phone ?? ''}
      isAgency
      onReveal={() =>
        contactAnalytics.trackClickAgencyPhone({ ...dimensions, listingSource }, pageUrl)
      }
      onEnquire={() => contactAnalytics.trackViewEmailUs({ ...dimensions, listingSource }, pageUrl)}
      onAskAppraisal={askAppraisal}
    >
      <AgencyProfileHeader agencyDetails={agency} />
      <SalesPerformanceStats agencyName={name} figures={salesData.all} />
      <AboutAgentAgency
        heading="About the Agency"
        description={agency.description ?? ''}
        scrollToPosition={scrollToPosition}
      />
      <YoutubeVideoCard
        videoURL={agency.videoUrl}
        handleVideo={() => analytics.trackWatchAgencyVideo(dimensions, pageUrl)}
      />
      <PastPerformance agencyName={name} salesData={salesData} />
      <PropertyListings
        agencyDetail={agency}
        heading="Our properties"
        scrollToPosition={scrollToPosition}
      />
      <OurTeam
        teamMembers={agents?.data ?? []}
        totalMembers={agents?.total ?? 0}
        agencyName={name}
        scrollToPosition={scrollToPosition}
      />
      {suburbs.length > 0 && <TopSuburbs suburbs={suburbs} scrollToPosition={scrollToPosition} />}
    </ProfilePage>
  )
}
