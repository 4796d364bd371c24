import { isRefusal } from '#/shell/refusal'
import { EToastMsg } from '../enums'
import { messageOf } from '../failures'
import type { ToasterPort } from '../ports'
import type { ListingSrRepositoryImpl } from '../search/listing-sr-repository'
import { type AgentEnquiryInput, SendEnquiryMapper } from './send-enquiry-mapper'

/** Sends a listing's agent an enquiry. */
export class SendEnquiryUseCase {
  constructor(
    private readonly listingSrRepository: Pick<ListingSrRepositoryImpl, 'postEnquiryToAgent'>,
    private readonly toasterService: ToasterPort,
  ) {}

  /** Whether it was sent. */
  async execute(input: AgentEnquiryInput): Promise<boolean> {
    const body = SendEnquiryMapper.toApiData(input)
    const answer = await this.listingSrRepository.postEnquiryToAgent(body)
    const { message, err } = answer
    if (err || isRefusal(answer)) {
      const reason = messageOf(err) || message || EToastMsg.somethingWrongTryLater
      this.toasterService.customToaster(reason, err ? 'error' : 'refusal')
      return false
    }
    this.toasterService.customToaster(EToastMsg.enquirySent, 'success')
    return true
  }
}

declare module '#/core/registry' {
  interface Services {
    SendEnquiryUseCase: SendEnquiryUseCase
  }
}
