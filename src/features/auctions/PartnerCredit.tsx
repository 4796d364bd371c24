import { StyleSheet, View } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { REIVSiteOutlinkTrack } from './auction-analytics'

/** Names the data partner below the letters. */
export const SubFooter = () => (
  <Touchable style={styles.row} onPress={onHandleReiv} accessibilityRole="link">
    <TextView
      title={AppStrings.reivFootertext}
      containerStyle={styles.shrinking}
      style={styles.text}
    />
    <PartnerLogo />
  </Touchable>
)

/** Thanks the data partner below the results. */
export const AuctionBranding = () => (
  <Touchable style={styles.column} onPress={onHandleReiv} accessibilityRole="link">
    <PartnerLogo />
    <TextView title={AppStrings.clearingratelowertext} style={[styles.text, styles.centred]} />
  </Touchable>
)

const PartnerLogo = () => (
  <View style={styles.logo}>
    <Icon iconName={iconConstants.reiv} size={70} noStroke />
  </View>
)

function onHandleReiv() {
  const url = AppStrings.reivUrl
  NavigationService.navigate(RouteNames.commonWebView, { url })
  REIVSiteOutlinkTrack(url)
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  column: { alignItems: 'center', marginVertical: 20, paddingHorizontal: 45 },
  shrinking: { flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
  centred: { textAlign: 'center' },
  /** The drawing is half as high as it is wide. */
  logo: { height: 44, justifyContent: 'center', overflow: 'hidden' },
})
