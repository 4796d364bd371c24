import { StyleSheet } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import { TextView } from '#/ui/text/TextView'

/** The closing words of a page about a place. */
export const PlaceDescription = ({ text }: { text: Maybe<string> }) =>
  text ? <TextView title={text} containerStyle={styles.box} style={styles.text} /> : null

const styles = StyleSheet.create({
  box: {
    marginTop: 20,
    marginHorizontal: 16,
    paddingTop: 24,
    borderTopWidth: 1.5,
    borderColor: AppColors.secondry,
  },
  text: { fontSize: 16, lineHeight: 24, color: AppColors.blackShade1 },
})
