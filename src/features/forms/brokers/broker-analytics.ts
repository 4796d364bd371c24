import type { NumberedDimensions } from '#/analytics/dimensions'
import { customUrl } from '#/analytics/page-urls'
import { trackMatomoEvent, trackMatomoPageView } from '#/analytics/tracker'
import { AppStrings } from '#/theme/strings'

/** Of one of the home-loans page's categories. */
export const homeLoandPageView = (title: string, url: string) =>
  trackMatomoPageView({ customTitle: title, customUrl: url })

export const homeLoanRepaymentPageView = () =>
  trackMatomoPageView({
    customTitle: AppStrings.homeLoanRepaymentPageView,
    customUrl: customUrl.homeLoansRepaymentCalculator,
  })

export const homeLoanRepaymentCalculatorClick = (
  category: string,
  action: string,
  dimensions?: NumberedDimensions,
) =>
  trackMatomoEvent({
    customEventCategory: category,
    customEventAction: action,
    customInformation: dimensions,
    customUrl: customUrl.homeLoansRepaymentCalculator,
  })

type EnquiryReport = {
  name?: string
  phone?: string
  email?: string
  /** Whether the figures of the loan went along. */
  checkBoxes?: boolean
  /** What the user wants to do. */
  userAction?: string
}

export const getBrokerEnquiryDimensions = (enquiry: EnquiryReport): NumberedDimensions => ({
  ...(enquiry.name && { dimension18: enquiry.name }),
  ...(enquiry.phone && { dimension19: enquiry.phone }),
  ...(enquiry.email && { dimension20: enquiry.email }),
  ...(enquiry.checkBoxes !== undefined && { dimension22: enquiry.checkBoxes }),
  ...(enquiry.userAction && { dimension36: enquiry.userAction }),
})

type BrokerStep = { eventCategory: string; brokerName: string }

export const continueCalendarEvent = (step: BrokerStep) =>
  report(AppStrings.clickContinueToCalendar, step)

export const closeConfirmationModalEvent = (step: BrokerStep) =>
  report(AppStrings.clickCloseConfirmation, step)

const report = (action: string, { eventCategory, brokerName }: BrokerStep) =>
  trackMatomoEvent({
    customEventCategory: eventCategory,
    customEventAction: action,
    customEventName: brokerName,
  })
