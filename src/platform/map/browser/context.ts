import { createContext, useContext } from 'react'
import type { MapPress } from '../types'
import type { OpenMap } from './open-map'

export type PressHandlers = Map<string, (press: MapPress) => void>

type MapContext = OpenMap & {
  /** Who hears of a press on a feature, by source. */
  pressHandlers: PressHandlers
}

export const MapContext = createContext<MapContext | undefined>(undefined)

export function useMap(): MapContext {
  const context = useContext(MapContext)
  if (!context) throw new Error('Map components must stand inside a MapView')
  return context
}
