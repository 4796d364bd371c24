import { settings } from '#/platform/settings'

const { domainText } = settings

const affordabilityTooltip =
  "Affordability calculations are estimates only and subject to lender approval. Figures are based on your inputs and the property's estimated sale price from the sales agent."

export const listingTexts = {
  // Listings and developments
  accuracyMessage:
    'The accuracy meter shows how confident HEA are that the estimate is accurate. The accuracy level depends on how much data HEA has about the home and it’s attributes.\n • Low accuracy: HEA has less home data, so the estimated score is low.\n • Medium accuracy: HEA has some home data, so the estimated score is medium.\n • High accuracy: HEA has a lot of home data, so the estimated score is high.',
  affordabilityCloseToBudgetDescription:
    'Get an expert assessment to confirm exactly where you stand.',
  affordabilityCloseToBudgetTitle: 'This property is near your estimated limit ',
  affordabilityOfferReadyDescription:
    'You are offer ready based on your self-reported pre-approval limit.',
  affordabilityOfferReadyTitle: 'This property fits your pre-approved limit ',
  affordabilityOverBudgetDescription:
    'A broker can assess your unique situation. Speak to a broker and see if you can bridge the gap.',
  affordabilityOverBudgetTitle: 'Explore ways to increase your borrowing power ',
  affordabilityTooltipOfferReady:
    "Affordability calculations are estimates only and subject to lender approval. Figures are based on the pre-approval amount saved in your profile and the property's estimated sale price from the listing agent.",
  affordabilityWithinBudgetDescription:
    '*Calculations are estimates only and based on your inputs. Subject to lender approval.',
  affordabilityWithinBudgetTitle: 'This property has a price range within your budget* ',
  backToListing: 'Back to listing',
  brochure: 'Brochure',
  buildandpest: 'Building & Pest Report',
  bybCardInfo: `Before You Buy Australia Pty Ltd (BYB) is an independent provider of building and pest reports hosted on ${domainText}. ${domainText} takes no responsibility for the services provided by BYB. ${domainText} may receive a referrer fee if you purchase a report from them.`,
  bybDisclaimer:
    'Inspection reports are provided by independent suppliers. Pricing and availability may vary.',
  bybInfo: 'Make an informed decision with a comprehensive inspection report.',
  bybTermText: 'Learn more about Building & Pest Reports.',
  bybWhyChooseHeading: 'Why choose Before You Buy?',
  bybWhyChooseP1: 'The largest panel of inspectors in Australia',
  bybWhyChooseP2: 'An industry leading cash back offer',
  bybWhyChooseP3: 'All inspectors are independent and insured',
  bybWhyChooseP4: 'The inspector will answer any questions related to the report upon purchase',
  calculatePurchasePower: 'Calculate purchase power',
  contactTheAgent: 'Contact the agent',
  contactTheDeveloper: 'Contact the Developer',
  Continue: 'Continue',
  convencyingBottomText:
    "Learn about what's involved in conveyancing and what it's likely to cost.",
  convencyingHeadText: 'Get a free consultation and quote',
  CurrentScore: 'Current Score:',
  developmentLocation: 'Development Location',
  discoverProperty: 'Discover property planning, insights and trends.',
  DiscoverTheEnergyPerformanceOfThisHome: 'Discover the energy\nperformance of this home',
  displayLocation: 'Display suite address',
  downloadBrochure: 'Download Brochure',
  downloadReport: 'Download report',
  el: 'External Link 1',
  ell: 'External Link 2',
  enquirebutton: 'Enquire',
  enquireNow: 'Enquire now',
  expectedCompletion: 'Expected Completion',
  floorplan: 'Floorplan',
  highAccuracy: 'High accuracy',
  homeEnergy: 'Home Energy Efficiency Score',
  homeEnergyprovidedBy: 'Provided By',
  improveThisScore: 'improve this score',
  inspectionReportMsg: 'Inspection report coming soon for',
  Links: 'Links',
  lowAccuracy: 'Low accuracy',
  makeOffer: 'Make an Offer',
  mediumAccuracy: 'Medium accuracy',
  noBiddingOffer: 'Non binding offer',
  noBiddingOfferDescription:
    'Offers submitted will be non binding. This means your offer cannot become a legally-binding agreement, even if accepted and signed by the vendor.',
  noneOfTheseTimesSuit: 'None of these times suit?',
  outOfTen: 'out of 10',
  Priceguide: 'Price guide',
  propertyHistory: 'Property History',
  reportsFrom: 'Reports from',
  requestInspection: 'Request inspection',
  requestInspectionMsg: 'Request an inspection report for',
  seeHowTo: 'See how to',
  size: 'Size',
  stateAverage: 'State Average:',
  stateAverageMessage:
    'Properties with scores above the state average often feature solar, efficient appliances, quality insulation, and energy-smart heating or cooling; all of which boost comfort, value, and liveability.',
  statement: 'Statement of Information',
  strataReport: 'Strata Report',
  tour: '3D Tour',
  video: 'Video',
  WhatBehindTheScore: "What's behind\nthe score?",

  affordabilityTooltipWithinBudget: affordabilityTooltip,
  affordabilityTooltipCloseToBudget: affordabilityTooltip,
  affordabilityTooltipOverBudget: affordabilityTooltip,

  // Sections that listings and estimates share
  ageGroup: 'Age group: ',
  bushFire: 'Bushfire',
  childCare: 'Childcare',
  childCareDisclaimer:
    'Childcare data is provided by a third party and is subject to change. Halvo does not make any representations or warranties regarding the accuracy and/or completeness of this data and information. We recommend contacting child cares directly to verify information.',
  childCareInfo: 'Childcare Information',
  childCareServicesNearThisProperty: 'Childcare services near this property',
  detected: 'Detected',
  disclaimer: 'Disclaimer',
  educationInfo: 'Education Information',
  exploreSuburbProfile: 'Explore',
  flood: 'Flood',
  govDescriptionTextFirstHalf: 'is within the',
  govDescriptionTextSecondHalf: 'local government area',
  govSubDescriptionTextFirstHalf: 'This property is zoned for ',
  govSubDescriptionTextSecondHalf: ' land use.',
  heritage: 'Heritage',
  incomeRange: 'Income: ',
  meetTheNeighboursHeading: 'Meet the neighbours',
  notAvailable: 'Not available',
  notAvailableCurrently: 'Not available currently',
  notDetected: 'Not Detected',
  pastGrowthRentalTooltip: 'The percentage change in median rental price over the past 12 months.',
  pastGrowthSaleTooltip: 'The percentage change in median sale price over the past 12 months.',
  propertyDescription: 'Property Description',
  relevantDataPointDisclaimer:
    'Information shown is approximated based on best available data. Always do your own research or contact agent for more information. Halvo makes no guarantees on accuracy or completeness and accepts no liability for errors. This information is for general use only and is not financial or real estate advice.',
  rentalYieldTooltip:
    'Rental yield is the annual rent earned on a property as a percentage of the property’s market value.',
  suburbInfoText: 'See demographic, employment and income information for',
  zoned: 'Zoned',
  zoning: 'Zoning',
} as const
