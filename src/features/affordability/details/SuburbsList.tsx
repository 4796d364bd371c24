import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { AffordabilitySuburb } from '#/core/affordability/records'
import { placeName } from '#/shell/text-case'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { ViewMoreButton } from '#/ui/controls/ViewMoreButton'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'
import { getListingCountText } from '../steps/suburb-choice'

type Props = {
  title: string
  suburbs: readonly AffordabilitySuburb[]
  initialDisplayCount: number
  onSuburbClick: (suburb: AffordabilitySuburb) => void
}

export function SuburbsList({ title, suburbs, initialDisplayCount, onSuburbClick }: Props) {
  const [isExpanded, setIsExpanded] = useState(false)
  const shown = isExpanded ? suburbs : suburbs.slice(0, initialDisplayCount)
  return (
    <View style={styles.section}>
      <TextView title={title} style={styles.title} role="heading" />
      <View style={styles.grid}>
        {shown.map((suburb) => (
          <Touchable
            key={suburb.suburbId}
            style={styles.tile}
            onPress={() => onSuburbClick(suburb)}
          >
            <View style={styles.texts}>
              <TextView title={placeName(suburb.suburbName)} style={styles.name} />
              <TextView title={getListingCountText(suburb.listingCount)} style={styles.count} />
            </View>
            <Icon iconName={iconConstants.arrownarrowright} size={20} color={AppColors.iconColor} />
          </Touchable>
        ))}
      </View>
      {suburbs.length > initialDisplayCount && (
        <ViewMoreButton
          isExpanded={isExpanded}
          showMoreText="View more suburbs"
          showLessText="View less suburbs"
          containerStyle={styles.more}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 18, lineHeight: 24 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  tile: {
    width: '48.5%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 64,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: AppColors.divider,
  },
  texts: { flex: 1 },
  name: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 15, lineHeight: 20 },
  count: { fontSize: 13, lineHeight: 18, color: AppColors.subTitleGray },
  more: { alignSelf: 'center', paddingVertical: 8 },
})
