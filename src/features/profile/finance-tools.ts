import type { HelpfulToolCard } from '#/features/home-loans/HelpfulTools'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'

export const MY_FINANCES_HELPFUL_TOOL_CARDS: readonly HelpfulToolCard[] = [
  {
    iconName: iconConstants.currencyDollarCircle,
    title: 'Discover your borrowing potential',
    buttonTitle: AppStrings.calculateBorrowingPower,
    target: { url: WebLinks.borrowingPowerCalculatorLink },
  },
  {
    iconName: iconConstants.calculatorIcon,
    title: 'Not sure what you can really afford?',
    buttonTitle: 'Calculate purchase power',
    target: { url: WebLinks.purchasingPowerCalculatorLink },
  },
  {
    iconName: iconConstants.calendarBlue,
    title: 'Estimate your monthly repayments',
    buttonTitle: 'Calculate repayments',
    target: {
      open: () => NavigationService.navigate(RouteNames.homeLoanRepaymentCalculator),
    },
  },
  {
    iconName: iconConstants.markerpin04,
    title: 'Already a \nHomeowner?',
    buttonTitle: 'Track your property',
    target: { open: () => NavigationService.navigate(RouteNames.priceListingSearch) },
  },
]
