import { customUrl } from '#/analytics/page-urls'
import { EquityCalculator } from '#/features/calculators/EquityCalculator'
import {
  equityCalculatorClick,
  homeLoanEquityPageView,
} from '#/features/calculators/equity-analytics'
import { AppStrings } from '#/theme/strings'
import { CalculatorPage } from './CalculatorPage'
import { EQUITY_CALCULATOR_HELPFUL_TOOL_CARDS } from './calculator-tools'
import { HOME_EQUITY_CALCULATOR_FAQS } from './home-loan-questions'

const reportView = () => {
  homeLoanEquityPageView()
}

const report = (action: string) =>
  equityCalculatorClick(AppStrings.common, action, {}, customUrl.homeLoansEquityCalculator)

export const HomeLoanEquityCalculator = () => (
  <CalculatorPage
    reportView={reportView}
    toolsHeading={AppStrings.helpfulToolsForHomeOwners}
    tools={EQUITY_CALCULATOR_HELPFUL_TOOL_CARDS}
    onPressTool={({ matomoEventAction = '' }) => report(matomoEventAction)}
    questions={HOME_EQUITY_CALCULATOR_FAQS}
  >
    <EquityCalculator
      isStandalonePage
      onFirstTimeInteraction={() => report(AppStrings.equityCalculatorInteraction)}
      onClickExpertAdvice={() => report(AppStrings.clickEquityCalculatorExpertAdvice)}
    />
  </CalculatorPage>
)
