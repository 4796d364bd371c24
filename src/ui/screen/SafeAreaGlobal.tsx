import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { type Edge, SafeAreaView } from 'react-native-safe-area-context'
import { AppColors } from '#/theme/colors'
import { safeAdgesRBL } from '#/theme/device-constants'

type Props = { children?: ReactNode; edges?: readonly Edge[]; style?: StyleProp<ViewStyle> }

/** A white page that stays clear of notches and system bars; the top is left to a header. */
export function SafeAreaGlobal({ children, edges = safeAdgesRBL, style }: Props) {
  return (
    <SafeAreaView edges={edges} style={[styles.page, style]}>
      {children}
    </SafeAreaView>
  )
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: AppColors.white } })
