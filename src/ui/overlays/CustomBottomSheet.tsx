import BottomSheet, {
  type BottomSheetBackgroundProps,
  BottomSheetScrollView,
} from '@gorhom/bottom-sheet'
import { Portal } from '@gorhom/portal'
import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react'
import { BackHandler, StyleSheet, useWindowDimensions, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useDialogFocus } from '#/platform/dialog-focus'
import { AppColors } from '#/theme/colors'
import { useIsOnTop } from '../screen/use-is-on-top'
import { FaultBoundary } from '../states/FaultBoundary'
import { CloseArea } from './CloseArea'

/** What a sheet shows; each screen knows the kinds that it has content for. */
export const actionSheetType = {
  propertyEstimation: 'propertyEstimation',
  confidenceRatings: 'confidenceRatings',
  educationInfo: 'educationInfo',
  beforeYouBuy: 'beforeYouBuy',
  childCareDisclaimer: 'childCareDisclaimer',
  calculationDisclaimer: 'calculationDisclaimer',
  friendSetting: 'friendSetting',
  friendFilter: 'friendFilter',
  calcInfo: 'calcInfo',
  calcConfidence: 'calcConfidence',
} as const
export type ActionSheetType = (typeof actionSheetType)[keyof typeof actionSheetType]

export type SheetHandle = {
  /** Opens the sheet fully. */
  expand: () => void
  close: () => void
}

/** The time that the content has to be in place before the sheet rises. */
const openingDelay = 200

/** One bottom sheet of a screen: what to bind to it, what it shows, and how to open and close it. */
export function useCustomBottomSheet() {
  const sheet = useRef<SheetHandle>(null)
  const opening = useRef<ReturnType<typeof setTimeout>>(undefined)
  const [currentSheet, setCurrentSheet] = useState<ActionSheetType>()

  useEffect(() => () => clearTimeout(opening.current), [])

  const controls = {
    currentSheet,
    setCurrentSheet: (kind: ActionSheetType) => setCurrentSheet(kind),
    /** Opens the sheet fully, whatever the index, a moment after the last call. */
    snapToIndex: (_index?: number) => {
      clearTimeout(opening.current)
      opening.current = setTimeout(() => sheet.current?.expand(), openingDelay)
    },
    closeSheet: () => sheet.current?.close(),
    onChange: (index: number) => {
      if (index === -1) setCurrentSheet(undefined)
    },
  }

  return [sheet, controls] as const
}

type SheetProps = {
  /** What a screen reader calls the sheet. */
  label: string
  children?: ReactNode
  /** Told every new position; -1 is closed. */
  handleSheetChanges?: (index: number) => void
  /** Heights to rest at, besides that of the content. */
  snapPoints?: (number | string)[]
  backgroundColor?: string
}

type Props = SheetProps & {
  ref?: Ref<SheetHandle>
  /** The same as `ref`. */
  sheetRef?: Ref<SheetHandle>
  initialIndex?: number
}

/**
 * A panel that rises from the bottom edge, above the screen and its tabs, as high as its content.
 * Pages own many of them and open few, so a closed one costs nothing: it is drawn when it opens.
 */
export function CustomBottomSheet({
  ref,
  sheetRef,
  initialIndex = -1,
  handleSheetChanges,
  ...rest
}: Props) {
  const sheet = useRef<BottomSheet>(null)
  const [startIndex, setStartIndex] = useState(initialIndex)
  const isOpen = startIndex !== -1
  const isOnTop = useIsOnTop(isOpen)

  useImperativeHandle(ref ?? sheetRef, () => ({
    expand() {
      if (sheet.current) sheet.current.expand()
      else setStartIndex(rest.snapPoints?.length ?? 0)
    },
    close: () => sheet.current?.close(),
  }))

  // A button in it may have closed it on the way to another page, which cuts that short.
  if (isOpen && !isOnTop) setStartIndex(-1)
  if (!isOpen) return null
  return (
    <Portal>
      <OpenSheet
        {...rest}
        sheet={sheet}
        startIndex={startIndex}
        handleSheetChanges={(index) => {
          if (index === -1) setStartIndex(-1)
          handleSheetChanges?.(index)
        }}
      />
    </Portal>
  )
}

type OpenSheetProps = SheetProps & { sheet: Ref<BottomSheet>; startIndex: number }

function OpenSheet({
  sheet,
  startIndex,
  label,
  children,
  handleSheetChanges,
  snapPoints,
  backgroundColor = AppColors.bubbles,
}: OpenSheetProps) {
  const { bottom } = useSafeAreaInsets()
  const { height } = useWindowDimensions()
  const [index, setIndex] = useState(startIndex)
  const own = useRef<BottomSheet>(null)
  useImperativeHandle(sheet, () => own.current as BottomSheet)

  const layer = useRef<View>(null)
  const [openedAt] = useState(Date.now)
  const hasRisen = useRef(false)
  // While it still rises, the kit ignores the wish or never tells that it has closed.
  const close = () => (hasRisen.current ? own.current?.close() : handleSheetChanges?.(-1))
  useDialogFocus(layer, close)

  const openness = useSharedValue(-1)
  const fade = useAnimatedStyle(() => ({
    opacity: interpolate(openness.get(), [-1, 0], [0, 1], Extrapolation.CLAMP),
  }))

  const closeInsteadOfGoingBack = useEffectEvent(() => {
    if (index === -1) return false
    close()
    return true
  })
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () =>
      closeInsteadOfGoingBack(),
    )
    return () => listener.remove()
  }, [])

  return (
    <View
      ref={layer}
      style={styles.layer}
      role="dialog"
      aria-modal
      aria-label={label}
      onAccessibilityEscape={close}
    >
      <Animated.View style={[StyleSheet.absoluteFill, fade]}>
        <CloseArea
          style={styles.backdrop}
          // The second half of a double tap on what opens the sheet can land here.
          onPress={() => Date.now() - openedAt >= 300 && close()}
        />
      </Animated.View>
      <BottomSheet
        ref={own}
        index={startIndex}
        animatedIndex={openness}
        snapPoints={snapPoints?.length ? snapPoints : undefined}
        enableDynamicSizing
        maxDynamicContentSize={0.9 * height}
        enablePanDownToClose
        // As one element its whole content would be read out in one go.
        accessible={false}
        accessibilityLabel={null}
        accessibilityRole={null}
        backgroundComponent={Background}
        backgroundStyle={{ backgroundColor }}
        handleComponent={Handle}
        onChange={(newIndex) => {
          hasRisen.current = true
          setIndex(newIndex)
          handleSheetChanges?.(newIndex)
        }}
      >
        <BottomSheetScrollView
          tabIndex={0}
          bounces={false}
          nestedScrollEnabled
          showsVerticalScrollIndicator
          style={{ backgroundColor }}
          contentContainerStyle={[styles.content, { paddingBottom: 15 + bottom }]}
        >
          {/* The portal draws it outside the boundary of its screen. */}
          <FaultBoundary name="sheet">{children}</FaultBoundary>
        </BottomSheetScrollView>
      </BottomSheet>
    </View>
  )
}

const Background = ({ style }: BottomSheetBackgroundProps) => (
  <View style={[styles.background, style]} />
)

const Handle = () => (
  <View style={styles.handle}>
    <View style={styles.indicator} />
  </View>
)

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
  backdrop: { flex: 1, backgroundColor: AppColors.modalbackgroundcolor },
  background: { borderTopLeftRadius: 16, borderTopRightRadius: 16, pointerEvents: 'none' },
  handle: { alignItems: 'center', padding: 16 },
  indicator: { width: 40, height: 4, borderRadius: 4, backgroundColor: AppColors.outOf },
  content: { flexGrow: 1 },
})
