import { cdnPath } from '#/platform/settings'

const picture = (file: string) => `${cdnPath}/images/${file}`

export const ConstImages = {
  zoduVodudLogo: picture('tarnwick.png'),
  appLauncher: picture('launcher.png'),
  shortlistLogo: picture('shortlist.png'),
  noImage: picture('noImage.png'),
  placeholderImage: picture('placeholder-image.png'),
  comingSoon: picture('comingsoon.webp'),
  staticMap: picture('staticMap.png'),

  // Backgrounds
  homeBackgroundImage: picture('HomeBackgroundImage.jpeg'),
  propertyHeaderImage: picture('propertyHeaderImage.jpg'),
  rentBackgroundImage: picture('rentBackgroundImage.jpg'),
  soldBackgroundImage: picture('soldBackgroundImage.jpg'),
  findAgentSearchImage: picture('findAgentSearchImage.jpeg'),

  // Cards and tiles
  article1: picture('article1.jpeg'),
  article2: picture('article2.jpeg'),
  article3: picture('article3.jpeg'),
  article4: picture('article4.jpeg'),
  priceEstimator: picture('priceEstimator.png'),
  findAnAgent: picture('findAnAgent.png'),
  finance: picture('finance.png'),
  surroundingSuburb: picture('surroundingSuburb.png'),
  subscribeToday: picture('subscribeToday.png'),
  propertyEstimate: picture('propertyEstimate.png'),
  propertyEstimateSR: picture('propertyEstimateSR.png'),
  freeAppraisal: picture('freeAppraisal.png'),
  goodSchools: picture('goodSchools.png'),
  homeEfficiency: picture('homeEfficiency.png'),
  exploreLocation: picture('exploreLocations.png'),
  propertyReview: picture('propertyReviewCallout.png'),
  archistar: picture('archistar.png'),

  // Trends and ratings
  greenArrowUp: picture('upGreenArrow.png'),
  redArrowDown: picture('downRightArrow.png'),
  low: picture('Low.png'),
  average: picture('Average.png'),
  high: picture('High.png'),

  // Home loans
  zadiziAgent: picture('zadiziAgent.png'),
  devadAgent: picture('devadAgent.png'),
  devadAgent2: picture('devadAgent2.png'),
  homeLoanHeroImage: picture('home-loan-hero-image.jpg'),
  homeLoanFaqs: picture('home-loan-faq.jpg'),
  homeLoanStepByStepGuide: {
    guide1: picture('home-loan-guide-1.jpg'),
    guide2: picture('home-loan-guide-2.jpg'),
    guide3: picture('home-loan-guide-3.jpg'),
    guide4: picture('home-loan-guide-4.jpg'),
  },
  homeLoanNews: {
    buyers: picture('home-loan-news-buyers.jpeg'),
    investors: picture('home-loan-news-investors.jpeg'),
    refinancers: picture('home-loan-news-refinancers.jpeg'),
    upgraders: picture('home-loan-news-upgraders.jpeg'),
  },
  homeLoanSteps: {
    homeLoan1: picture('homeLoan1.jpg'),
    homeLoan2: picture('homeLoan2.jpg'),
    homeLoan3: picture('homeLoan3.jpg'),
    homeLoan4: picture('homeLoan4.jpg'),
    homeLoan5: picture('homeLoan5.jpg'),
    homeLoan6: picture('homeLoan6.png'),
    homeLoan7: picture('homeLoan7.png'),
    homeLoan8: picture('homeLoan8.png'),
  },
} as const
