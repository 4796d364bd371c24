import { memo } from 'react'
import { useBorrowingPowerUtils } from '#/features/web/use-borrowing-power-utils'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { ConstImages } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { CardRow } from '#/ui/scrolling/CardRow'
import { HomeSection } from '#/ui/sections/HomeSection'
import { ToolCard, toolCardWidth } from './ToolCard'

/** Leads to what helps on the way to a home, besides the search itself. */
export const PropertySearchTools = memo(function PropertySearchTools() {
  const { navigateToBorrowingPowerCalculator } = useBorrowingPowerUtils()

  const tools = [
    {
      title: AppStrings.affordabilitySearch,
      description: AppStrings.affordabilitySearchDesc,
      picture: ConstImages.exploreLocation,
      open: () => NavigationService.navigate(RouteNames.affordabilitySearch),
    },
    {
      title: AppStrings.borrowingCalculator,
      description: AppStrings.borrowingCalculatorDesc,
      picture: ConstImages.finance,
      open: navigateToBorrowingPowerCalculator,
    },
    {
      title: AppStrings.priceEstimator,
      description: AppStrings.priceEstimatorDescriptionTools,
      picture: ConstImages.priceEstimator,
      open: () => NavigationService.navigate(RouteNames.priceListingSearch),
    },
    {
      title: AppStrings.findAnAgent,
      description: AppStrings.findAnAgentDescriptionTools,
      picture: ConstImages.findAnAgent,
      open: () => NavigationService.navigate(RouteNames.findAnAgentHome),
    },
  ]

  return (
    <HomeSection heading={AppStrings.propertySearchTools}>
      <CardRow
        data={tools}
        getKey={({ title }) => title}
        cardWidth={toolCardWidth}
        gap={16}
        renderCard={({ title, description, picture, open }) => (
          <ToolCard title={title} description={description} picture={picture} onPress={open} />
        )}
      />
    </HomeSection>
  )
})
