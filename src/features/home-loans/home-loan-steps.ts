/*
 * Defines the steps that lead to a loan, per category: the texts, the picture and what the button
 * of each step opens. The targets are declared once at the top and shared between categories, so a
 * changed destination applies wherever it is used. Some are web addresses, others functions that
 * navigate inside the app and run only on a press. The stepper takes one category's list and turns
 * each entry into a numbered circle and a page.
 */
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { ConstImages } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { HomeLoanCategory } from './home-loan-categories'
import { openBrokerForm, type Target } from './targets'

/**
 * One step, shown in two places: the title in the row of numbers, the rest on the step's page. The
 * number is not stored, as it follows from the position in the list.
 */
export type HomeLoanStep = {
  /** Under the step's number. */
  title: string
  /**
   * The large text of the page. It says what the user gets from the step, where the title names
   * the task.
   */
  heading: string
  description: string
  /**
   * Caption of the button that opens the target. The two are set separately, so a step that gets
   * another target may need another caption.
   */
  cta: string
  /**
   * Either an address or a function. The stepper hands it on without looking into it.
   */
  target: Target
  /**
   * Used as the uri of the picture, so it has to be a string and not the result of a require.
   */
  image: string
}

/**
 * Used for a first home, a next home and an investment, but not for refinancing.
 */
const borrowingPower: Target = { url: WebLinks.borrowingPowerCalculatorLink }
const purchasePower: Target = { url: WebLinks.purchasingPowerCalculatorLink }
/**
 * Serves two purposes: estimating the repayments for a first home, and comparing rates when
 * refinancing.
 */
const repayments: Target = {
  open: () => NavigationService.navigate(RouteNames.homeLoanRepaymentCalculator),
}
/**
 * For those who own a property already, so the steps for a next home and for an investment begin
 * with it.
 */
const equity: Target = {
  open: () => NavigationService.navigate(RouteNames.homeLoanEquityCalculator),
}
/**
 * Refinancing starts here with the value of the home, where the other owners start with the equity
 * calculator.
 */
const estimate: Target = { open: () => NavigationService.navigate(RouteNames.priceListingSearch) }
/**
 * The one target that all four categories share. The arrow is needed to pass the option, and to
 * open the form on a press instead of while this module loads.
 */
const broker: Target = { open: () => openBrokerForm({ isReported: false }) }
/** Takes the place of the page, from which nobody needs to come back to the home tab. */
const search: Target = {
  // The parameters are nested like the navigators: the outer screen picks the tab, the inner one
  // the screen within that tab. Replacing drops the current page from the stack, where navigating
  // would have kept it to go back to.
  open: () =>
    NavigationService.replace(RouteNames.appStackTab, {
      screen: RouteNames.tabDiscover,
      params: { screen: RouteNames.homeScreen },
    }),
}

/**
 * Pictures are reused across categories where the steps are alike, for example the same one for
 * each borrowing power step.
 */
const { homeLoanSteps: pictures } = ConstImages

/**
 * The order within a list is the order of the pages and gives the numbers, so moving an entry
 * renumbers the steps. Refinancing has three steps and the other categories five, which is also as
 * many as the stepper has number words for. Titles must differ within a list, because the stepper
 * uses them as keys, but may recur in another category, as "Calculate borrowing power" does. They
 * get at most two lines below their circle, so keep them short. The record type demands a list for
 * every category, though not that it has any steps.
 */
export const HOME_LOAN_PARALLAX_STEPS: Readonly<Record<HomeLoanCategory, readonly HomeLoanStep[]>> =
  {
    [HomeLoanCategory.FirstHome]: [
      {
        title: 'Work out your budget',
        heading: 'Calculate what you can borrow',
        description:
          'Enter your income and expenses to see your borrowing power, the starting point of every budget.',
        cta: AppStrings.calculateBorrowingPower,
        target: borrowingPower,
        image: pictures.homeLoan1,
      },
      {
        title: 'Understand total costs',
        heading: 'Find your max purchase price',
        description:
          'Add stamp duty and first-home concessions to see your true budget and the costs to pay upfront.',
        cta: 'Calculate purchase power',
        target: purchasePower,
        image: pictures.homeLoan2,
      },
      {
        title: 'Estimate your repayments',
        heading: 'See your monthly costs',
        description:
          'Try different prices and interest rates to find repayments that you are comfortable with.',
        cta: 'Calculate repayments',
        target: repayments,
        image: pictures.homeLoan3,
      },
      {
        title: 'Get pre-approved',
        heading: "Don't miss out on FHB incentives",
        description:
          'A broker checks which grants and exemptions you can claim, confirms your budget, compares lenders and secures your pre-approval.',
        cta: 'Contact a broker',
        target: broker,
        image: pictures.homeLoan4,
      },
      {
        title: 'Start your search',
        heading: 'Find your first home',
        description: 'You know your budget. Now search for the properties that match it.',
        cta: 'Search properties',
        target: search,
        image: pictures.homeLoan5,
      },
    ],
    [HomeLoanCategory.NextHome]: [
      {
        title: 'Check your equity position',
        heading: 'See what you can access',
        description:
          'Find out what your current property is worth and how much equity you can put towards the next one.',
        cta: 'Track property and equity',
        target: equity,
        image: pictures.homeLoan6,
      },
      {
        title: 'Calculate borrowing power',
        heading: 'Work out your total budget',
        description: 'See how far your equity and further lending go when you combine them.',
        cta: AppStrings.calculateBorrowingPower,
        target: borrowingPower,
        image: pictures.homeLoan1,
      },
      {
        title: 'Determine purchase power',
        heading: 'Know your maximum price',
        description:
          'Your savings and deposit, less stamp duty and LMI, give the highest price you can pay.',
        cta: 'Calculate purchase power',
        target: purchasePower,
        image: pictures.homeLoan2,
      },
      {
        title: 'Get expert advice',
        heading: 'Speak to a broker',
        description:
          'A broker explains your loan options, bridging finance and the budget of buying and selling at once.',
        cta: AppStrings.getFreeExpertAdvice,
        target: broker,
        image: ConstImages.homeLoanStepByStepGuide.guide4,
      },
      {
        title: 'Search for properties',
        heading: 'Find your next home',
        description: 'Browse the properties that are within your budget.',
        cta: 'Search properties',
        target: search,
        image: pictures.homeLoan5,
      },
    ],
    [HomeLoanCategory.Investment]: [
      {
        title: 'Assess your equity',
        heading: 'Calculate equity you can unlock',
        description:
          'See how much equity you could release by refinancing the properties you already own.',
        cta: 'Check equity position',
        target: equity,
        image: pictures.homeLoan6,
      },
      {
        title: 'Calculate borrowing power',
        heading: 'Determine investment lending',
        description: 'Find out how much lenders would allow you for an investment property.',
        cta: AppStrings.calculateBorrowingPower,
        target: borrowingPower,
        image: pictures.homeLoan1,
      },
      {
        title: 'Work out total budget',
        heading: 'Know your investment limit',
        description: 'Your equity and your borrowing capacity together give your maximum budget.',
        cta: 'Calculate purchase power',
        target: purchasePower,
        image: pictures.homeLoan2,
      },
      {
        title: 'Get specialist advice',
        heading: 'Speak to an expert',
        description:
          'A broker who specialises in investment lending finds the structure that suits your plans.',
        cta: 'Contact investment broker',
        target: broker,
        image: pictures.homeLoan7,
      },
      {
        title: 'Find investment properties',
        heading: 'Discover high-performing suburbs',
        description:
          'Look for affordable suburbs, and compare their market performance, price growth and rental yields.',
        cta: 'Search properties',
        target: search,
        image: pictures.homeLoan5,
      },
    ],
    [HomeLoanCategory.Refinance]: [
      {
        title: 'Check your property value',
        heading: 'Track your equity growth',
        description: 'See what your home is worth today and how much equity you have built.',
        cta: 'Track property value',
        target: estimate,
        image: pictures.homeLoan6,
      },
      {
        title: 'Compare your rate',
        heading: 'See if you could save',
        description: "Hold your current rate against what today's market offers.",
        cta: 'Compare rates and savings',
        target: repayments,
        image: pictures.homeLoan3,
      },
      {
        title: 'Speak to a broker',
        heading: 'Get expert recommendations',
        description: 'A broker handles the refinancing for you, from the rates to the paperwork.',
        cta: AppStrings.getFreeExpertAdvice,
        target: broker,
        image: pictures.homeLoan8,
      },
    ],
  }
