import { useEffect, useEffectEvent, useRef, useState } from 'react'
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { logError } from '#/shell/error-log'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { TextView } from '../text/TextView'
import { Touchable } from './Touchable'

type Tab = string | { primaryText: string }

type Props = {
  data: readonly Tab[]
  onClick: (index: number) => void
  /** Scrolled to whenever it changes; only a press moves the line below the tabs. */
  selectedTab?: number
  scrollContainer?: StyleProp<ViewStyle>
  primaryTextStyle?: StyleProp<TextStyle>
  /** Between two tabs. */
  isMarginRight?: number
}

type Place = { x: number; width: number }

/** Tabs in a strip that scrolls sideways and keeps the chosen one in its middle. */
export function Tabs({
  data,
  onClick,
  selectedTab = 0,
  scrollContainer,
  primaryTextStyle,
  isMarginRight,
}: Props) {
  const strip = useRef<ScrollView>(null)
  const places = useRef(new Map<number, Place>())
  const room = useRef({ visible: 0, all: 0 })
  const [marked, setMarked] = useState(selectedTab)

  const bringToMiddle = (index: number) => {
    const { x = 0, width = 0 } = places.current.get(index) ?? {}
    const { visible, all } = room.current
    if (!visible || !all) return
    const left = Math.min(x + width / 2 - visible / 2, all - visible)
    strip.current?.scrollTo({ x: Math.max(0, left), animated: true })
  }

  const follow = useEffectEvent(bringToMiddle)
  useEffect(() => follow(selectedTab), [selectedTab])

  const choose = (index: number) => {
    try {
      setMarked(index)
      bringToMiddle(index)
      onClick(index)
    } catch (error) {
      logError({ error, eventName: '/Tabs/onClickTab' })
    }
  }

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      contentContainerStyle={[styles.tabs, { gap: isMarginRight || usualGap }, scrollContainer]}
      onLayout={({ nativeEvent }) => {
        room.current.visible = nativeEvent.layout.width
        bringToMiddle(marked)
      }}
      onContentSizeChange={(width) => {
        room.current.all = width
        bringToMiddle(marked)
      }}
      role="tablist"
    >
      {data.map((tab, index) => {
        const text = typeof tab === 'string' ? tab : tab.primaryText
        const isMarked = index === marked
        return (
          <View
            key={text}
            onLayout={({ nativeEvent }) => {
              places.current.set(index, nativeEvent.layout)
            }}
          >
            <Touchable
              accessibilityRole="tab"
              aria-selected={isMarked}
              style={styles.tab}
              onPress={() => choose(index)}
            >
              <TextView
                title={text}
                style={[styles.text, isMarked && styles.markedText, primaryTextStyle]}
              />
              <View style={[styles.line, isMarked && styles.markedLine]} />
            </Touchable>
          </View>
        )
      })}
    </ScrollView>
  )
}

const usualGap = 30

const styles = StyleSheet.create({
  tabs: { flexGrow: 1, paddingHorizontal: 15 },
  tab: { alignItems: 'center' },
  text: { paddingVertical: 10, fontSize: 14, lineHeight: 18, color: AppColors.iconColor },
  markedText: { fontFamily: FONT_FAMILY.SANS_BOLD, color: AppColors.darkColor },
  line: { width: 30, height: 3, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  markedLine: { backgroundColor: AppColors.primary },
})
