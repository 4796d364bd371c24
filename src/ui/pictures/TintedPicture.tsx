import { LinearGradient } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { Image } from './Image'

type Props = { uri: string; style: StyleProp<ViewStyle> }

/** The picture behind a page's heading, under the brand's colours. */
export const TintedPicture = ({ uri, style }: Props) => (
  <View style={style}>
    <Image source={{ uri }} contentFit="cover" transition={200} style={StyleSheet.absoluteFill} />
    <LinearGradient
      colors={[AppColors.rgbaGradient3, AppColors.rgbaGradient4, AppColors.rgbaGradient5]}
      locations={[0, 0.4, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={StyleSheet.absoluteFill}
    />
  </View>
)
