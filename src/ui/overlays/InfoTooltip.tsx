import { Portal } from '@gorhom/portal'
import {
  type ReactElement,
  type RefObject,
  useContext,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react'
import { BackHandler, StyleSheet, View } from 'react-native'
import { useDialogFocus } from '#/platform/dialog-focus'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { aroundIcon } from '../controls/TouchArea'
import { Icon } from '../pictures/Icon'
import { useIsOnTop } from '../screen/use-is-on-top'
import { TextView } from '../text/TextView'
import { CloseArea } from './CloseArea'
import { OpenInModal } from './NativeModalView'

type Props = {
  text: string | ReactElement
  size?: number
  color?: string
  /** Told when the user opens the explanation. */
  onOpen?: () => void
}

const label = 'More information'

/** An icon that explains what stands beside it, in a bubble that the next press closes. */
export function InfoTooltip({
  text,
  size = 20,
  color = AppColors.infoCircleStroke,
  onOpen,
}: Props) {
  const anchor = useRef<View>(null)
  const [isOpen, setIsOpen] = useState(false)
  const isShown = useIsOnTop(isOpen)

  const open = () => {
    setIsOpen(true)
    onOpen?.()
  }

  return (
    <View ref={anchor} collapsable={false}>
      <Icon
        iconName={iconConstants.infoCircle}
        size={size}
        color={color}
        hitSlop={aroundIcon(size)}
        isDisabled={false}
        onPress={open}
        aria-label={label}
      />
      {isShown && text !== '' && (
        <Portal>
          <Bubble anchor={anchor} text={text} onClose={() => setIsOpen(false)} />
        </Portal>
      )}
    </View>
  )
}

/** The bubble stands above its icon unless there is less room than this. */
const roomAbove = 260
const gap = 10
const margin = 16

type Place = { tip: number; vertical: { top: number } | { bottom: number } }
type BubbleProps = Pick<Props, 'text'> & { anchor: RefObject<View | null>; onClose: () => void }

function Bubble({ anchor, text, onClose }: BubbleProps) {
  const layer = useRef<View>(null)
  const [place, setPlace] = useState<Place>()
  useDialogFocus(layer, onClose)

  // Phones count the place in the window from different edges, but for both views from the same.
  const findPlace = () =>
    layer.current?.measureInWindow((layerX, layerY, _, layerHeight) =>
      anchor.current?.measureInWindow((x, y, width, height) => {
        const top = y - layerY
        setPlace({
          tip: x - layerX + width / 2,
          vertical:
            top > roomAbove ? { bottom: layerHeight - top + gap } : { top: top + height + gap },
        })
      }),
    )

  const openInModal = useContext(OpenInModal)
  const closeInsteadOfGoingBack = useEffectEvent(() => {
    onClose()
    return true
  })
  useEffect(() => {
    const close = () => closeInsteadOfGoingBack()
    const listener = BackHandler.addEventListener('hardwareBackPress', close)
    openInModal?.add(close)
    return () => {
      listener.remove()
      openInModal?.delete(close)
    }
  }, [openInModal])

  return (
    <View
      ref={layer}
      style={StyleSheet.absoluteFill}
      onLayout={findPlace}
      role="dialog"
      aria-modal
      aria-label={label}
      onAccessibilityEscape={onClose}
    >
      <CloseArea style={[StyleSheet.absoluteFill, styles.layer]} onPress={onClose} />
      {place && (
        <View style={[styles.bubble, place.vertical]}>
          <TextView title={text} containerStyle={styles.content} style={styles.text} />
          <View
            style={[
              styles.tip,
              'bottom' in place.vertical ? styles.tipBelow : styles.tipAbove,
              { left: place.tip - margin - tipSize },
            ]}
          />
        </View>
      )}
    </View>
  )
}

const tipSize = 8

const styles = StyleSheet.create({
  layer: { outlineWidth: 0 },
  bubble: {
    position: 'absolute',
    left: margin,
    right: margin,
    borderRadius: 8,
    backgroundColor: AppColors.tooltipModalbackgroundcolor,
    pointerEvents: 'none',
  },
  /** Not the bubble itself: phones measure the place of the tip without its padding. */
  content: { padding: 12 },
  text: { fontSize: 14, lineHeight: 20, color: AppColors.white },
  tip: {
    position: 'absolute',
    borderLeftWidth: tipSize,
    borderRightWidth: tipSize,
    borderLeftColor: AppColors.transparent,
    borderRightColor: AppColors.transparent,
  },
  tipBelow: {
    top: '100%',
    borderTopWidth: tipSize,
    borderTopColor: AppColors.tooltipModalbackgroundcolor,
  },
  tipAbove: {
    bottom: '100%',
    borderBottomWidth: tipSize,
    borderBottomColor: AppColors.tooltipModalbackgroundcolor,
  },
})
