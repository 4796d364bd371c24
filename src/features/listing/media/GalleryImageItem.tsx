import { useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { fitContainer, type Size } from 'react-native-zoom-toolkit'
import { logError } from '#/shell/error-log'
import { AppColors } from '#/theme/colors'
import { ConstImages } from '#/theme/device-constants'
import { Image } from '#/ui/pictures/Image'

type Props = {
  url?: string
  /** What the picture has to fit into. */
  area: Size<number>
  /** The picture that the user has asked for; those beside it can wait. */
  isFirst: boolean
  label: string
}

/** One picture of the gallery, as large as the screen allows. */
export function GalleryImageItem({ url, area, isFirst, label }: Props) {
  const [ratio, setRatio] = useState(1)
  const [isLoading, setIsLoading] = useState(true)
  const [hasFailed, setHasFailed] = useState(false)

  return (
    <View>
      <Image
        source={{ uri: url && !hasFailed ? url : ConstImages.noImage }}
        contentFit="contain"
        priority={isFirst ? 'high' : 'low'}
        style={fitContainer(ratio, area)}
        alt={label}
        onLoad={({ source }) => setRatio(source.width / source.height || 1)}
        onLoadEnd={() => setIsLoading(false)}
        onError={({ error }) => {
          setHasFailed(true)
          logError({ error, eventName: '/PhotoGallery/GalleryImageItem/onError' })
        }}
      />
      {isLoading && (
        <ActivityIndicator
          aria-hidden
          size="large"
          color={AppColors.quaternary}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  )
}
