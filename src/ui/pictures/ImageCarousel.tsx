import { type ReactNode, useRef } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import { ConstImages, imageCarouselHeight, WIDTH } from '#/theme/device-constants'
import { UnderOfferLabel } from '../homes/UnderOfferLabel'
import { usePictureScroll } from '../scrolling/use-picture-scroll'
import { Label } from '../text/Label'
import { ImageView } from './ImageView'
import { reportSwipe } from './swipe-report'

type Props = {
  images: readonly string[]
  /** Told when the user has swiped to another picture than the first. */
  onHandleMatomo?: () => void
  navigateToGallery?: (index: number) => void
  recentlyAddedDate?: string | null
  isUnderOffer?: string
  /** Further labels beside the one that counts the pictures. */
  rightChild?: ReactNode
}

/** The pictures at the head of a property's page, each as wide as the window. */
export function ImageCarousel({
  images,
  onHandleMatomo,
  navigateToGallery,
  recentlyAddedDate,
  isUnderOffer,
  rightChild,
}: Props) {
  const last = useRef(0)
  const { inView, scrolling } = usePictureScroll((reached) => {
    if (reached === last.current) return
    last.current = reached
    if (reached > 0) reportSwipe(onHandleMatomo)
  })

  if (images.length === 0) {
    return (
      <View>
        <Picture uri={ConstImages.noImage} />
        <View style={styles.topLabels}>
          {isUnderOffer ? <UnderOfferLabel text={isUnderOffer} /> : null}
        </View>
      </View>
    )
  }

  const isOne = images.length === 1
  return (
    <View>
      <ScrollView
        horizontal
        pagingEnabled
        bounces={false}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={styles.strip}
        {...scrolling}
      >
        {images.map((uri, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice, and none moves
          <View key={index} style={styles.page}>
            {Math.abs(index - inView) <= 2 && (
              <Picture
                uri={uri}
                label={`Picture ${index + 1} of ${images.length}`}
                onPress={() => navigateToGallery?.(index)}
              />
            )}
          </View>
        ))}
      </ScrollView>
      <View style={styles.topLabels} pointerEvents="none">
        {recentlyAddedDate ? <Label text={recentlyAddedDate} /> : null}
        {isUnderOffer ? <UnderOfferLabel text={isUnderOffer} /> : null}
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.bottomLabels}
        contentContainerStyle={styles.bottomRow}
      >
        <MediaLabel
          text={isOne ? 'View 1 image' : `View all ${images.length} images`}
          onPress={() => navigateToGallery?.(0)}
        />
        {rightChild}
      </ScrollView>
    </View>
  )
}

/** A label over the pictures that leads to further ones. */
export const MediaLabel = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Label
    text={text}
    onPress={onPress}
    disabled={false}
    containerStyle={styles.mediaLabel}
    textStyle={styles.mediaText}
  />
)

type PictureProps = { uri: string; label?: string; onPress?: () => void }

const Picture = ({ uri, label, onPress }: PictureProps) => (
  <ImageView
    imageSource={{ uri }}
    size="custom"
    style={styles.picture}
    showPlaceholder
    onPress={onPress}
    aria-label={label}
  />
)

const styles = StyleSheet.create({
  strip: { height: imageCarouselHeight },
  page: { width: WIDTH },
  picture: { width: WIDTH, height: imageCarouselHeight, borderRadius: 0 },
  topLabels: {
    position: 'absolute',
    top: 8,
    left: 8,
    right: 8,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
  },
  bottomLabels: { position: 'absolute', bottom: 8, left: 0, right: 0 },
  bottomRow: { gap: 8, paddingHorizontal: 8 },
  mediaLabel: { minHeight: 32, paddingHorizontal: 12, backgroundColor: AppColors.white },
  mediaText: { fontSize: 14, lineHeight: 20, color: AppColors.darkColor },
})
