const markerClass = 'map-marker'

export function createMarkerElement(): HTMLElement {
  const element = document.createElement('div')
  element.className = markerClass
  return element
}

/** Markers lie inside the map's surface, whose events therefore include theirs. */
export const isOnMarker = ({ target }: Event) =>
  target instanceof Element && target.closest(`.${markerClass}`) !== null
