import { Image, Images } from '@rnmapbox/maps'
import { type ReactNode, useContext } from 'react'
import { SvgXml } from 'react-native-svg'
import type { MapImage } from './MapImages'
import { StyleLoadsContext } from './source-context'

/**
 * The library hands a picture to the map only as its `Images` is added, and only to the style that
 * is loaded then. So each picture has its own, which is added anew for every style.
 */
export function MapImages({ images }: { images: Record<string, MapImage> }): ReactNode {
  const styleLoads = useContext(StyleLoadsContext)
  if (styleLoads === 0) return null
  return Object.entries(images).map(([name, { svg, width, height }]) => (
    <Images key={`${styleLoads} ${name}`}>
      <Image name={name}>
        <SvgXml xml={svg} width={width} height={height} />
      </Image>
    </Images>
  ))
}
