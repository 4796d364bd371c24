import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { Icon } from '#/ui/pictures/Icon'
import { ELocationType } from '#/ui/search/search-navigation'
import { KorText } from '#/ui/text/KorText'
import type { ChosenLocation } from './search-input'

type Props = {
  onPress: (choice: ChosenLocation) => void
  /** The device is being located. */
  isBusy?: boolean
}

const currentLocation = {
  displayText: AppStrings.currentLocation,
  locationType: ELocationType.userLocation,
}

/** Offers to search around the device. */
export const Suggested = ({ onPress, isBusy = false }: Props) => (
  <View style={styles.section}>
    <KorText text={AppStrings.suggested} style={styles.heading} role="heading" />
    <Touchable
      style={styles.row}
      onPress={() => onPress(currentLocation)}
      disabled={isBusy}
      aria-busy={isBusy}
    >
      <Icon iconName={iconConstants.currentLocationIcon} color={AppColors.primary} size={20} />
      <KorText
        text={AppStrings.currentLocation}
        containerStyle={styles.name}
        style={styles.nameText}
      />
      {isBusy ? <ActivityIndicator aria-label="Loading" color={AppColors.primary} /> : null}
    </Touchable>
  </View>
)

const styles = StyleSheet.create({
  section: { paddingHorizontal: 16, paddingBottom: 8 },
  heading: {
    paddingTop: 8,
    paddingBottom: 4,
    fontFamily: FONT_FAMILY.GOLOS_SWMI_BOLD,
    fontSize: 16,
    lineHeight: 24,
    color: AppColors.blackShade1,
  },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  nameText: { fontSize: 16, lineHeight: 22, color: AppColors.blackShade1 },
})
