import { SendAppraisalUseCase, SendEnquiryRepositoryImpl, useSharedService } from '#/core'
import { AppStrings } from '#/theme/strings'
import { AppraisalRequest } from './AppraisalRequest'
import { getOrbelAppraisal } from './appraisal-request'

/** Asks any agency around for an appraisal. */
export function BasicAppraisalForm() {
  const { httpService, configService, toasterService } = useSharedService()
  return (
    <AppraisalRequest
      eventName="/BasicAppraisalForm/handleSubmitAppraisal"
      description={AppStrings.appraisalRequestDescription}
      send={(values, visitor) =>
        new SendAppraisalUseCase(
          new SendEnquiryRepositoryImpl(httpService, configService),
          toasterService,
        ).execute(getOrbelAppraisal(values, visitor))
      }
      sentText="Your request has been sent to a local agency."
    />
  )
}
