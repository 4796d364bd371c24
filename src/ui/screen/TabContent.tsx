import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { Inert } from '../overlays/Inert'

type Props = { isShown: boolean; children: ReactNode }

/** What a tab holds. In a browser the keyboard would also go through the tabs that are not shown. */
export const TabContent = ({ isShown, children }: Props) => (
  <Inert isInert={!isShown} style={styles.tab}>
    {children}
  </Inert>
)

const styles = StyleSheet.create({ tab: { flex: 1 } })
