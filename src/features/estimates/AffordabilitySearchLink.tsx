import { StyleSheet, Text } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { AppStrings } from '#/theme/strings'

/** Offers to search by what the user can pay instead. */
export const AffordabilitySearchLink = () => (
  <Text style={styles.text}>
    {`${AppStrings.onBudget} `}
    <Text
      role="link"
      suppressHighlighting
      style={styles.link}
      onPress={() => NavigationService.navigate(RouteNames.affordabilitySearch)}
    >
      {AppStrings.tryAffordabilitySearch}
    </Text>
  </Text>
)

const styles = StyleSheet.create({
  text: {
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.blackShade1,
  },
  link: { color: AppColors.primary, textDecorationLine: 'underline' },
})
