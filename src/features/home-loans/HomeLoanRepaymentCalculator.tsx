import { useSharedService } from '#/core'
import { RepaymentCalculator } from '#/features/calculators/RepaymentCalculator'
import { homeLoanRepaymentPageView } from '#/features/forms/brokers/broker-analytics'
import { HomeLoanInquiryPageSource } from '#/features/forms/brokers/home-loan-brokers'
import { useBorrowingPowerUtils } from '#/features/web/use-borrowing-power-utils'
import { AppStrings } from '#/theme/strings'
import { CalculatorPage } from './CalculatorPage'
import { REPAYMENT_CALCULATOR_HELPFUL_TOOL_CARDS } from './calculator-tools'
import { HomeLoanCategory } from './home-loan-categories'
import { HOME_LOAN_FAQS } from './home-loan-questions'

/** The price that the page opens with. */
const usualPrice = 600_000

const reportView = () => {
  homeLoanRepaymentPageView()
}

export function HomeLoanRepaymentCalculator() {
  const { repaymentCalculatorService } = useSharedService()
  const { navigateToBorrowingPowerCalculator } = useBorrowingPowerUtils()
  return (
    <CalculatorPage
      reportView={reportView}
      toolsHeading={AppStrings.repaymentCalcallExpertsHeading}
      tools={REPAYMENT_CALCULATOR_HELPFUL_TOOL_CARDS}
      questions={HOME_LOAN_FAQS[HomeLoanCategory.FirstHome]}
    >
      <RepaymentCalculator
        pageSource={HomeLoanInquiryPageSource.HOME_LOAN_PAGE}
        calculationDetails={{
          ...repaymentCalculatorService.getDefaultCalculatorValues(),
          propertyPrice: usualPrice,
        }}
        onNavigateToBorrowingPower={navigateToBorrowingPowerCalculator}
        isMatomoCommonCategory
      />
    </CalculatorPage>
  )
}
