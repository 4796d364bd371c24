import { memo } from 'react'
import { StyleSheet } from 'react-native'
import {
  EAnalyticsEventAction,
  EAnalyticsEventCategory,
  EAnalyticsEventType,
} from '#/analytics/events'
import { customUrl } from '#/analytics/page-urls'
import { useSharedService } from '#/core'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import {
  ConstImages,
  homePropertyToolsWidth,
  isPad,
  opacityForHome,
} from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { ImageView } from '#/ui/ImageView'
import { TextView } from '#/ui/TextView'
import { Touchable } from '#/ui/Touchable'
import { CardRow } from './CardRow'
import { HomeSection } from './HomeSection'

/** Leads to what helps on the way to a home, besides the search itself. */
export const PropertySearchTools = memo(function PropertySearchTools() {
  const { analyticsService } = useSharedService()

  const openBorrowingCalculator = () => {
    const { Common } = EAnalyticsEventCategory
    const action = EAnalyticsEventAction.OnBorrowingCalculatorClickCalculateCTA
    const type = EAnalyticsEventType.OnBorrowingCalculatorClickCalculateCTA
    analyticsService.trackEvent(Common, action, '', '', type, {}, customUrl.listings)
    NavigationService.navigate(RouteNames.commonWebView, {
      url: WebLinks.borrowingPowerCalculatorLink,
      analyticsEventCategory: Common,
    })
  }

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
      open: openBorrowingCalculator,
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
        cardWidth={cardWidth}
        gap={16}
        renderCard={({ title, description, picture, open }) => (
          <Touchable
            style={styles.card}
            activeOpacity={opacityForHome}
            onPress={() => requestAnimationFrame(open)}
          >
            <ImageView
              imageSource={{ uri: picture }}
              size="custom"
              resizeMode="contain"
              style={styles.picture}
            />
            <TextView title={title} style={styles.title} numberOfLines={2} />
            <TextView title={description} style={styles.description} numberOfLines={2} />
          </Touchable>
        )}
      />
    </HomeSection>
  )
})

const cardWidth = isPad ? 450 : homePropertyToolsWidth

const styles = StyleSheet.create({
  card: {
    width: cardWidth,
    gap: 24,
    padding: 24,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  picture: { width: cardWidth - 50, height: 150 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 26 },
  description: { fontSize: 16, lineHeight: 22, color: AppColors.iconColor },
})
