import type { OrnamentPosition } from '../view-props'
import type { OpenMap } from './open-map'

/** Draws the logo and the credits at the places where the phones' library has its own. */
export function drawOrnaments(
  { map, maplibre }: OpenMap,
  { logo, attribution }: { logo?: OrnamentPosition; attribution?: OrnamentPosition },
): () => void {
  const drawn = [
    logo && { control: new maplibre.LogoControl({ compact: false }), position: logo },
    attribution && {
      control: new maplibre.AttributionControl({ compact: true }),
      position: attribution,
    },
  ].filter((one) => one !== undefined)

  for (const { control, position } of drawn) {
    const element = control.onAdd(map)
    element.style.position = 'absolute'
    element.style.margin = '0'
    for (const [edge, distance] of Object.entries(position)) {
      element.style.setProperty(edge, `${distance}px`)
    }
    map.getContainer().append(element)
  }
  return () => {
    for (const { control } of drawn) control.onRemove()
  }
}
