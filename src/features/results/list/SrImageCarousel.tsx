import { useRef, useState } from 'react'
import { type ScrollView, StyleSheet, View } from 'react-native'
import { AppColors } from '#/theme/colors'
import {
  ConstImages,
  srImageCarouselHeight,
  srImageCarouselHeightBasic,
  WIDTH,
} from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { UnderOfferLabel } from '#/ui/homes/UnderOfferLabel'
import { Icon } from '#/ui/pictures/Icon'
import { Image } from '#/ui/pictures/Image'
import { ImageView } from '#/ui/pictures/ImageView'
import { useHasSettled } from '#/ui/screen/use-has-settled'
import { SidewaysStrip } from '#/ui/scrolling/SidewaysStrip'
import { usePictureScroll } from '#/ui/scrolling/use-picture-scroll'
import { Label } from '#/ui/text/Label'

type Props = {
  images: readonly string[]
  /** Told when the user looks through the pictures. */
  onHandleMatomo?: () => void
  recentlyAddedDate?: string
  isUnderOffer?: string
  /** Of the pictures; what stands for none keeps its own height. */
  conditionalHeight?: number
  isComingSoon?: boolean
}

/** The pictures of a home, one at a time, each as wide as the window. */
export function SrImageCarousel({
  images,
  onHandleMatomo,
  recentlyAddedDate = '',
  isUnderOffer = '',
  conditionalHeight = srImageCarouselHeight,
  isComingSoon = false,
}: Props) {
  const [firstImage = isComingSoon ? ConstImages.comingSoon : ConstImages.noImage] = images
  const frame = useRef<View>(null)
  const hasSettled = useHasSettled(frame, firstImage)
  const height = images.length ? conditionalHeight : srImageCarouselHeight
  return (
    <View ref={frame}>
      <Picture uri={firstImage} height={height} />
      {hasSettled && images.length > 1 && (
        <Strip images={images} height={height} onLookThrough={onHandleMatomo} />
      )}
      <View style={styles.labels}>
        {recentlyAddedDate && images.length ? (
          <Label
            text={recentlyAddedDate}
            containerStyle={styles.recentlyAdded}
            textStyle={styles.recentlyAddedText}
          />
        ) : null}
        {isUnderOffer ? <UnderOfferLabel text={isUnderOffer} /> : null}
      </View>
    </View>
  )
}

type StripProps = { images: readonly string[]; height: number; onLookThrough?: () => void }

/** Lies over the first picture, which it shows once more, so that the change cannot be seen. */
function Strip({ images, height, onLookThrough }: StripProps) {
  const [index, setIndex] = useState(0)
  const strip = useRef<ScrollView>(null)
  const last = images.length - 1

  const { inView, scrolling } = usePictureScroll((reached) => {
    if (reached === index) return
    setIndex(reached)
    if (reached > 0 && reached < last) onLookThrough?.()
  })

  const showPicture = (target: number) => {
    strip.current?.scrollTo({ x: target * WIDTH, animated: true })
    setIndex(target)
    onLookThrough?.()
  }

  const isSmall = height === srImageCarouselHeightBasic
  return (
    <>
      <SidewaysStrip
        ref={strip}
        aria-label="Pictures"
        pagingEnabled
        bounces={false}
        decelerationRate="fast"
        scrollEventThrottle={16}
        removeClippedSubviews
        style={StyleSheet.absoluteFill}
        {...scrolling}
      >
        <Image source={{ uri: images[0] }} style={{ width: WIDTH, height }} />
        {images.slice(1).map((uri, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice, and none moves
          <View key={place} style={styles.page}>
            {Math.abs(place + 1 - inView) < 2 && <Picture uri={uri} height={height} />}
          </View>
        ))}
      </SidewaysStrip>
      <View style={[styles.arrows, { top: height / 2 - 22 }]} pointerEvents="box-none">
        {index > 0 ? (
          <Icon
            iconName={iconConstants.leftArrow2}
            containerStyle={[styles.arrow, isSmall && styles.smallArrow]}
            isDisabled={false}
            onPress={() => showPicture(index - 1)}
            aria-label="Previous picture"
          />
        ) : (
          <View />
        )}
        {index < last && (
          <Icon
            iconName={iconConstants.rightArrow2}
            containerStyle={[styles.arrow, isSmall && styles.smallArrow]}
            isDisabled={false}
            onPress={() => showPicture(index + 1)}
            aria-label="Next picture"
          />
        )}
      </View>
    </>
  )
}

const Picture = ({ uri, height }: { uri: string; height: number }) => (
  <ImageView
    imageSource={{ uri }}
    size="custom"
    style={[styles.picture, { height }]}
    showPlaceholder
  />
)

const styles = StyleSheet.create({
  picture: { width: WIDTH, borderRadius: 0, backgroundColor: AppColors.whiteShade1 },
  page: { width: WIDTH, backgroundColor: AppColors.whiteShade1 },
  labels: {
    position: 'absolute',
    top: 5,
    left: 5,
    right: 5,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
  },
  recentlyAdded: { backgroundColor: AppColors.whiteShade1 },
  recentlyAddedText: { color: AppColors.darkColor },
  arrows: {
    position: 'absolute',
    left: 8,
    right: 8,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  arrow: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: AppColors.lightBlackShade1,
  },
  smallArrow: { width: 38, height: 38, borderRadius: 19 },
})
