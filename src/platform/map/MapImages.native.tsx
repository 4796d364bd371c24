import { Image, Images } from '@rnmapbox/maps'
import { SvgXml } from 'react-native-svg'
import type { MapImage } from './MapImages'

export function MapImages({ images }: { images: Record<string, MapImage> }) {
  return (
    <Images>
      {Object.entries(images).map(([name, { svg, width, height }]) => (
        <Image key={name} name={name}>
          <SvgXml xml={svg} width={width} height={height} />
        </Image>
      ))}
    </Images>
  )
}
