import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ListingDetailRecord } from '#/core/records'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import type { ScrollToPosition } from '#/ui/scrolling/use-scroll'
import { ContentCard } from '#/ui/sections/ContentCard'
import { TextView } from '#/ui/text/TextView'

type Props = { propertyDetail: ListingDetailRecord; scrollToPosition: ScrollToPosition }

const collapsedCount = 4

export function PropertyFeatures({ propertyDetail: { featureList }, scrollToPosition }: Props) {
  const [showMore, setShowMore] = useState(false)
  if (!featureList?.length) return null

  return (
    <ContentCard
      leftIconName={iconConstants.key}
      titleText={AppStrings.features}
      isDisplayShowMoreLabel={featureList.length > collapsedCount}
      showMore={showMore}
      setShowMore={setShowMore}
      scrollToPosition={scrollToPosition}
    >
      <View style={styles.list}>
        {featureList.slice(0, showMore ? undefined : collapsedCount).map((feature) => (
          <View key={feature} style={styles.feature}>
            <Icon iconName={iconConstants.checkCircle} size={24} color={AppColors.iconColor} />
            <TextView title={feature} containerStyle={styles.text} style={styles.name} />
          </View>
        ))}
      </View>
    </ContentCard>
  )
}

const styles = StyleSheet.create({
  list: { gap: 12, marginTop: 24, marginHorizontal: 16 },
  feature: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1 },
  name: { fontSize: 16, lineHeight: 20 },
})
