import { Image, StyleSheet } from 'react-native'
import { splashImageHeightWidth } from '#/theme/device-constants'
import picture from '../../assets/splash.png'

/** Goes on where the system's own start screen ends, also when the network does not answer. */
export const LauncherPicture = () => (
  <Image source={picture} style={styles.picture} resizeMode="contain" />
)

const styles = StyleSheet.create({
  picture: { width: splashImageHeightWidth, height: splashImageHeightWidth },
})
