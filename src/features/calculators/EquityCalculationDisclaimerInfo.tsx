import { CalculationDisclaimer } from './CalculationDisclaimer'

/** What the equity calculator's figures are worth. */
export const EquityCalculationDisclaimerInfo = () => (
  <CalculationDisclaimer paragraphs={paragraphs} />
)

const paragraphs = [
  'The equity calculator provided on this website is for informational and illustrative purposes only and should only be used as a guide only.',
  'The results generated are estimates based on the property value and loan amount you provide, as well as a standard 80% LVR (Loan to Value Ratio) assumption. These calculations do not take into account lender-specific eligibility criteria, your objectives, financial situation, or personal circumstances. The usable equity amount shown is not an offer of credit.',
  'Halvo makes no representation, warranty or guarantee, whether express or implied, that the information provided is complete, accurate or reliable. The calculator is not intended to be your sole source of information when making a financial decision. Consider seeking advice from a licensed financial professional before entering into any legal or financial commitment.',
]
