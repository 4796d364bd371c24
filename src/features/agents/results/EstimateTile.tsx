import { StyleSheet } from 'react-native'
import type { FindAgentAnalyticsService } from '#/core'
import { suburbDimensions } from '#/core/agents/agent-dimensions'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { ConstImages } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import type { SearchedPlace } from '../find-agent-slice'
import { SearchTools } from '../SearchTools'

type Props = {
  place: SearchedPlace | undefined
  /** The page that the tile stands on. */
  pageUrl: string
  analyticsService: FindAgentAnalyticsService
}

/** Leads from the results to the estimates. */
export function EstimateTile({ place, pageUrl, analyticsService }: Props) {
  const openEstimates = () => {
    analyticsService.trackSearchAddress(suburbDimensions(place), pageUrl)
    requestAnimationFrame(() => NavigationService.navigate(RouteNames.priceListingSearch))
  }

  return (
    <SearchTools
      item={{
        title: AppStrings.propertyEstimation,
        description: AppStrings.propertyEstimationDescription,
        icon: { uri: ConstImages.propertyEstimateSR },
        buttonTitle: AppStrings.searchAddressTitle,
        onPress: openEstimates,
      }}
      containerStyle={styles.card}
      buttonContainerStyle={styles.button}
      cardContentStyle={styles.content}
      iconStyle={styles.picture}
    />
  )
}

const styles = StyleSheet.create({
  card: { flexDirection: 'column' },
  content: { flex: 0 },
  button: { paddingHorizontal: 24 },
  picture: { width: 118, height: 83 },
})
