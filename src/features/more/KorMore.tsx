import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native'
import { trackMatomoEvent } from '#/analytics/tracker'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY, FONT_WEIGHT, getDeviceVersion } from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { WebLinks } from '#/theme/web-links'
import { KorIcon } from '#/ui/pictures/KorIcon'
import { useStatusBarEffect } from '#/ui/screen/status-bar'
import { KorText } from '#/ui/text/KorText'

type Item = { icon: string; text: string; action: string; open: () => void }

const openPage = (url: string) => () =>
  NavigationService.navigate(RouteNames.commonWebView, { url })

const items: Item[] = [
  {
    icon: iconConstants.scales,
    text: AppStrings.estimate,
    action: AppStrings.PriceEstimateEventAction,
    open: () => NavigationService.navigate(RouteNames.priceListingSearch),
  },
  {
    icon: iconConstants.users,
    text: AppStrings.findAgents,
    action: AppStrings.FindAgentsEventAction,
    open: () => NavigationService.navigate(RouteNames.findAnAgentHome),
  },
  {
    icon: iconConstants.auction,
    text: AppStrings.auctionResultsVIC,
    action: AppStrings.AuctionResultsEventAction,
    open: () => NavigationService.navigate(RouteNames.auctionHome),
  },
  {
    icon: iconConstants.location,
    text: AppStrings.locationProfile,
    action: AppStrings.LocationProfilesEventAction,
    open: () => NavigationService.navigate(RouteNames.locationScreen),
  },
  {
    icon: iconConstants.search,
    text: AppStrings.affordabilitySearch,
    action: AppStrings.AffordabilitySearchEventAction,
    open: () => NavigationService.navigate(RouteNames.affordabilitySearch),
  },
  {
    icon: iconConstants.file,
    text: AppStrings.news,
    action: AppStrings.NewsEventAction,
    open: openPage(WebLinks.newsUrl),
  },
  {
    icon: iconConstants.coinshand,
    text: AppStrings.loans,
    action: AppStrings.LoansEventAction,
    open: () => NavigationService.navigate(RouteNames.homeLoans),
  },
  {
    icon: iconConstants.messagechatsquare,
    text: AppStrings.contactus,
    action: AppStrings.ContactUsEventAction,
    open: openPage(WebLinks.contactUsLink),
  },
]

export function KorMore() {
  useStatusBarEffect(false)
  return (
    <FlatList
      data={items}
      keyExtractor={({ text }) => text}
      renderItem={({ item }) => <KorMoreItem {...item} />}
      ListFooterComponent={
        <KorText text={`Version : ${getDeviceVersion}`} style={styles.version} />
      }
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
    />
  )
}

function KorMoreItem({ icon, text, action, open }: Item) {
  const press = () =>
    requestAnimationFrame(() => {
      open()
      korMoreClickEvent(action)
    })
  return (
    <TouchableOpacity style={styles.item} onPress={press} accessibilityRole="button">
      <View importantForAccessibility="no-hide-descendants">
        <KorIcon iconName={icon} size={24} color={AppColors.iconColor} />
      </View>
      <KorText text={text} style={styles.label} />
    </TouchableOpacity>
  )
}

function korMoreClickEvent(customEventAction: string) {
  trackMatomoEvent({
    customEventCategory: AppStrings.TopNavBar,
    customEventAction,
    customInformation: {},
  })
}

const label = {
  fontFamily: FONT_FAMILY.GOLOS_MEDIUM,
  fontWeight: FONT_WEIGHT.FW_500,
  fontSize: 16,
  lineHeight: 20,
} as const

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  label,
  version: { ...label, textAlign: 'center', paddingVertical: 16 },
})
