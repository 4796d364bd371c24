import {
  getBrokerRedirectUrl,
  HomeLoanInquiryPageSource,
  redirectToBrokerPage,
} from '#/features/forms/brokers/home-loan-brokers'
import { FORM_NAMES } from '#/features/forms/form-names'
import { useBorrowingPowerUtils } from '#/features/web/use-borrowing-power-utils'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { WebLinks } from '#/theme/web-links'

/** Where a button leads: a page of the site, or whatever it opens in the app. */
export type Target = { url: string } | { open: () => void }

export const openPage = (url: string) =>
  NavigationService.navigate(RouteNames.commonWebView, { url })

/** The page where a call with a broker is booked, of either broker in turn. */
export const openBrokerPage = () => openPage(getBrokerRedirectUrl())

/** The app's own form for a broker. `isReported` counts what is sent among the home-loan events. */
export const openBrokerForm = ({ isReported }: { isReported: boolean }) =>
  NavigationService.navigate(RouteNames.formRenderer, {
    formId: FORM_NAMES.BROKER_ENQUIRY_FORM,
    formProps: {
      pageSource: HomeLoanInquiryPageSource.HOME_LOAN_PAGE,
      matomoDetails: {},
      brokerPage: redirectToBrokerPage(),
      isMatomoCommonCategory: isReported,
    },
  })

export function useOpenTarget() {
  const { navigateToBorrowingPowerCalculator } = useBorrowingPowerUtils()
  return (target: Target) => {
    if ('open' in target) return target.open()
    if (target.url !== WebLinks.borrowingPowerCalculatorLink) return openPage(target.url)
    // The calculator's page reports to the app, and what it comes to is kept.
    navigateToBorrowingPowerCalculator()
  }
}
