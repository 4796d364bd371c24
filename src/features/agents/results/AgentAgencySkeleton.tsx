import { type DimensionValue, StyleSheet, View } from 'react-native'
import { EAgentAgencyTab } from '#/core'
import { AppColors } from '#/theme/colors'
import { Breathing } from '#/ui/states/Breathing'

type Props = {
  /** One card for 1, three for any other number. */
  lengthOfSkeleton?: number
  activeTab: EAgentAgencyTab
}

/** Holds the place of agents or agencies that load. */
export const AgentAgencySkeleton = ({ lengthOfSkeleton, activeTab }: Props) => (
  <Breathing style={styles.list}>
    {lengthOfSkeleton === 1 ? null : (
      <View style={styles.header}>
        <View style={[styles.headerBar, { width: '50%' }]} />
        <View style={[styles.headerBar, { width: '30%' }]} />
      </View>
    )}
    {(lengthOfSkeleton === 1 ? [0] : [0, 1, 2]).map((card) => (
      <View key={card} style={styles.card}>
        <View style={styles.band} />
        <View style={styles.row}>
          {activeTab === EAgentAgencyTab.AGENT && <View style={styles.portrait} />}
          <View style={styles.lines}>
            <Bar width="60%" />
            <Bar width="80%" />
          </View>
        </View>
        <View style={styles.row}>
          <Figures />
          <Figures />
        </View>
        <View style={styles.row}>
          <View style={styles.button} />
          <View style={styles.button} />
        </View>
      </View>
    ))}
  </Breathing>
)

const Figures = () => (
  <View style={styles.lines}>
    <Bar width="70%" />
    <Bar width="40%" />
    <Bar width="70%" />
    <Bar width="40%" />
  </View>
)

const Bar = ({ width }: { width: DimensionValue }) => <View style={[styles.bar, { width }]} />

const grey = AppColors.grayShade1

const styles = StyleSheet.create({
  list: { gap: 16 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  headerBar: { height: 20, borderRadius: 4, backgroundColor: AppColors.white },
  card: {
    gap: 16,
    paddingBottom: 16,
    borderRadius: 12,
    backgroundColor: AppColors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
  },
  band: {
    height: 60,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: grey,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  portrait: { width: 80, height: 80, borderRadius: 40, backgroundColor: grey },
  lines: { flex: 1, gap: 10 },
  bar: { height: 14, borderRadius: 4, backgroundColor: grey },
  button: { flex: 1, height: 44, borderRadius: 10, backgroundColor: grey },
})
