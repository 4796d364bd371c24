import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { TopPerformingSuburb } from '#/core/agents/records'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { ViewMoreButton } from '#/ui/controls/ViewMoreButton'
import { getSuburbLine } from '#/ui/display/common-helpers'
import { Icon } from '#/ui/pictures/Icon'
import { useOwnTop } from '#/ui/scrolling/use-own-top'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import { EmptyScreen } from '#/ui/states/EmptyScreen'
import { TextView } from '#/ui/text/TextView'
import { profileStyles } from './profile-styles'

type Props = { suburbs: readonly TopPerformingSuburb[]; scrollToPosition: ScrollToPosition }

const few = 4
const some = 8

/** Where an agency has sold and leased most. */
export function TopSuburbs({ suburbs, scrollToPosition }: Props) {
  const [limit, setLimit] = useState(few)
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)
  const isAllShown = limit >= suburbs.length

  const toggle = () => {
    if (!isAllShown) return setLimit(limit === few ? some : suburbs.length)
    if (limit > some) scrollToTop()
    setLimit(few)
  }

  return (
    <View style={profileStyles.card} onLayout={onLayout}>
      <TextView title="Top suburbs" style={profileStyles.heading} role="heading" />
      {suburbs.length > 0 ? (
        <TextView
          title="Our leading suburbs for property sales and leases over the past 12 months."
          style={profileStyles.text}
        />
      ) : (
        <EmptyScreen
          primaryText="No Top Suburbs Found"
          secondaryText="There are no top performing suburbs available at the moment."
        />
      )}
      {suburbs.slice(0, limit).map(({ suburbName, state, postcode, totalSoldAndLeased }) => (
        <View key={`${suburbName} ${postcode}`} style={styles.suburb}>
          <Icon iconName={iconConstants.markerpin04} size={24} color={AppColors.iconColor} />
          <View style={styles.texts}>
            <TextView title={getSuburbLine({ suburbName, state, postcode })} style={styles.name} />
            <TextView title={`${totalSoldAndLeased ?? 0} properties`} style={styles.count} />
          </View>
        </View>
      ))}
      {suburbs.length > few && (
        <ViewMoreButton
          isExpanded={isAllShown}
          showMoreText={limit === few ? 'Show 4 More' : 'Show All'}
          showLessText="Show Less"
          onPress={toggle}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  suburb: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.grayShade1,
  },
  texts: { flex: 1 },
  name: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 15, lineHeight: 20 },
  count: { fontSize: 13, lineHeight: 18, color: AppColors.iconColor },
})
