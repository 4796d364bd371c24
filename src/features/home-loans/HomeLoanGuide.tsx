import { ScrollView, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { Touchable } from '#/ui/controls/Touchable'
import { ImageView } from '#/ui/pictures/ImageView'
import { KorText } from '#/ui/text/KorText'
import type { HomeLoanGuideSection } from './home-loan-guides'
import { IconHeading } from './IconHeading'
import { openPage } from './targets'

/** Articles that go deeper. */
export const HomeLoanGuide = ({ title, description, items }: HomeLoanGuideSection) => (
  <View style={styles.section}>
    <View style={styles.texts}>
      <IconHeading iconName={iconConstants.compass} text={title} />
      <KorText text={description} style={styles.description} />
    </View>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.tiles}
    >
      {items.map((item) => (
        <Touchable
          key={item.url}
          accessibilityRole="link"
          style={styles.tile}
          onPress={() => openPage(item.url)}
        >
          <ImageView
            imageSource={{ uri: item.image }}
            size="custom"
            style={styles.picture}
            resizeMode="cover"
          />
          <KorText text={item.title} style={styles.tileTitle} />
        </Touchable>
      ))}
    </ScrollView>
  </View>
)

const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 24 },
  texts: { gap: 8, paddingHorizontal: 16 },
  description: { fontSize: 15, lineHeight: 22 },
  tiles: { gap: 16, paddingHorizontal: 16 },
  tile: { width: 260, gap: 16 },
  picture: { width: 260, height: 160, borderRadius: 8 },
  tileTitle: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 16,
    lineHeight: 22,
    color: AppColors.blackColor,
  },
})
