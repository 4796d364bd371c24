import { StyleSheet } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { detailPageAdditionalListTrackEvent } from '#/features/search/listing-events'
import { openWebAddress } from '#/platform/outside-links'
import { guarded } from '#/shell/guarded'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { useScrollAnchor } from '#/ui/scrolling/scroll-anchors'
import { ContentCard } from '#/ui/sections/ContentCard'
import { TextView } from '#/ui/text/TextView'
import { getStatementAddress } from './statement-address'

/** The agent's statement of what the home may cost, a document of its own. */
export function PriceGuide({ propertyDetail: listing }: { propertyDetail: ListingDetailRecord }) {
  const onLayout = useScrollAnchor('calculateLayoutForPriceGuide')
  const address = getStatementAddress(listing)
  if (!address) return null

  const openStatement = () =>
    guarded('/PriceGuide/openStatement', () => {
      detailPageAdditionalListTrackEvent(listing, AppStrings.SOIEventAction)
      return openWebAddress(address)
    })

  return (
    <ContentCard
      leftIconName={iconConstants.currencyDollarCircle}
      leftIconColor={AppColors.quaternary}
      titleText={AppStrings.Priceguide}
      onHandleLayout={onLayout}
    >
      <Touchable style={styles.button} onPress={openStatement}>
        <TextView title={AppStrings.statement} containerStyle={styles.text} />
        <Icon iconName={iconConstants.statementIcon} size={24} />
      </Touchable>
    </ContentCard>
  )
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 40,
    marginTop: 24,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    borderRadius: 8,
    backgroundColor: AppColors.labelBgColor,
  },
  text: { flexShrink: 1 },
})
