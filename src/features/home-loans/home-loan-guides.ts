/*
 * Lists the articles offered for each loan category, with a heading and a short introduction to
 * each group. The addresses come from the shared web links, while the pictures are built here from
 * a file name. Everything is put together once, when the module loads, and a screen only has to
 * look up its category.
 */
import { apiConstants } from '#/shell/configuration'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { HomeLoanCategory } from './home-loan-categories'

/**
 * One article. Both addresses are finished strings, so whoever shows an item needs no knowledge of
 * how the picture's path is made.
 */
type GuideItem = { title: string; url: string; image: string }

/**
 * A group of articles as one category shows it. It does not name its category, which is known only
 * from the key it is stored under.
 */
export type HomeLoanGuideSection = {
  /**
   * Heading of the whole group, not to be confused with the title that each article has.
   */
  title: string
  description: string
  /**
   * In the order given below. Each of the four categories has four articles at present, but the
   * type does not fix that number, nor does it rule out an empty list.
   */
  items: readonly GuideItem[]
}

/**
 * Takes the bare name of a file, without folder or extension: 'upgrading' gives an address that
 * ends in "upgrading.jpg". Nothing is inserted between "news", the resolution and the name, so any
 * separator there has to be part of the resolution constant. The name goes in unencoded, which is
 * why the names below keep to lower-case letters and hyphens. This helper must stay above the
 * table, because the table calls it while the module loads, when a constant declared further down
 * could not be read yet.
 */
const picture = (file: string) =>
  `${apiConstants.imagePath}/news${AppStrings.imageResolution300}${file}.jpg`

/** Articles of the site, by what a loan is for. */
export const STEP_BY_STEP_GUIDE: Readonly<Record<HomeLoanCategory, HomeLoanGuideSection>> = {
  [HomeLoanCategory.FirstHome]: {
    title: 'Step-by-step home buying guides',
    description: 'Take the guesswork out of buying your first home.',
    items: [
      {
        title: 'A guide to buying your first home',
        url: WebLinks.homeLoanGuideFirstHome,
        image: picture('buying-your-first-home'),
      },
      {
        title: 'Increase your borrowing power',
        url: WebLinks.homeLoanBorrowingIncrease,
        image: picture('boost-your-borrowing-power'),
      },
      {
        title: 'First home buyer guarantee',
        url: WebLinks.homeLoanBuyerGuarantee,
        image: picture('first-home-guarantee'),
      },
      {
        title: 'First Home buyer cap',
        url: WebLinks.homeLoanBuyerCap,
        image: picture('first-home-buyer-cap'),
      },
    ],
  },
  [HomeLoanCategory.NextHome]: {
    title: 'Guides & insights to help with your next purchase',
    description:
      'Expert tips, step-by-step guides, and deep insights to help you buy your next home.',
    items: [
      {
        title: 'A guide to upgrading',
        url: WebLinks.homeLoanGuideUpgrading,
        image: picture('upgrading'),
      },
      {
        title: 'A guide to downsizing',
        url: WebLinks.homeLoanGuideDownsizing,
        image: picture('downsizing'),
      },
      {
        title: 'Home loans: What can you afford?',
        url: WebLinks.homeLoanWhatYouAfford,
        image: picture('what-can-you-afford'),
      },
      {
        title: 'What to do after you win at auction',
        url: WebLinks.homeLoanAtAuction,
        image: picture('after-you-win-at-auction'),
      },
    ],
  },
  [HomeLoanCategory.Investment]: {
    title: 'Essential investment guides',
    description: 'What every investor should know before, during and after the purchase.',
    items: [
      {
        title: 'A guide to property investing',
        url: WebLinks.homeLoanGuidePropertyInvesting,
        image: picture('property-investing'),
      },
      {
        title: 'Is real estate the best investment?',
        url: WebLinks.homeLoanGuidePropertyBestInvesting,
        image: picture('best-investment'),
      },
      {
        title: 'Why landlords insurance is essential',
        url: WebLinks.homeLoanGuideInsuranceEssential,
        image: picture('landlords-insurance'),
      },
      {
        title: "Where is Australia's most undervalued property hotspot?",
        url: WebLinks.homeLoanGuidepropertyhotspot,
        image: picture('undervalued-hotspot'),
      },
    ],
  },
  [HomeLoanCategory.Refinance]: {
    title: 'Refinancing resources',
    description: 'Top tips to help you save on your refinancing',
    items: [
      {
        title: 'A guide to refinancing',
        url: WebLinks.homeLoanGuideRefinancing,
        image: picture('refinancing'),
      },
      {
        title: 'A smarter holiday investment? Why boutique hotels now deliver',
        url: WebLinks.homeLoanOvercomingBankBarriers,
        image: picture('boutique-hotels'),
      },
      {
        title: 'Scrooge RBA rate freeze as Aussies battle cost of living crunch at Christmas.',
        url: WebLinks.homeLoanWhyDoINeedOne,
        image: picture('rate-freeze'),
      },
      {
        title: 'Rents rocket while vacancy vanishes',
        url: WebLinks.homeLoanRentsRocket,
        image: picture('rents-rocket'),
      },
    ],
  },
}
