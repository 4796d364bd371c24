import type { ImageContentFit, ImageStyle } from 'expo-image'
import { memo, useEffect, useState } from 'react'
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { decodeHtmlEntities } from '../text/html-entities'
import { Image } from './Image'

type Props = {
  imageSource?: { uri?: string; headers?: Record<string, string> }
  resizeMode?: keyof typeof fits
  /** With "custom" the box is that of `style`, with "fill" that of `imageContainer`. */
  size?: 'small' | 'custom' | 'fill'
  style?: StyleProp<ImageStyle>
  imageContainer?: StyleProp<ViewStyle>
  onPress?: () => void
  /** Shows the no-image picture instead of a busy indicator while the picture loads. */
  showPlaceholder?: boolean
  /** What the picture shows; without it screen readers pass the picture over. */
  'aria-label'?: string
}

const noImage = { uri: ConstImages.noImage }

/** A weak signal costs pictures: each is asked for again after these pauses. */
const PAUSES = [3000, 15_000, 60_000]

/** A remote picture in a box of fixed size, with a stand-in for one that is missing or fails. */
export const ImageView = memo(function ImageView({
  imageSource,
  resizeMode = 'cover',
  size,
  style,
  imageContainer,
  onPress,
  showPlaceholder = false,
  'aria-label': name,
}: Props) {
  const label = name && decodeHtmlEntities(name)
  const uri = imageSource?.uri
  const [isLoading, setIsLoading] = useState(true)
  const [hasFailed, setHasFailed] = useState(false)
  const [failures, setFailures] = useState(0)
  const [triedUri, setTriedUri] = useState(uri)
  if (uri !== triedUri) {
    setTriedUri(uri)
    setHasFailed(false)
    setFailures(0)
    setIsLoading(true)
  }
  const pause = hasFailed ? PAUSES[failures - 1] : undefined

  useEffect(() => {
    if (!pause) return
    const timer = setTimeout(() => setHasFailed(false), pause)
    return () => clearTimeout(timer)
  }, [pause])

  const isMissing = !uri || hasFailed
  const box = [
    styles.default,
    size === 'small' && styles.smallImage,
    size === 'fill' && styles.filling,
    size === 'custom' && style,
  ]
  const frame = size === 'fill' && StyleSheet.absoluteFill

  const picture = (
    <>
      <Image
        source={isMissing ? noImage : imageSource}
        // A phone's long list uses one row for many homes: the last one's picture must not stay in it.
        recyclingKey={uri}
        contentFit={isMissing ? 'cover' : fits[resizeMode]}
        style={box}
        loading="lazy"
        alt={onPress ? undefined : label}
        onError={() => {
          setIsLoading(false)
          // The stand-in can fail as well.
          if (isMissing) return
          setHasFailed(true)
          setFailures((count) => count + 1)
        }}
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && !isMissing ? (
        <View style={[styles.indicatorStyle, box]} aria-hidden>
          {showPlaceholder ? (
            <Image source={noImage} style={styles.noImageStyle} />
          ) : (
            <ActivityIndicator size="small" color={AppColors.primary} />
          )}
        </View>
      ) : null}
    </>
  )

  return (
    <View style={imageContainer}>
      {onPress ? (
        <TouchableOpacity
          style={frame}
          activeOpacity={0.8}
          onPress={onPress}
          accessibilityRole="button"
          aria-label={label}
        >
          {picture}
        </TouchableOpacity>
      ) : (
        <View style={frame}>{picture}</View>
      )}
    </View>
  )
})

/** The names that React Native's own pictures use. */
const fits = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
} satisfies Record<string, ImageContentFit>

const styles = StyleSheet.create({
  default: { width: 400, height: 160, borderRadius: 12 },
  smallImage: { width: 80, height: 80, borderRadius: 8 },
  filling: { width: '100%', height: '100%', borderRadius: 0 },
  indicatorStyle: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  noImageStyle: { width: '100%', height: '100%' },
})
