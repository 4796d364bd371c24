import type { ReactNode } from 'react'
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { AppColors } from '#/theme/colors'
import { ViewMoreButton } from '../controls/ViewMoreButton'
import { useOwnTop } from '../scrolling/use-own-top'
import { SectionHeader } from './SectionHeader'

type Props = {
  children?: ReactNode
  titleText?: string
  leftIconName?: string
  leftIconSize?: number
  leftIconViewBox?: string
  leftIconColor?: string
  cardContainerStyle?: StyleProp<ViewStyle>
  isDisplayShowMoreLabel?: boolean
  showMore?: boolean
  setShowMore?: (showMore: boolean) => void
  /** Brings the top of the card back into view when it collapses. */
  scrollToPosition?: (y: number) => void
  showMoreContainerStyle?: StyleProp<ViewStyle>
  onHandleLayout?: (event: LayoutChangeEvent) => void
}

/** A white block of a property page, with a heading and, for a long body, a toggle. */
export function ContentCard({
  children,
  titleText = '',
  leftIconName = '',
  leftIconSize,
  leftIconViewBox,
  leftIconColor,
  cardContainerStyle,
  isDisplayShowMoreLabel = false,
  showMore = false,
  setShowMore,
  scrollToPosition,
  showMoreContainerStyle,
  onHandleLayout,
}: Props) {
  const { onLayout, scrollToTop } = useOwnTop(scrollToPosition)

  const toggle = () =>
    requestAnimationFrame(() => {
      setShowMore?.(!showMore)
      if (showMore) scrollToTop()
    })

  return (
    <View
      style={[styles.card, cardContainerStyle]}
      onLayout={(event) => {
        onLayout(event)
        onHandleLayout?.(event)
      }}
    >
      {leftIconName || titleText ? (
        <SectionHeader
          titleText={titleText}
          leftIconName={leftIconName}
          leftIconSize={leftIconSize}
          leftIconViewBox={leftIconViewBox}
          leftIconColor={leftIconColor}
          containerStyle={styles.header}
        />
      ) : null}
      {children}
      {isDisplayShowMoreLabel && (
        <ViewMoreButton
          isExpanded={showMore}
          onPress={toggle}
          containerStyle={[styles.toggle, showMoreContainerStyle]}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { paddingVertical: 24, marginVertical: 8, backgroundColor: AppColors.white },
  header: { marginHorizontal: 16 },
  toggle: { marginTop: 24, marginHorizontal: 16 },
})
