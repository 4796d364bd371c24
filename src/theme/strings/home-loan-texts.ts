const equityPropertyValue =
  "This estimate is based on the property's last known sold price or an estimated property value from TOLV Dider estimates. If a price isn't available, we use the median price for the suburb."

export const homeLoanTexts = {
  // Calculators
  calculationDisclaimer2: 'Calculator disclaimer & assumptions',
  canIAffordThisProperty: 'Can I afford this property?',
  canIAffordThisPropertyDescription:
    'Wondering what you can afford? Explore your monthly repayments by adjusting the loan amount, interest rate, and term.',
  currentLoanBalance: 'Current loan balance',
  currentLoanBalanceDescription:
    'Enter the total outstanding balance you currently owe on your home loan.',
  deposit: 'Deposit',
  depositTooltipText:
    'This is the upfront money you contribute to buy the property. Keep in mind that other costs, like stamp duty, will also be paid from this amount. A deposit under 20% may also require Lenders Mortgage Insurance (LMI).',
  editButton: 'Edit',
  editLoanDetails: 'Edit loan details',
  equityDisclaimer:
    'An expert can break down the best products and rates to fund your next renovation, investment, or simplify your finances.',
  equityEstimateDescription:
    'Your usable equity is 80% of your current estimated market value minus your current loan balance.',
  equityPropertyValueDescriptionCommon: "Enter your property's estimated value.",
  estimatedPropertyValue: 'Estimated property value',
  estimatedRepayments: 'Estimated repayments',
  estimatedRepaymentTooltipText:
    'Estimates are based on your input, assume constant rates, exclude fees, assume no LMI and serve as a guide only.',
  estimatedUsableEquity: 'Estimated usable equity',
  expertAdvice: 'Ready to confirm your borrowing power?',
  expertAdviceDescription:
    'We assume standard assessment rates. Connect with an expert to see what a lender would approve for you and confirm your budget.',
  findBorrowingAmount: 'Find out how much you can really borrow.',
  getFreeExpertAdvice: 'Get free expert advice',
  interestOnly: 'Interest Only',
  interestOnlyLabel: 'Interest Only',
  interestOnlyTooltipDescription:
    'For a set period, you only repay the interest, not the principal.',
  interestRateLabel: 'Interest rate',
  interestRateTooltipTitle: "Based on the current RBA lenders' interest rates for owner occupiers:",
  interestRateTooltipTitleInvestment:
    "Based on the current RBA lenders' interest rates for investment:",
  investment: 'Investment',
  loanAmount: 'Loan amount',
  loanAmountTooltipText:
    'The amount you will need to borrow to buy the property. This is the estimated property value minus your deposit.',
  loanTermsLabel: 'Loan terms',
  loanTermsTooltipText: 'The number of years in which you plan to repay the loan.',
  maxBorrowingAmount: 'Your max borrowing power is',
  ownerOccupier: 'Owner occupier',
  principalAndInterest: 'Principal & Interest',
  principalAndInterestLabel: 'Principal & Interest',
  principalAndInterestTooltipDescription:
    'You repay both the amount borrowed (principal) and the interest together over the loan term.',
  propertyTypeLabel: 'Property type',
  propertyTypeTooltipText:
    'Rates and loan terms vary depending on whether you will live in the home (Owner Occupier) or rent it out (Investment).',
  propertyValue: 'Property value',
  propertyValueDescription:
    'We’ve used the agent’s listed price for this estimate. If a range is listed, the lower value is shown. If no price is provided, the suburb’s median is used.',
  repaymentTypeLabel: 'Repayment type',
  reviewYourEstimate: 'Review your estimate',
  updateTerms: 'Update terms',
  whatWouldItCostToOwnDescription:
    'Use this calculator to understand repayments based on the property value.',
  yearLabel: 'year',
  yearsLabel: 'years',

  equityPropertyValueDescription: equityPropertyValue,
  EquityCalculationTooltipText: equityPropertyValue,

  // Search by affordability
  adjustBudget: 'Adjust your budget, and we’ll update the map to show affordable suburbs',
  adjustBudgetDescription:
    'Adjust the slider or enter a value to set your minimum and maximum price range',
  affordabilityFilterDescription: 'Choose your property type and number of beds and bathrooms.',
  affordabilityFilterTitle: 'Share your property needs',
  affordabilitySearchHeaderDesc:
    "Share your budget and what's important to you, and we'll recommend areas that match",
  affordabilitySearchHeaderTitle: 'Affordable Suburbs Matched to Your Budget',
  affordabilitySearchMapInfo: 'Use the map to explore and select',
  affordabilitySearchSuburbs: 'Search by suburb or use the map to zoom in and out',
  currentMarketPriceRangeText: 'Current market price range',
  entry: 'Entry',
  highEnd: 'High end',
  marketPerformanceTitle: 'Market performance',
  median: 'Median',
  monthlyRepaymentsBasedOn: 'Monthly repayments based on:',
  mortgageRepaymentsBasedOnSuburbMedian: 'Mortgage repayments based on suburb median',
  moveThisSliderToSetBudget: 'Move this slider to set your budget',
  nextText: 'Next',
  noSearchResults: 'No matches found — Please try searching again',
  pickStateDescription: 'First, pick the state you want to search in.',
  rentalPerformanceTitle: 'Rental performance',
  resetTitle: 'Reset',
  selectYourPreferredLocation: 'Select your preferred location',
  showMeProperty: 'Show me properties',
  surroundingAffordableSuburbs: 'Surrounding affordable suburbs',
  tellUsBudget: 'Tell us your budget',
  tellUsState: 'Tell us your preferred location',
  yourBudget: 'Your budget',

  // Home loans and finances
  borrowingAmountTitle: 'Not sure how much you can borrow?',
  borrowingPowerEstimate2: 'Borrowing power estimate',
  doYouHavePreApproval: 'Do you have pre-approval?',
  doYouHavePreApprovalDescription: 'This helps us highlight homes that match your budget.',
  helpfulToolsForHomeOwners: 'Helpful tools for homeowners',
  homeLoanHeaderSubText:
    "Whether you're stepping onto the property ladder or growing your portfolio, we'll help you understand your options and connect you with the right people to make this a reality.",
  homeLoanHeaderText: 'What are you looking to buy?',
  homeLoanQuestDescription:
    'Find straightforward answers to common queries about deposits, repayments, equity, and more. All in one easy-to-read place.',
  homeLoanQuestHeading: 'Have a question about home loans?',
  homeLoanViewFaqs: 'View the FAQs',
  mobile: 'Mobile',
  myDetails: 'My details',
  myFinances: 'My finances',
  preApprovalExpiry: 'Pre-approval expiry',
  preApprovalStatus: 'Pre-approval status',
  preApprovedAmount: 'Pre-approved amount',
  purchasePowerEstimate: 'Purchase power estimate',
  recalculate: 'Re-calculate',
  repaymentCalcallExpertsHeading: 'Not sure where to start?',
  saveChanges: 'Save changes',
  toolsAndCalculators: 'Tools & Calculators',
  yourEstimatedEquity: 'Your estimated equity',
} as const
