import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { EAgentAgencyTab } from '#/core'
import { AppColors } from '#/theme/colors'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type Props = {
  pageType: EAgentAgencyTab
  containerStyle?: StyleProp<ViewStyle>
  disclaimerText?: StyleProp<TextStyle>
}

/** Tells where the figures of the results come from. */
export const Disclosure = ({ pageType, containerStyle, disclaimerText }: Props) => (
  <View style={[styles.row, containerStyle]}>
    <Icon iconName={iconConstants.infoCircle} size={18} color={AppColors.infoCircleStroke} />
    <TextView
      title={`${pageType === EAgentAgencyTab.AGENT ? 'Agent' : 'Agency'} ${source}`}
      containerStyle={styles.note}
      style={[styles.text, disclaimerText]}
    />
  </View>
)

const source = `information is based on properties advertised on ${AppStrings.tarnwick}. Data includes information supplied by agencies and does not include properties with undisclosed sold prices and may include other property types.`

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  note: { flex: 1 },
  text: { fontSize: 14, lineHeight: 18, color: AppColors.infoCircleStroke },
})
