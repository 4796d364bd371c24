import { type ReactNode, useRef } from 'react'
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/Icon'
import { TextView } from '#/ui/TextView'
import { Touchable } from '#/ui/Touchable'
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
  onHandleLayout,
}: Props) {
  const top = useRef(0)

  const toggle = () =>
    requestAnimationFrame(() => {
      setShowMore?.(!showMore)
      if (showMore) scrollToPosition?.(top.current)
    })

  return (
    <View
      style={[styles.card, cardContainerStyle]}
      onLayout={(event) => {
        if (showMore) top.current = event.nativeEvent.layout.y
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
        <Touchable style={styles.toggle} onPress={toggle} aria-expanded={showMore}>
          <TextView
            title={showMore ? AppStrings.showLess : AppStrings.showMore}
            style={styles.toggleText}
          />
          <Icon
            iconName={showMore ? iconConstants.chevronup : iconConstants.chevrondown}
            size={20}
            color={AppColors.primary}
          />
        </Touchable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { paddingVertical: 24, marginVertical: 8, backgroundColor: AppColors.white },
  header: { marginHorizontal: 16 },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 4,
    marginTop: 24,
    marginHorizontal: 16,
  },
  toggleText: { fontSize: 16, lineHeight: 20, color: AppColors.primary },
})
