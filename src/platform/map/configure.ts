export type MapSettings = {
  /** Address of the map service, which `mapbox://` addresses lead to. */
  server: string
  accessToken: string
}

let settings: MapSettings = { server: '', accessToken: '' }

/** To be called once, before the first map is drawn. */
export function configureMap(mapSettings: MapSettings) {
  settings = mapSettings
}

export const getMapSettings = () => settings
