import { useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { ViewMoreButton } from '#/ui/controls/ViewMoreButton'
import type { getChildcareList } from '#/ui/display/listing-display'
import {
  actionSheetType,
  CustomBottomSheet,
  useCustomBottomSheet,
} from '#/ui/overlays/CustomBottomSheet'
import { useOwnTop } from '#/ui/scrolling/use-own-top'
import { ContentCard } from '#/ui/sections/ContentCard'
import { DividerView } from '#/ui/sections/DividerView'
import { InformationPanel } from '#/ui/sections/InformationPanel'
import { Label } from '#/ui/text/Label'
import { TextView } from '#/ui/text/TextView'
import { DisclaimerInfo } from './DisclaimerInfo'

type ChildcareRow = ReturnType<typeof getChildcareList>[number]

type Props = {
  childCareList: readonly ChildcareRow[]
  subTitle?: string
  scrollToPosition?: (y: number) => void
  /** Told when the user opens the rest of the list. */
  matamoFn?: () => void
  cardContainerStyle?: StyleProp<ViewStyle>
}

const collapsedCount = 2
const expandedCount = 10

/** Who looks after children nearby. */
export function ChildCare({
  childCareList,
  subTitle,
  scrollToPosition,
  matamoFn,
  cardContainerStyle,
}: Props) {
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)
  const [isExpanded, setIsExpanded] = useState(false)
  const [sheet, { snapToIndex, onChange, setCurrentSheet }] = useCustomBottomSheet()

  const services = childCareList.filter(({ title }) => title)
  if (services.length === 0) return null

  const toggle = () => {
    setIsExpanded(!isExpanded)
    if (isExpanded) scrollToTop()
    else matamoFn?.()
  }

  const openDisclaimer = () => {
    setCurrentSheet(actionSheetType.childCareDisclaimer)
    snapToIndex()
  }

  return (
    <ContentCard
      leftIconName={iconConstants.childCareIcon}
      titleText={AppStrings.childCare}
      cardContainerStyle={cardContainerStyle}
      onHandleLayout={onLayout}
    >
      <TextView
        title={subTitle || AppStrings.childCareServicesNearThisProperty}
        containerStyle={styles.subTitle}
        style={styles.subTitleText}
      />
      <DividerView thickness={0.8} color={AppColors.dividerColor} containerStyle={styles.divider} />
      <View style={styles.list}>
        {services.slice(0, isExpanded ? expandedCount : collapsedCount).map((service) => (
          <Service key={`${service.title}, ${service.subTitle}`} {...service} />
        ))}
      </View>
      <View style={styles.footer}>
        {services.length > collapsedCount && (
          <ViewMoreButton isExpanded={isExpanded} onPress={toggle} />
        )}
        <DisclaimerInfo onPress={openDisclaimer} containerStyle={styles.disclaimer} />
      </View>
      <CustomBottomSheet ref={sheet} label={AppStrings.childCareInfo} handleSheetChanges={onChange}>
        <ChildCareDataDisclaimer />
      </CustomBottomSheet>
    </ContentCard>
  )
}

const Service = ({ title, tags }: ChildcareRow) => (
  <View style={styles.service}>
    <TextView title={title} style={styles.name} numberOfLines={1} />
    {tags.length > 0 && (
      <View style={styles.tags}>
        {tags.map((tag) => (
          <Label key={tag} text={tag} containerStyle={styles.tag} textStyle={styles.tagText} />
        ))}
      </View>
    )}
  </View>
)

export const ChildCareDataDisclaimer = () => (
  <InformationPanel title={AppStrings.childCareInfo} text={AppStrings.childCareDisclaimer} />
)

const styles = StyleSheet.create({
  subTitle: { marginVertical: 8, marginHorizontal: 16 },
  subTitleText: { fontSize: 14, lineHeight: 20 },
  divider: { marginVertical: 8 },
  list: { marginHorizontal: 16 },
  service: {
    gap: 12,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: AppColors.dividerColor,
  },
  name: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 20 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  tag: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 4 },
  tagText: { fontSize: 12 },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 16,
    marginHorizontal: 16,
  },
  disclaimer: { alignSelf: 'center', marginLeft: 'auto' },
})
