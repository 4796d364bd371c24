import { createContext, type ReactNode, useState } from 'react'
import {
  Modal,
  type ModalProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useNetworkStatus } from '#/shell/network-status'
import { AppColors } from '#/theme/colors'
import { useIsOnTop } from '../screen/use-is-on-top'
import { CloseArea } from './CloseArea'
import { Inert } from './Inert'
import { NoInternetNotice } from './NoInternetScreen'
import { ToastMessageForModal } from './ToastMessageForModal'

type Props = Pick<ModalProps, 'style' | 'presentationStyle' | 'animationType'> & {
  visible?: boolean
  /** The modal never hides by itself: this asks its owner to. */
  onRequestClose?: () => void
  children?: ReactNode
  contentStyle?: StyleProp<ViewStyle>
  backdropColor?: string
  backdropOpacity?: number
  /** Keeps the content clear of the device's top and bottom insets. */
  isSafeArea?: boolean
  closeOnBackdropPress?: boolean
}

/** What lies open in a modal window: the phone's back key, which its window keeps, closes that first. */
export const OpenInModal = createContext<Set<() => void> | undefined>(undefined)

/** A modal window. While the device is offline the notice that says so covers what it holds. */
export function NativeModalView({
  visible = false,
  onRequestClose,
  children,
  style,
  contentStyle,
  presentationStyle,
  animationType = 'fade',
  backdropColor = AppColors.quaternary,
  backdropOpacity = 0.5,
  isSafeArea = false,
  closeOnBackdropPress = true,
}: Props) {
  const { isConnected } = useNetworkStatus()
  const isShown = useIsOnTop(visible)
  const [openInside] = useState(() => new Set<() => void>())
  const { top, bottom } = useSafeAreaInsets()
  const isOpaque = presentationStyle === 'fullScreen' || presentationStyle === 'overFullScreen'
  const backdrop = [styles.backdrop, { backgroundColor: backdropColor, opacity: backdropOpacity }]

  return (
    <Modal
      visible={isShown}
      animationType={animationType}
      presentationStyle={presentationStyle}
      style={style}
      onRequestClose={() => isConnected && ([...openInside].at(-1) ?? onRequestClose)?.()}
      transparent={!isOpaque}
      statusBarTranslucent
      navigationBarTranslucent
    >
      <Inert isInert={!isConnected} style={[styles.content, contentStyle]}>
        {closeOnBackdropPress ? (
          <CloseArea style={backdrop} onPress={onRequestClose} />
        ) : (
          <View style={backdrop} />
        )}
        <View
          style={[styles.children, isSafeArea && { paddingTop: top, paddingBottom: bottom }]}
          pointerEvents="box-none"
        >
          <OpenInModal value={openInside}>{children}</OpenInModal>
        </View>
      </Inert>
      {!isConnected && <NoInternetNotice />}
      <ToastMessageForModal />
    </Modal>
  )
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  /** Browsers focus the first thing in a modal, and would frame the whole window. */
  backdrop: { ...StyleSheet.absoluteFill, outlineWidth: 0 },
  children: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
