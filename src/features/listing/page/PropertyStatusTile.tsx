import { StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Button } from '#/ui/controls/Button'
import { Icon } from '#/ui/pictures/Icon'
import { TextView } from '#/ui/text/TextView'

type Props = { saleMethodText?: string; onPress: () => void }

/** Leads from an older page of a home to the one that offers it now. */
export const PropertyStatusTile = ({ saleMethodText = '', onPress }: Props) => (
  <View style={styles.tile}>
    <View style={styles.row}>
      <Icon iconName={iconConstants.propertyForSaleIcon} size={22} />
      <View style={styles.texts}>
        <TextView
          title={`${AppStrings.viewListingPropertyIs} ${saleMethodText}!`}
          style={styles.title}
        />
        <TextView title={AppStrings.viewListingDescription} style={styles.text} numberOfLines={3} />
      </View>
    </View>
    <Button
      buttonTitle={AppStrings.viewListing}
      buttonTitleStyle={styles.buttonTitle}
      containerStyle={styles.button}
      onPress={onPress}
    />
  </View>
)

const styles = StyleSheet.create({
  tile: {
    gap: 16,
    marginHorizontal: 16,
    marginVertical: 16,
    paddingVertical: 24,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: AppColors.bubbles,
  },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  text: { fontSize: 14, lineHeight: 20 },
  button: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    backgroundColor: AppColors.transparent,
  },
  buttonTitle: { color: AppColors.primary },
})
