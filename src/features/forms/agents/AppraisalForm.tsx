import { View } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import {
  FindAgentAnalyticsService,
  SendAgentAgencyAppraisalUseCase,
  SendEnquiryRepositoryImpl,
  useSharedService,
} from '#/core'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { getSaleMethod } from '#/ui/display/listing-display'
import { getAgentImage } from '#/ui/pictures/agent-pictures'
import { Agent } from '../listing/Agent'
import { AppraisalRequest } from './AppraisalRequest'
import {
  type AppraisalAddress,
  type Asked,
  type AskedAgency,
  type AskedAgent,
  getAgentAgencyAppraisal,
  getAppraisalDimensions,
} from './appraisal-request'
import { RecipientAgency } from './RecipientAgency'

type Props = {
  /** The agency that is asked. */
  data?: AskedAgency
  /** The agent through whom it is asked. */
  agentData?: AskedAgent
  /** The home, where the page before knows it. */
  address?: AppraisalAddress
  /** Whether the user has said before to own the home. */
  isOwner?: boolean
  analyticsEventCategory?: string
}

/** Asks one agent or agency for an appraisal. */
export function AppraisalForm({
  data,
  agentData,
  address,
  isOwner,
  analyticsEventCategory,
}: Props) {
  const { httpService, configService, toasterService, analyticsService } = useSharedService()
  const analytics = new FindAgentAnalyticsService(analyticsService)
  const asked: Asked = { agency: data, agent: agentData, category: analyticsEventCategory }
  const name = agentData?.agentName || data?.name
  const brand = data?.logoFileName ? data : agentData?.agency

  return (
    <View>
      <RecipientAgency agency={brand} eventName="/AppraisalForm/onPressAgency" />
      <AppraisalRequest
        eventName="/AppraisalForm/handleSubmitAppraisal"
        description={`Request a market appraisal from ${name || 'a local agency'}`}
        address={address}
        isOwner={isOwner}
        keepsAddress
        send={(values, visitor) =>
          new SendAgentAgencyAppraisalUseCase(
            new SendEnquiryRepositoryImpl(httpService, configService),
            toasterService,
            analytics,
          ).execute(
            getAgentAgencyAppraisal(values, visitor, asked),
            getAppraisalDimensions(values, asked),
            analyticsEventCategory,
          )
        }
        sentText={`Your request has been sent to ${name || 'a local agency'}.`}
      >
        {agentData?.agentName && <AgentRow agent={agentData} analytics={analytics} />}
      </AppraisalRequest>
    </View>
  )
}

type RowProps = { agent: AskedAgent; analytics: FindAgentAnalyticsService }

function AgentRow({ agent, analytics }: RowProps) {
  const { id, agentName, agentPhotoFileName: photo, phone, agencyDetail, agencySource } = agent

  const openProfile = () =>
    guarded('/AgentInfo/navigateToAgentProfile', () => {
      if (!id) return
      const saleMethod = getSaleMethod(agent.status, agent.saleMethod) ?? ''
      NavigationService.navigate(RouteNames.agentDetail, { id, saleMethod })
    })

  return (
    <Agent
      image={photo?.includes('http') ? photo : getAgentImage(photo)}
      name={agentName ?? ''}
      agentNumber={phone}
      agentProfileLink={agencyDetail?.agencyProfileLink}
      onPressNavigate={openProfile}
      matamofn={() =>
        analytics.trackCallAgent(
          { agentId: id, agencyId: agencyDetail?.agencyId, agencySource },
          customUrl.agentDetail,
        )
      }
    />
  )
}
