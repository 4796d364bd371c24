import { StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { Label } from '../text/Label'

/** The status of a home, over its pictures. */
export const UnderOfferLabel = ({ text }: { text?: string }) => (
  <Label text={text} containerStyle={styles.chip} textStyle={styles.text} />
)

const styles = StyleSheet.create({
  chip: { backgroundColor: AppColors.primary },
  text: { color: AppColors.white },
})
