/*
 * Holds the cards that suggest a next action beside the repayment and equity calculators. Each
 * card pairs its texts and icon with a target, which is either a web address or a function to
 * call. The lists are built when the module loads, but the functions in them do nothing until a
 * card is opened.
 */
import { FORM_NAMES } from '#/features/forms/form-names'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import type { HelpfulToolCard } from './HelpfulTools'
import { openBrokerPage } from './targets'

/**
 * Shows both kinds of target: the first two cards call a function, the last one gives an address.
 */
export const REPAYMENT_CALCULATOR_HELPFUL_TOOL_CARDS: readonly HelpfulToolCard[] = [
  {
    iconName: iconConstants.heartHands,
    title: 'Get pre-approved for a home loan',
    buttonTitle: 'Connect with a broker',
    target: { open: openBrokerPage },
  },
  {
    iconName: iconConstants.markerpin04,
    title: 'Find out where you can afford',
    buttonTitle: 'Find affordable suburbs',
    target: { open: () => NavigationService.navigate(RouteNames.affordabilitySearch) },
  },
  {
    iconName: iconConstants.currencyDollarCircle,
    title: 'Check your borrowing power',
    buttonTitle: AppStrings.calculateBorrowingPower,
    target: { url: WebLinks.borrowingPowerCalculatorLink },
  },
]

/** With the tracker's name for a press, where it has one. */
type EquityToolCard = HelpfulToolCard & { matomoEventAction?: string }

/**
 * The appraisal card has no tracker name, so code that reports a press must cope with undefined.
 */
export const EQUITY_CALCULATOR_HELPFUL_TOOL_CARDS: readonly EquityToolCard[] = [
  {
    iconName: iconConstants.budgetHome,
    title: 'Track your property',
    subTitle: 'Keep track your property value and market trends.',
    buttonTitle: 'Check your property’s value',
    matomoEventAction: 'ClickTrackYourProperty',
    target: { open: () => NavigationService.navigate(RouteNames.priceListingSearch) },
  },
  {
    iconName: iconConstants.currencyDollarCircle,
    title: 'Thinking for selling?',
    subTitle: 'Understand what your property is worth with a expert market appraisal.',
    buttonTitle: 'Get an appraisal',
    target: {
      // The arrow puts off the navigation. Without it the form would open as soon as this module
      // is loaded.
      open: () =>
        NavigationService.navigate(RouteNames.formRenderer, {
          formId: FORM_NAMES.BASIC_APPRAISAL_FORM,
          formProps: {},
        }),
    },
  },
  {
    iconName: iconConstants.financialAdvice,
    title: 'Refinance',
    subTitle: 'Optimise your mortgage with expert help.',
    buttonTitle: 'Speak to a broker',
    matomoEventAction: 'ClickRefinance',
    target: { open: openBrokerPage },
  },
]
