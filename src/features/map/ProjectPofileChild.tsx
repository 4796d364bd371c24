import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import type { Loose } from '#/core/records/api-record'
import { guarded } from '#/shell/guarded'
import { AppColors } from '#/theme/colors'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { getProjectProfileHeroImage } from '#/ui/display/address-display'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { openProjectHome } from '#/ui/homes/open-project'
import { Icon } from '#/ui/pictures/Icon'
import { ImageView } from '#/ui/pictures/ImageView'
import { TextView } from '#/ui/text/TextView'

/** One home of a new development. */
export type ProjectChild = Loose<{
  id: number
  detailUrl: string
  listingDetailLink: string
  title: string
  priceText: string
  bedrooms: number
  bathrooms: number
  carparks: number
  carSpaces: number
  studyrooms: number
  landSize: number
  landSizeSystem: string
  heroImageUrl: string
  imageUrlSlug: string
  isHidden: boolean
}>

type Props = {
  properties: readonly ProjectChild[]
  /** On the results only the first homes are listed, with a link to the others. */
  isListingSrPage?: boolean
  /** How many homes it takes for that link to show. */
  viewAllFrom?: number
  onPressViewAll?: () => void
  maxHeight?: number
  cardContainerStyle?: StyleProp<ViewStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

const shownOnResults = 3

/** The homes for sale in a new development. */
export function ProjectPofileChild({
  properties: homes,
  isListingSrPage = false,
  viewAllFrom = shownOnResults,
  onPressViewAll,
  maxHeight,
  cardContainerStyle,
  contentContainerStyle,
}: Props) {
  const properties = homes.filter(({ isHidden }) => !isHidden)
  const shown = isListingSrPage ? properties.slice(0, shownOnResults) : properties
  return (
    <>
      <ScrollView
        scrollEnabled={properties.length > 1}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        style={[styles.list, { maxHeight }]}
        contentContainerStyle={[styles.listContent, contentContainerStyle]}
      >
        {shown.map((home) => (
          <ProjectChildCard
            key={home.id}
            imageSource={getProjectProfileHeroImage(home)}
            data={home}
            onPressChild={() => openHome(home)}
            isListingSrPage={isListingSrPage}
            containerStyle={cardContainerStyle}
          />
        ))}
      </ScrollView>
      {isListingSrPage && properties.length >= viewAllFrom && (
        <Touchable style={styles.viewAll} onPress={onPressViewAll}>
          <TextView
            title={`View All ${properties.length} matching properties`}
            style={styles.viewAllText}
            numberOfLines={1}
          />
          <Icon iconName={iconConstants.sliderRight} size={12} color={AppColors.iconColor} />
        </Touchable>
      )}
    </>
  )
}

const openHome = (home: ProjectChild) =>
  guarded('/onPressProfileCard/onPressProfileCard', () => openProjectHome(home))

type CardProps = {
  imageSource?: { uri: string }
  data: ProjectChild
  onPressChild?: () => void
  isListingSrPage?: boolean
  containerStyle?: StyleProp<ViewStyle>
  descriptionContainerStyle?: StyleProp<ViewStyle>
}

export function ProjectChildCard({
  imageSource,
  data: home,
  onPressChild,
  isListingSrPage = false,
  containerStyle,
  descriptionContainerStyle,
}: CardProps) {
  const { title, priceText } = home
  return (
    <Touchable style={[styles.card, containerStyle]} onPress={onPressChild} activeOpacity={0.8}>
      <View style={styles.pictureBox}>
        <ImageView
          imageSource={imageSource}
          size="custom"
          style={isListingSrPage ? styles.insetPicture : styles.picture}
        />
      </View>
      <View style={[styles.texts, descriptionContainerStyle]}>
        <TextView
          title={isListingSrPage ? title : priceText}
          style={styles.title}
          numberOfLines={1}
        />
        {isListingSrPage && <TextView title={priceText} style={styles.text} numberOfLines={1} />}
        <AccommodationCard
          data={{
            bedCount: home.bedrooms,
            bathCount: home.bathrooms,
            carCount: home.carparks ?? home.carSpaces,
            studyrooms: home.studyrooms,
            landSize: home.landSize,
            landSizeSystem: home.landSizeSystem ?? AppStrings.squareMeter,
          }}
          bedIcon={iconConstants.bedLarge}
          bathIcon={iconConstants.bathLarge}
          carIcon={iconConstants.carLarge}
          landIcon={iconConstants.sqmtLarge}
          textStyle={styles.text}
          containerStyle={styles.rooms}
        />
      </View>
    </Touchable>
  )
}

const pictureBox = { width: 116, height: 100 }

const styles = StyleSheet.create({
  list: { flexGrow: 0, backgroundColor: AppColors.white },
  listContent: { paddingTop: 10 },
  viewAll: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderTopWidth: 1,
    borderTopColor: AppColors.grayShade1,
  },
  viewAllText: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 14 },
  card: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: AppColors.grayShade1 },
  pictureBox,
  picture: { ...pictureBox, borderRadius: 0 },
  insetPicture: {
    width: 0.8 * pictureBox.width,
    height: 90,
    marginTop: 12,
    marginLeft: 12,
    borderRadius: 8,
  },
  texts: { flex: 1, justifyContent: 'center', gap: 4, paddingHorizontal: 12, paddingVertical: 8 },
  title: { fontFamily: FONT_FAMILY.SANS_SEMI_BOLD, fontSize: 16, lineHeight: 22 },
  text: { fontSize: 16, lineHeight: 22 },
  rooms: { flexWrap: 'nowrap', overflow: 'hidden' },
})
