import { useEffect, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { logError } from '#/shell/error-log'
import { AppColors } from '#/theme/colors'
import {
  ConstImages,
  srImageCarouselHeight,
  srImageCarouselHeightBasic,
  WIDTH,
} from '#/theme/device-constants'
import { iconConstants } from '#/theme/icons'
import { Icon } from './Icon'
import { ImageView } from './ImageView'
import { Label } from './Label'
import { useScrollRest } from './scroll-moves'
import { UnderOfferLabel } from './UnderOfferLabel'

type Props = {
  images: readonly string[]
  /** Told when the user looks through the pictures. */
  onHandleMatomo?: () => void
  recentlyAddedDate?: string
  isUnderOffer?: string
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
  const [index, setIndex] = useState(0)
  const strip = useRef<ScrollView>(null)
  const [isSettled, settle] = useSettling()
  const last = images.length - 1

  const scrollRest = useScrollRest((offset) => {
    const reached = Math.round(offset / WIDTH)
    if (last < 1 || reached === index) return
    setIndex(reached)
    if (reached === 0 || reached === last) return
    try {
      onHandleMatomo?.()
    } catch (error) {
      logError({ error, eventName: '/List/onSwipePictures' })
    }
  })

  const showPicture = (target: number) => {
    strip.current?.scrollTo({ x: target * WIDTH, animated: true })
    setIndex(target)
    onHandleMatomo?.()
  }

  if (last < 0) {
    return (
      <View>
        <Picture
          uri={isComingSoon ? ConstImages.comingSoon : ConstImages.noImage}
          height={srImageCarouselHeight}
        />
        <View style={styles.labels}>
          {isUnderOffer ? <UnderOfferLabel text={isUnderOffer} /> : null}
        </View>
      </View>
    )
  }

  return (
    <View>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        bounces={false}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        removeClippedSubviews
        style={{ height: conditionalHeight }}
        onTouchStart={settle}
        {...scrollRest}
      >
        {images.map((uri, page) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a picture may come twice, and none moves
          <View key={page} style={styles.page}>
            {Math.abs(page - index) <= (isSettled ? 1 : 0) && (
              <Picture uri={uri} height={conditionalHeight} />
            )}
          </View>
        ))}
      </ScrollView>
      <View style={styles.labels}>
        {recentlyAddedDate ? (
          <Label
            text={recentlyAddedDate}
            containerStyle={styles.recentlyAdded}
            textStyle={styles.recentlyAddedText}
          />
        ) : null}
        {isUnderOffer ? <UnderOfferLabel text={isUnderOffer} /> : null}
      </View>
      {last > 0 && (
        <View style={[styles.arrows, { top: conditionalHeight / 2 - 22 }]} pointerEvents="box-none">
          {index > 0 ? (
            <Arrow
              iconName={iconConstants.leftArrow2}
              label="Previous picture"
              isSmall={conditionalHeight === srImageCarouselHeightBasic}
              onPress={() => showPicture(index - 1)}
            />
          ) : (
            <View />
          )}
          {index < last && (
            <Arrow
              iconName={iconConstants.rightArrow2}
              label="Next picture"
              isSmall={conditionalHeight === srImageCarouselHeightBasic}
              onPress={() => showPicture(index + 1)}
            />
          )}
        </View>
      )}
    </View>
  )
}

/** The time that a home has to stay on the screen before its further pictures are loaded. */
const settlingTime = 300

/** Most homes of a long list fly past: they need one picture only. */
function useSettling() {
  const [isSettled, setIsSettled] = useState(false)
  const settle = () => setIsSettled(true)
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), settlingTime)
    return () => clearTimeout(timer)
  }, [])
  return [isSettled, settle] as const
}

const Picture = ({ uri, height }: { uri: string; height: number }) => (
  <ImageView
    imageSource={{ uri }}
    size="custom"
    style={[styles.picture, { height }]}
    showPlaceholder
  />
)

type ArrowProps = { iconName: string; label: string; isSmall: boolean; onPress: () => void }

const Arrow = ({ iconName, label, isSmall, onPress }: ArrowProps) => (
  <Icon
    iconName={iconName}
    size={24}
    containerStyle={[styles.arrow, isSmall && styles.smallArrow]}
    isDisabled={false}
    onPress={onPress}
    aria-label={label}
  />
)

const styles = StyleSheet.create({
  page: { width: WIDTH, backgroundColor: AppColors.whiteShade1 },
  picture: { width: WIDTH, borderRadius: 0 },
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
