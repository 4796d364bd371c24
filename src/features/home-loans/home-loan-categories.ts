/*
 * Gathers the texts, pictures and tracker data that depend on what a loan is for. The four
 * category values are the keys that tie it together: a chosen category selects its entry in the
 * lookup tables, directly or through the two small functions. The tables are typed as complete
 * records, so a new category does not compile until each of them has an entry. The list of
 * categories is a plain array without that check and has to be extended by hand.
 */
import { customUrl } from '#/analytics/page-urls'
import { ConstImages } from '#/theme/device-constants'

/** What a loan is for. */
export const HomeLoanCategory = {
  FirstHome: 'first-home',
  NextHome: 'next-home',
  Investment: 'investment',
  Refinance: 'refinance',
} as const
/**
 * The union of the four strings, taken from the object above so that the two cannot drift apart.
 * Type and object may share a name because TypeScript keeps types and values apart, and one import
 * brings both.
 */
export type HomeLoanCategory = (typeof HomeLoanCategory)[keyof typeof HomeLoanCategory]

/**
 * What a list of choices and the header above the steps need to know of a category.
 */
export type HomeLoanCategoryInfo = {
  /**
   * Leads from an entry of the list to the records below, and to the steps, guides and questions,
   * which use the same keys.
   */
  key: HomeLoanCategory
  /**
   * Worded as the user's own answer, unlike the title, which addresses the user.
   */
  label: string
  /** Above the steps. */
  title: string
  subtitle: string
}

/**
 * An array and not a record, because it has an order. Each category occurs once, and the compiler
 * would not notice one that is left out or repeated.
 */
export const HOME_LOAN_CATEGORIES: readonly HomeLoanCategoryInfo[] = [
  {
    key: HomeLoanCategory.FirstHome,
    label: 'My first home',
    title: 'Your path to homeownership',
    subtitle:
      'Follow these steps to understand your budget, get pre-approved, and find your first home.',
  },
  {
    key: HomeLoanCategory.NextHome,
    label: 'My next home',
    title: 'Plan your upgrade or move',
    subtitle:
      'Follow these steps to understand your equity, calculate your budget, and find your next home.',
  },
  {
    key: HomeLoanCategory.Investment,
    label: 'An investment property',
    title: 'Build your investment portfolio',
    subtitle:
      'Follow these steps to assess your position, calculate your capacity, and find your next investment.',
  },
  {
    key: HomeLoanCategory.Refinance,
    label: 'Refinance my home',
    title: 'Find a better deal',
    subtitle:
      'Follow these steps to understand your current position and explore better refinancing options.',
  },
]

/**
 * Unlike the category's info above, a card has no key of its own, as the record that holds it
 * supplies one.
 */
type CategoryCard = { image: string; title: string; description: string; buttonTitle: string }

/**
 * Read once when the module loads, so the image constants must be complete by then. The steps of a
 * next home use the fourth picture too.
 */
const { guide1, guide2, guide3, guide4 } = ConstImages.homeLoanStepByStepGuide

/**
 * Looked up by category, so the order of the entries has no meaning here.
 */
export const HOME_LOAN_CATEGORY_CARDS: Readonly<Record<HomeLoanCategory, CategoryCard>> = {
  [HomeLoanCategory.FirstHome]: {
    image: guide1,
    title: 'Your first home is closer than you think',
    description:
      'First-home schemes and grants can bring your purchase forward by years. Knowing what you qualify for, how much deposit you need and how pre-approval works puts you in charge. Our brokers specialise in first-home buyers and walk you through every step.',
    buttonTitle: 'Get expert advice',
  },
  [HomeLoanCategory.NextHome]: {
    image: guide2,
    title: 'Ready to make your next move?',
    description:
      'Upsizing, downsizing or moving somewhere new all start with knowing your numbers. Your equity and your income together decide how much you can borrow. A broker helps you line up the sale of one home with the purchase of the other.',
    buttonTitle: 'Get expert advice',
  },
  [HomeLoanCategory.Investment]: {
    image: guide3,
    title: 'Building your wealth through property',
    description:
      'The right loan structure matters as much as the right property. It shapes your cash flow, your tax benefits and the yield that is left in the end. Talk to a specialist in investor lending before you commit.',
    buttonTitle: 'Get expert advice',
  },
  [HomeLoanCategory.Refinance]: {
    image: guide4,
    title: 'Could you be getting a better deal?',
    description:
      'A slightly lower rate can save you thousands over the life of your loan. Refinancing makes sense when the savings outweigh the cost of switching. A broker compares the market and tells you whether now is the time.',
    buttonTitle: 'Get in touch with a broker',
  },
}

/**
 * Title, subtitle and button are all required. The title is the same for every category, the other
 * two come from the table below.
 */
export type Banner = { title: string; subtitle: string; buttonText: string }

/** Offers a broker's help, below the steps. */
export const getFreeExpertAdviceBanner = (category: HomeLoanCategory): Banner => ({
  title: 'Ready to turn these steps into a plan?',
  ...advice[category],
})

/**
 * Leaves out the title on purpose of the type: the spread in the function above comes after the
 * shared title, and an entry with a title of its own would replace it. The table may stand below
 * that function because it is read only when the function is called.
 */
const advice: Readonly<Record<HomeLoanCategory, Omit<Banner, 'title'>>> = {
  [HomeLoanCategory.FirstHome]: {
    subtitle:
      'A mortgage broker simplifies your first purchase: they confirm your true budget and borrowing power, find the grants you can claim and arrange your pre-approval.',
    buttonText: 'Get free expert advice',
  },
  [HomeLoanCategory.NextHome]: {
    subtitle:
      'A mortgage broker shows you how to use your equity, coordinates buying with selling and chooses the right loan structure for your next home.',
    buttonText: 'Speak to an expert',
  },
  [HomeLoanCategory.Investment]: {
    subtitle:
      'A mortgage broker compares borrowing strategies, works out what they mean for your cash flow and knows which lenders favour investors.',
    buttonText: 'Get free expert advice',
  },
  [HomeLoanCategory.Refinance]: {
    subtitle:
      'A mortgage broker compares hundreds of loans to find a more competitive rate, works out your total savings and handles the switch for you.',
    buttonText: 'Get free rate check',
  },
}

/** How a category appears to the tracker. */
export const getHomeLoanPageTitle = (category: HomeLoanCategory) => pageViews[category]

/**
 * Each category reports an address of its own, and the first home takes the general one for home
 * loans. The function above hands out the entry itself, not a copy, so callers share one object.
 */
const pageViews: Readonly<Record<HomeLoanCategory, { title: string; url: string }>> = {
  [HomeLoanCategory.FirstHome]: {
    title: 'Home Loan Page - My First Home',
    url: customUrl.homeLoan,
  },
  [HomeLoanCategory.NextHome]: {
    title: 'Home Loan Page - My Next Home',
    url: customUrl.homeLoanNextHome,
  },
  [HomeLoanCategory.Investment]: {
    title: 'Home Loan Page - An Investment Property',
    url: customUrl.homeLoanInvestment,
  },
  [HomeLoanCategory.Refinance]: {
    title: 'Home Loan Page - Refinance My Home',
    url: customUrl.homeLoanRefinaceMyHome,
  },
}
