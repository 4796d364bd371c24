import { StyleSheet } from 'react-native'
import { AppColors } from '#/theme/colors'
import { homePropertyToolsWidth, isPad, opacityForHome } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { Touchable } from '#/ui/controls/Touchable'
import { ImageView } from '#/ui/pictures/ImageView'
import { TextView } from '#/ui/text/TextView'

type Props = { title: string; description?: string; picture: string; onPress: () => void }

export const toolCardWidth = isPad ? 450 : homePropertyToolsWidth

/** Leads to a part of the app that helps, in a row of such cards. */
export const ToolCard = ({ title, description, picture, onPress }: Props) => (
  <Touchable
    style={styles.card}
    activeOpacity={opacityForHome}
    onPress={() => requestAnimationFrame(onPress)}
  >
    <ImageView
      imageSource={{ uri: picture }}
      size="custom"
      resizeMode="contain"
      style={styles.picture}
    />
    <TextView title={title} style={styles.title} numberOfLines={2} />
    {description && <TextView title={description} style={styles.description} numberOfLines={2} />}
  </Touchable>
)

const styles = StyleSheet.create({
  card: {
    width: toolCardWidth,
    gap: 24,
    padding: 24,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: AppColors.secondry,
    backgroundColor: AppColors.white,
  },
  picture: { width: toolCardWidth - 50, height: 150 },
  title: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 20, lineHeight: 26 },
  description: { fontSize: 16, lineHeight: 22, color: AppColors.iconColor },
})
