import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppStrings } from '#/theme/strings'
import { EstimationSearch } from '../EstimationSearch'

/** The way to a home that is not tracked yet: its estimate, where tracking starts. */
export const Search = ({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.container, containerStyle]}>
    <EstimationSearch
      placeHolder={AppStrings.trackPlaceholder}
      searchPlaceHolder={AppStrings.estimatePlaceholder}
    />
  </View>
)

const styles = StyleSheet.create({ container: { margin: 16 } })
