import { type RouteProp, useRoute } from '@react-navigation/native'
import { customUrl } from '#/analytics/page-urls'
import {
  AgentProfileRepositoryImpl,
  AgentProfileUseCase,
  FindAgentAnalyticsService,
  FindAgentPageViewAnalyticsService,
  useSharedService,
} from '#/core'
import { officeDimensions } from '#/core/agents/agent-dimensions'
import type { AgentRecord } from '#/core/agents/records'
import { AgentEnquiryForm } from '#/features/forms/agents/AgentEnquiryForm'
import { EToastMsg } from '#/features/forms/brokers/home-loan-brokers'
import { FORM_NAMES } from '#/features/forms/form-names'
import { YoutubeVideoCard } from '#/features/listing/media/YoutubeVideoCard'
import { NavigationService } from '#/shell/navigation'
import { RouteNames, type Routes } from '#/shell/routes'
import { AppStrings } from '#/theme/strings'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { useScroll } from '#/ui/scrolling/use-scroll'
import { ESaleMethod } from '#/urls'
import { getAgentName } from '../agent-name'
import { getAppraisalAgent } from '../appraisal-agent'
import { getMatomoSaleMethod } from '../profile-listings'
import { AboutAgentAgency } from './AboutAgentAgency'
import { AgentHeroSection } from './AgentHeroSection'
import { getAgentPhone } from './agent-phone'
import { PastPerformance } from './PastPerformance'
import { MissingProfile, ProfilePage } from './ProfilePage'
import { PropertyListings } from './PropertyListings'
import { getSalesData } from './performance-figures'
import { SalesPerformanceStats } from './SalesPerformanceStats'
import { useProfile } from './use-profile'

/** The page of one agent. */
export function AgentDetail() {
  const { id } = useRoute<RouteProp<Routes, typeof RouteNames.agentDetail>>().params
  useStatusBarEffect(false)
  // Another agent in the same screen is another page, which opens at its top.
  return <AgentPage key={id} id={id} />
}

const pageUrl = customUrl.agentDetail

function AgentPage({ id }: { id: number | string }) {
  const { httpService, configService, analyticsService } = useSharedService()
  const { profile, hasFailed, tryAgain } = useProfile({
    id,
    fetchProfile: (request) =>
      new AgentProfileUseCase(new AgentProfileRepositoryImpl(httpService, configService)).execute(
        request,
      ),
    onShown: (agent) => {
      const { state, suburbName, postcode, agencySource } = agent.agencyDetail ?? {}
      new FindAgentPageViewAnalyticsService(analyticsService).trackAgentDetailPage(
        {
          listingType: getMatomoSaleMethod(ESaleMethod.sold),
          agencyId: agent.agencyId,
          agentId: agent.id,
          state,
          suburb: suburbName,
          postCode: postcode,
          agencySource,
        },
        pageUrl,
      )
    },
    notFound: EToastMsg.agentNotFound,
    eventName: 'agentDetail/fetchAgentProfile',
  })
  if (!profile) return <MissingProfile hasFailed={hasFailed} onTryAgain={tryAgain} />
  return <Profile agent={profile} />
}

function Profile({ agent }: { agent: AgentRecord }) {
  const { analyticsService } = useSharedService()
  const [scrollView, scrollToPosition] = useScroll()
  const analytics = new FindAgentAnalyticsService(analyticsService)
  const { id: agentId, agencyDetail: agency } = agent
  const agencySource = agency?.agencySource
  const office = { ...officeDimensions(agency), agencySource }
  const name = getAgentName(agent)
  const phone = getAgentPhone(agent)
  const salesData = getSalesData(agent)

  const askAppraisal = () => {
    analytics.trackFreeAppraisal({ agentId, ...office }, pageUrl)
    NavigationService.navigate(RouteNames.formRenderer, {
      formId: FORM_NAMES.AGENT_AGENCY_APPRAISAL_FORM,
      formProps: {
        data: agency,
        agentData: getAppraisalAgent({
          ...agent,
          agency,
          agencyId: agency?.id,
          mobile: agent.phone || phone,
        }),
      },
    })
  }

  return (
    <ProfilePage
      ref={scrollView}
      scrollToPosition={scrollToPosition}
      enquiryForm={<AgentEnquiryForm agentData={agent} agencyData={agency} />}
      mapUrl={agent.staticMapImage ?? ''}
      phoneNumber={phone}
      onReveal={() =>
        analytics.trackCallAgent({ agentId, agencyId: agency?.id, agencySource }, pageUrl)
      }
      onEnquire={() => analytics.trackAgentEnquiry({ agentId, ...office }, pageUrl)}
      onAskAppraisal={askAppraisal}
    >
      <AgentHeroSection agentDetail={agent} />
      <SalesPerformanceStats agencyName={name} figures={salesData.all} />
      {agent.description ? (
        <AboutAgentAgency
          heading={AppStrings.aboutTheAgent}
          description={agent.description}
          scrollToPosition={scrollToPosition}
        />
      ) : null}
      <YoutubeVideoCard
        videoURL={agent.videoUrl}
        handleVideo={() =>
          analytics.trackWatchAgencyVideo({ agencyId: agency?.id, ...office }, pageUrl)
        }
      />
      <PastPerformance agencyName={name} salesData={salesData} />
      <PropertyListings
        agentDetails={agent}
        heading={`${agent.firstName ?? ''}'s Properties`}
        scrollToPosition={scrollToPosition}
      />
    </ProfilePage>
  )
}
