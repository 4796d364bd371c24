/*
 * Draws a gradient card with a heading, a text, a button and a picture, and opens the news page in
 * the app's web view when the button is pressed. It takes no props and keeps no state, since
 * address, picture and colours come from shared constants. The picture comes last because it is
 * meant to sit on the card's lower edge.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { NavigationService } from '#/shell/navigation'
import { RouteNames } from '#/shell/routes'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { WebLinks } from '#/theme/web-links'
import { Button } from '#/ui/controls/Button'
import { ImageView } from '#/ui/pictures/ImageView'
import { TextView } from '#/ui/text/TextView'

/** Leads to the site's news. */
export function SubscribeForNews() {
  const openNews = () =>
    NavigationService.navigate(RouteNames.commonWebView, { url: WebLinks.newsUrl })

  // The first colour stays solid for the first 30% of the way and then blends into the second. The
  // end point lies at 1.1, past the right edge, so even the lower right corner does not quite
  // reach the second colour.
  return (
    <LinearGradient
      colors={[AppColors.primary, AppColors.labelBgColor]}
      locations={[0.3, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1.1, y: 1 }}
      style={styles.card}
    >
      <TextView title={'Stay informed,\nto stay ahead'} style={styles.title} role="heading" />
      <TextView
        title="All the latest in real estate news and expert advice for buying, selling and researching."
        style={styles.text}
      />
      <Button
        buttonTitle="Explore headlines"
        buttonTitleStyle={styles.buttonTitle}
        containerStyle={styles.button}
        onPress={openNews}
      />
      <ImageView
        imageSource={{ uri: ConstImages.subscribeToday }}
        size="custom"
        resizeMode="contain"
        style={styles.picture}
        imageContainer={styles.pictureBox}
      />
    </LinearGradient>
  )
}

/**
 * The card has no bottom padding, so the picture's box ends at its lower edge. The margin of -24
 * in `pictureBox` cancels the card's horizontal padding of 24 on the right; change one and the
 * other has to follow.
 */
const styles = StyleSheet.create({
  card: { marginTop: 10, paddingTop: 24, paddingHorizontal: 24, borderRadius: 10 },
  title: {
    fontFamily: FONT_FAMILY.SANS_BOLD,
    fontSize: 28,
    lineHeight: 34,
    color: AppColors.white,
  },
  text: {
    marginTop: 15,
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    lineHeight: 20,
    color: AppColors.white,
  },
  button: {
    minHeight: 35,
    marginTop: 30,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 20,
    borderColor: AppColors.white,
    backgroundColor: AppColors.white,
  },
  buttonTitle: { color: AppColors.primary },
  pictureBox: { alignSelf: 'flex-end', marginRight: -24 },
  picture: { width: 230, height: 130, borderRadius: 0 },
})
