import { useState } from 'react'
import { useSharedService } from '../contexts'

/** How a form asks for consent to marketing, as its e-mail is typed and its enquiry is sent. */
export function usePrivacyOptIn() {
  const { PrivacyOptInUseCase: consent, subscriberService } = useSharedService()
  const [optInConcernData, setOptInConcernData] = useState(() =>
    consent.execute({ email: subscriberService.getUser().email, isEnquirySubmitted: false }),
  )

  const onEmailBlur = (email?: string) =>
    setOptInConcernData(consent.execute({ email, isEnquirySubmitted: false }))

  const handlePrivacyOpt = (email?: string) =>
    setOptInConcernData(consent.execute({ email, isEnquirySubmitted: true }))

  return { optInConcernData, onEmailBlur, handlePrivacyOpt }
}
