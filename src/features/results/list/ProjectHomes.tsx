import { Pressable, StyleSheet, Text, View } from 'react-native'
import type { Loose } from '#/core/records/api-record'
import { AppColors } from '#/theme/colors'
import { srImageCarouselChild } from '#/theme/device-constants'
import { FONT_FAMILY } from '#/theme/fonts'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'
import { Touchable } from '#/ui/controls/Touchable'
import { AccommodationCard } from '#/ui/homes/AccommodationCard'
import { Icon } from '#/ui/pictures/Icon'
import { ImageView } from '#/ui/pictures/ImageView'
import { getHeroImageProfile } from '#/ui/pictures/listing-pictures'
import { TextView } from '#/ui/text/TextView'

export type ProjectHome = Loose<{
  heroImageUrl: string
  imageUrlSlug: string
  priceText: string
  bedrooms: number
  bathrooms: number
  carparks: number
  studyrooms: number
  landSize: number
  landSizeSystem: string
}>

type Props<Home extends ProjectHome> = {
  homes: readonly Home[]
  onPressHome?: (home: Home) => void
  onPressAll?: () => void
}

const shown = 3

/** The first homes of a new development, with the way to all of them. */
export const ProjectHomes = <Home extends ProjectHome>({
  homes,
  onPressHome,
  onPressAll,
}: Props<Home>) => (
  <>
    {homes.slice(0, shown).map((home, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the homes stay in their places
      <Pressable key={index} role="link" style={styles.home} onPress={() => onPressHome?.(home)}>
        <ImageView
          imageSource={{
            uri: getHeroImageProfile(
              home.heroImageUrl,
              home.imageUrlSlug,
              AppStrings.imageResolution8,
            ),
          }}
          size="custom"
          style={styles.picture}
          showPlaceholder
        />
        <View style={styles.texts}>
          <TextView title={home.priceText} style={styles.price} numberOfLines={2} />
          <AccommodationCard
            data={{
              bedCount: home.bedrooms,
              bathCount: home.bathrooms,
              carCount: home.carparks,
              studyrooms: home.studyrooms,
              landSize: home.landSize,
              landSizeSystem: home.landSizeSystem ?? AppStrings.squareMeter,
            }}
            bedIcon={iconConstants.bedLarge}
            bathIcon={iconConstants.bathLarge}
            carIcon={iconConstants.carLarge}
            landIcon={iconConstants.sqmtLarge}
          />
        </View>
      </Pressable>
    ))}
    {homes.length >= shown && (
      <View style={styles.more}>
        <Icon iconName={iconConstants.searchIconWhite} size={16} />
        <Text style={styles.moreText}>{`${shown} out of ${homes.length} properties shown`}</Text>
        <Touchable accessibilityRole="link" onPress={onPressAll}>
          <Text style={styles.link}>View all in project</Text>
        </Touchable>
      </View>
    )}
  </>
)

const styles = StyleSheet.create({
  home: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: AppColors.grayShade1 },
  picture: { width: srImageCarouselChild, height: srImageCarouselChild, borderRadius: 0 },
  texts: { flex: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  price: { fontFamily: FONT_FAMILY.SANS_MEDIUM, fontSize: 16, lineHeight: 22 },
  more: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: AppColors.grayShade7,
  },
  moreText: {
    flexGrow: 1,
    fontFamily: FONT_FAMILY.SANS_REGULAR,
    fontSize: 14,
    color: AppColors.white,
  },
  link: {
    fontFamily: FONT_FAMILY.SANS_MEDIUM,
    fontSize: 14,
    textDecorationLine: 'underline',
    color: AppColors.white,
  },
})
