import { useRef, useState } from 'react'
import {
  type LayoutChangeEvent,
  Modal,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native'
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { scheduleOnRN } from 'react-native-worklets'
import { useNetworkStatus } from '#/shell/network-status'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '../controls/Touchable'
import { Icon } from '../pictures/Icon'
import { useIsOnTop } from '../screen/use-is-on-top'
import { KorText } from '../text/KorText'
import { CloseArea } from './CloseArea'

export type SelectOption = { label: string | number; value: string | number }

type Props = {
  options: readonly SelectOption[]
  chosen: SelectOption | undefined
  /** The chosen one may be picked again. */
  onPick: (value: string) => void
  /** Called when the sheet has gone: its owner takes it away then. */
  onClosed: () => void
  openingTime?: number
  /** Whether thin lines part the options. */
  hasLines?: boolean
  /** Whether a tap on the bar at the top closes the sheet. */
  closesOnGrabber?: boolean
}

/** Options that rise from the bottom edge, to pick one. */
export function OptionSheet({
  options,
  chosen,
  onPick,
  onClosed,
  openingTime = 200,
  hasLines = false,
  closesOnGrabber = false,
}: Props) {
  const { bottom } = useSafeAreaInsets()
  const { isConnected } = useNetworkStatus()
  const isShown = useIsOnTop(isConnected)
  const list = useRef<ScrollView>(null)
  const [chosenAtFirst] = useState(chosen)
  const openness = useSharedValue(0)
  const fade = useAnimatedStyle(() => ({ opacity: openness.get() }))
  const slide = useAnimatedStyle(() => ({
    opacity: openness.get(),
    transform: [{ translateY: interpolate(openness.get(), [0, 1], [300, 0]) }],
  }))

  const open = () => {
    openness.set(withTiming(1, { duration: openingTime, easing: Easing.out(Easing.cubic) }))
  }
  const close = () => {
    openness.set(
      withTiming(0, { duration: 200, easing: Easing.in(Easing.cubic) }, () => {
        scheduleOnRN(onClosed)
      }),
    )
  }

  const showWithRowsBefore = ({ nativeEvent }: LayoutChangeEvent) =>
    list.current?.scrollTo({ y: nativeEvent.layout.y - 2 * ROW_HEIGHT, animated: false })

  return (
    <Modal
      visible={isShown}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      onShow={open}
      onRequestClose={close}
    >
      <Animated.View style={[styles.backdrop, fade]}>
        <CloseArea style={styles.backdropArea} onPress={close} />
      </Animated.View>
      <Animated.View style={[styles.sheet, { paddingBottom: bottom }, slide]}>
        {closesOnGrabber ? (
          <Pressable
            style={styles.handleArea}
            hitSlop={20}
            onPress={close}
            role="button"
            aria-label="Close"
          >
            <View style={styles.handle} />
          </Pressable>
        ) : (
          <View style={styles.handleArea}>
            <View style={styles.handle} />
          </View>
        )}
        <ScrollView ref={list} role="radiogroup" contentContainerStyle={styles.options}>
          {options.map((option, index) => {
            const isChosen = option === chosen
            return (
              <View
                key={option.value}
                onLayout={option === chosenAtFirst ? showWithRowsBefore : undefined}
              >
                <Touchable
                  style={[styles.option, hasLines && index > 0 && styles.line]}
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  onPress={() => {
                    onPick(String(option.value))
                    close()
                  }}
                >
                  <KorText
                    text={String(option.label)}
                    containerStyle={styles.label}
                    style={isChosen && styles.chosen}
                  />
                  {isChosen && (
                    <Icon iconName={iconConstants.tickMark} size={24} color={AppColors.primary} />
                  )}
                </Touchable>
              </View>
            )
          })}
        </ScrollView>
      </Animated.View>
    </Modal>
  )
}

const ROW_HEIGHT = 48

const styles = StyleSheet.create({
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: AppColors.blackGradient5 },
  backdropArea: { flex: 1, outlineWidth: 0 },
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    maxHeight: '75%',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: AppColors.white,
  },
  handleArea: { alignSelf: 'center', padding: 12 },
  handle: { width: 40, height: 4, borderRadius: 2, backgroundColor: AppColors.divider },
  options: { paddingBottom: 20 },
  option: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 10,
  },
  line: { borderTopWidth: 1, borderTopColor: AppColors.grayShade1 },
  label: { flex: 1 },
  chosen: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, color: AppColors.quaternary },
})
