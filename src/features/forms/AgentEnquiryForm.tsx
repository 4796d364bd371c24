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
import { AgencyBanner } from './AgencyBanner'
import { GeneralEnquiry, rejectRefused } from './GeneralEnquiry'

type Props = {
  agentData: AgentRecord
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
      <AgencyBanner agency={agency} eventName="/AgentEnquiryForm/onPressAgentProfile" />
      <GeneralEnquiry
        eventName="/AgentEnquiryForm/onSubmit"
        pageUrl={customUrl.agentDetail}
        agency={agencyData}
        send={async (content, about) => {
          const ids = {
            agentId: agent.id,
            agencyId: agent.agencyId || agencyDetail?.id || agency?.id || 0,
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
          await rejectRefused(answer)
        }}
        addressee={firstName ? [firstName, lastName].filter(Boolean).join(' ') : ''}
        longestName={40}
        shouldNavigateBack={shouldNavigateBack}
        containerStyle={containerStyle}
      />
    </View>
  )
}
