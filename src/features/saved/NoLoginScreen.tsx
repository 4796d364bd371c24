import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppColors } from '#/theme/colors'
import { Button } from '#/ui/controls/Button'
import { ImageView } from '#/ui/pictures/ImageView'
import { HeaderDescription } from '#/ui/text/HeaderDescription'
import { TextView } from '#/ui/text/TextView'

type Props = CardProps & { title: string; sourceImg: string; style?: StyleProp<ViewStyle> }

/** Stands where the user has nothing yet, and says how to change that. */
export const NoLoginScreen = ({ title, sourceImg, style, ...card }: Props) => (
  <View style={[styles.screen, style]}>
    <ImageView
      imageSource={{ uri: sourceImg }}
      resizeMode="contain"
      size="custom"
      style={styles.picture}
    />
    <HeaderDescription title={title} headingStyle={styles.title} />
    <LoginCard {...card} />
  </View>
)

type CardProps = { message: string; buttonTitle: string; onPress: () => void }

const LoginCard = ({ message, buttonTitle, onPress }: CardProps) => (
  <View style={styles.card}>
    <TextView title={message} style={styles.message} />
    <Button buttonTitle={buttonTitle} containerStyle={styles.button} onPress={onPress} />
  </View>
)

const styles = StyleSheet.create({
  screen: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 24,
    paddingHorizontal: 16,
    paddingVertical: 24,
    backgroundColor: AppColors.white,
  },
  picture: { width: 127, height: 100, borderRadius: 0 },
  title: { fontSize: 24, lineHeight: 32, textAlign: 'center' },
  card: { alignSelf: 'stretch', gap: 24 },
  message: { fontSize: 16, lineHeight: 24, textAlign: 'center', color: AppColors.subTitleGray },
  button: { alignSelf: 'stretch', justifyContent: 'center', paddingVertical: 14 },
})
