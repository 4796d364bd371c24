import { StyleSheet, View } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { useAppDispatch } from '#/shell/store'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { trackAuctionAlertAsUserTrackEvent } from './auction-analytics'
import type { AuctionLocationRecord } from './auction-records'
import { auctionAlertApi } from './auction-slice'

/** Lets the user be told of a suburb's results each week. */
export function AuctionAlerts({ suburb }: { suburb: Maybe<AuctionLocationRecord> }) {
  const dispatch = useAppDispatch()
  const locationId = suburb?.locationId
  if (!locationId) return null

  const subscribe = () => {
    dispatch(auctionAlertApi(locationId))
    trackAuctionAlertAsUserTrackEvent(suburb)
  }

  return (
    <Touchable style={styles.row} onPress={subscribe}>
      <Icon iconName={iconConstants.alertBell} size={24} color={AppColors.primary} />
      <View style={styles.texts}>
        <TextView title={AppStrings.getauctionalerts} style={styles.title} />
        <TextView title={AppStrings.alertmailbox} style={styles.text} />
      </View>
      <Icon iconName={iconConstants.rightArrow} size={24} color={AppColors.blackColor} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginBottom: 10,
    padding: 16,
    borderRadius: 12,
    backgroundColor: AppColors.white,
  },
  texts: { flex: 1 },
  title: {
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.darkColor,
  },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.iconColor },
})
