import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { heightScale } from '#/theme/scaling'
import { KorIcon } from '#/ui/pictures/KorIcon'

/** The sign above the texts that fill an empty screen or end a list. */
export const CircledIcon = ({ iconName }: { iconName: string }) => (
  <View style={styles.circle}>
    <KorIcon iconName={iconName} size={heightScale(22)} color={AppColors.primary} />
  </View>
)

const diameter = heightScale(60)

const styles = StyleSheet.create({
  circle: {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppColors.white,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.12)',
  },
})
