import { type ReactNode, useEffect } from 'react'
import { useMap } from './browser/context'
import type { MapPicture } from './browser/map-content'

export type MapImage = { svg: string; width: number; height: number }

/**
 * Pictures for symbol layers, by name. A name keeps its picture: another one needs another name.
 * Texts in them are safe only in fonts of the system.
 */
export function MapImages({ images }: { images: Record<string, MapImage> }): ReactNode {
  const { content } = useMap()

  useEffect(() => {
    for (const [name, image] of Object.entries(images)) {
      content.offerPicture(name, () => draw(image))
    }
  }, [content, images])

  return null
}

async function draw({ svg, width, height }: MapImage): Promise<MapPicture> {
  const image = new Image(width, height)
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`
  await image.decode()

  const pixelRatio = window.devicePixelRatio
  const canvas = document.createElement('canvas')
  canvas.width = Math.ceil(width * pixelRatio)
  canvas.height = Math.ceil(height * pixelRatio)
  const context = canvas.getContext('2d')
  if (!context) throw new Error('This browser draws no pictures')
  context.drawImage(image, 0, 0, canvas.width, canvas.height)
  return { data: context.getImageData(0, 0, canvas.width, canvas.height), pixelRatio }
}
