import { StyleSheet } from 'react-native'
import { customUrl } from '#/analytics/page-urls'
import { useServices, useSharedService } from '#/core'
import { useListingSrResponse } from '#/core/state'
import { getAgentBanner } from '#/features/search/result-card'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { srAgencySingleImage, WIDTH } from '#/theme/device-constants'
import { AppStrings } from '#/theme/strings'
import { ImageView } from '#/ui/pictures/ImageView'

/** The advertisement of an agency of the searched place. */
export function AgentBanner() {
  const { srAnalyticsService } = useServices()
  const { listingService } = useSharedService()
  const { agentBanner, locationESRecords, streetESRecords } = useListingSrResponse()
  const picture = getAgentBanner(agentBanner?.fileName)
  if (!agentBanner || !picture) return null

  const open = () =>
    guarded('/List/onPressAgentBanner', () => {
      NavigationService.navigate(RouteNames.commonWebView, { url: agentBanner.webLink })
      const [place = { state: '' }] = listingService.getLocation(locationESRecords, streetESRecords)
      srAnalyticsService.trackAgentBannerInteraction(
        agentBanner,
        AppStrings.clickBannerAd,
        place,
        customUrl.listings,
      )
    })

  return (
    <ImageView
      imageSource={{ uri: picture }}
      size="custom"
      resizeMode="contain"
      style={styles.banner}
      imageContainer={styles.box}
      onPress={open}
      aria-label="Advertisement"
    />
  )
}

const styles = StyleSheet.create({
  box: { marginBottom: 20 },
  banner: { width: WIDTH, height: srAgencySingleImage, borderRadius: 0 },
})
