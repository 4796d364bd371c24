import type { EventDimensions } from '#/analytics/events'
import { isRefusal } from '#/shell/refusal'
import { EToastMsg } from '../enums'
import { messageOf } from '../failures'
import type { ToasterPort } from '../ports'
import type { SendEnquiryRepositoryImpl } from './agent-repositories'
import type { FindAgentAnalyticsService } from './find-agent-analytics'
import type {
  AgencyEnquiryBody,
  AgentAgencyAppraisalBody,
  AgentEnquiryBody,
  AppraisalAnswer,
  OrbelAppraisalBody,
} from './records'

const enquiryNotSent = 'Failed to send enquiry. Please try again later.'

/** Waits for an answer. The user hears of a failure, and so does the caller. */
async function answerOf<Answer>(
  request: Promise<Answer>,
  toasterService: ToasterPort,
  getMessage: (problem: unknown) => string,
): Promise<Answer> {
  try {
    return await request
  } catch (problem) {
    toasterService.customToaster(getMessage(problem), 'error')
    throw problem
  }
}

const whyNoEnquiry = (problem: unknown) => messageOf(problem) ?? enquiryNotSent
const whyNoAppraisal = () => EToastMsg.appraisalInquiryFailed

/** Asks for an appraisal by any agency around. */
export class SendAppraisalUseCase {
  constructor(
    private readonly repository: Pick<SendEnquiryRepositoryImpl, 'sendAppraisal'>,
    private readonly toasterService: ToasterPort,
  ) {}

  execute(body: OrbelAppraisalBody): Promise<AppraisalAnswer> {
    return answerOf(this.repository.sendAppraisal(body), this.toasterService, whyNoAppraisal)
  }
}

/** Asks one agent or agency for an appraisal. */
export class SendAgentAgencyAppraisalUseCase {
  constructor(
    private readonly repository: Pick<SendEnquiryRepositoryImpl, 'sendAgentAgencyAppraisal'>,
    private readonly toasterService: ToasterPort,
    private readonly analytics: Pick<FindAgentAnalyticsService, 'trackSubmitFreeAppraisal'>,
  ) {}

  async execute(
    body: AgentAgencyAppraisalBody,
    dimensions?: EventDimensions,
    category?: string,
  ): Promise<AppraisalAnswer> {
    const request = this.repository.sendAgentAgencyAppraisal(body)
    const answer = await answerOf(request, this.toasterService, whyNoAppraisal)
    if (!isRefusal(answer)) this.analytics.trackSubmitFreeAppraisal(dimensions, undefined, category)
    return answer
  }
}

export class SendAgencyEnquiryUseCase {
  constructor(
    private readonly repository: Pick<SendEnquiryRepositoryImpl, 'sendAgencyEnquiry'>,
    private readonly toasterService: ToasterPort,
  ) {}

  execute(body: AgencyEnquiryBody): Promise<unknown> {
    return answerOf(this.repository.sendAgencyEnquiry(body), this.toasterService, whyNoEnquiry)
  }
}

export class SendAgentEnquiryUseCase {
  constructor(
    private readonly repository: Pick<SendEnquiryRepositoryImpl, 'sendAgentEnquiry'>,
    private readonly toasterService: ToasterPort,
    private readonly analytics: Pick<FindAgentAnalyticsService, 'trackClickContactAgent'>,
  ) {}

  async execute(
    body: AgentEnquiryBody,
    dimensions?: EventDimensions,
    url?: string,
  ): Promise<unknown> {
    const request = this.repository.sendAgentEnquiry(body)
    const answer = await answerOf(request, this.toasterService, whyNoEnquiry)
    if (!isRefusal(answer)) this.analytics.trackClickContactAgent(dimensions, url)
    return answer
  }
}
