import { type StyleProp, View, type ViewStyle } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import {
  EEnquiryFromPage,
  FindAgentAnalyticsService,
  SendAgentEnquiryUseCase,
  SendEnquiryRepositoryImpl,
  useSharedService,
} from '#/core'
import type { AgentAgency, AgentRecord } from '#/core/agents/records'
import { outcomeOf } from '../send-outcome'
import { GeneralEnquiry } from './GeneralEnquiry'
import { RecipientAgency } from './RecipientAgency'

type Props = {
  /** Some answers have the ids under other names. */
  agentData: AgentRecord & { AgentId?: number; agencyDetail?: { agencyId?: number } }
  agencyData?: AgentAgency
  containerStyle?: StyleProp<ViewStyle>
  /** Whether the page closes with the thanks. */
  shouldNavigateBack?: boolean
}

export function AgentEnquiryForm({
  agentData: agent,
  agencyData,
  containerStyle,
  shouldNavigateBack,
}: Props) {
  const { httpService, configService, toasterService, analyticsService } = useSharedService()
  const { firstName, lastName, agency, agencyDetail } = agent

  return (
    <View>
      <RecipientAgency agency={agency} eventName="/AgentEnquiryForm/onPressAgentProfile" />
      <GeneralEnquiry
        eventName="/AgentEnquiryForm/onSubmit"
        pageUrl={customUrl.agentDetail}
        agency={agencyData}
        send={async (content, about) => {
          const ids = {
            agentId: agent.id || agent.AgentId || undefined,
            agencyId: agent.agencyId || agencyDetail?.agencyId || agency?.id || undefined,
          }
          const answer = await new SendAgentEnquiryUseCase(
            new SendEnquiryRepositoryImpl(httpService, configService),
            toasterService,
            new FindAgentAnalyticsService(analyticsService),
          ).execute(
            { ...content, enquiryFromPage: EEnquiryFromPage.agentProfile, ...ids },
            { ...about, ...ids },
            customUrl.agentDetail,
          )
          return outcomeOf(answer)
        }}
        addressee={firstName ? [firstName, lastName].filter(Boolean).join(' ') : ''}
        longestName={40}
        shouldNavigateBack={shouldNavigateBack}
        containerStyle={containerStyle}
      />
    </View>
  )
}
