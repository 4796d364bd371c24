import { type StyleProp, View, type ViewStyle } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import {
  AgencyProfileAnalytics,
  EEnquiryFromPage,
  EToastMsg,
  FindAgentAnalyticsService,
  SendAgencyEnquiryUseCase,
  SendEnquiryRepositoryImpl,
  useSharedService,
} from '#/core'
import type { AgencyRecord } from '#/core/agents/records'
import { outcomeOf } from '../send-outcome'
import { GeneralEnquiry } from './GeneralEnquiry'
import { RecipientAgency } from './RecipientAgency'

type Props = {
  agencyData: AgencyRecord
  displayBanner?: boolean
  containerStyle?: StyleProp<ViewStyle>
  /** Whether the page closes with the thanks. */
  shouldNavigateBack?: boolean
}

export function AgencyEnquiryForm({
  agencyData: agency,
  displayBanner = true,
  containerStyle,
  shouldNavigateBack,
}: Props) {
  const { httpService, configService, toasterService, analyticsService } = useSharedService()
  const pageUrl = customUrl.agencyDetail

  return (
    <View>
      {displayBanner && (
        <RecipientAgency agency={agency} eventName="/AgencyEnquiryForm/onPressAgentProfile" />
      )}
      <GeneralEnquiry
        eventName="/AgencyEnquiryForm/onSubmit"
        pageUrl={pageUrl}
        agency={agency}
        send={async (content, about) => {
          const agencyId = agency.id || undefined
          const answer = await new SendAgencyEnquiryUseCase(
            new SendEnquiryRepositoryImpl(httpService, configService),
            toasterService,
          ).execute({ ...content, enquiryFromPage: EEnquiryFromPage.agencyProfile, agencyId })
          if (!answer) return { kind: 'failed', text: EToastMsg.somethingWrong }
          const outcome = outcomeOf(answer)
          if (outcome.kind !== 'sent') return outcome
          const dimensions = { ...about, agencyId }
          new AgencyProfileAnalytics(analyticsService).trackClickEmailUs(dimensions, pageUrl)
          new FindAgentAnalyticsService(analyticsService).trackSubmitAgencyEnquiry(dimensions)
          return outcome
        }}
        addressee={agency.name ?? ''}
        shouldNavigateBack={shouldNavigateBack}
        containerStyle={containerStyle}
      />
    </View>
  )
}
