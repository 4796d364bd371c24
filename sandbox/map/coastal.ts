import { country } from './cells'
import { geography } from './geography/geography'
import { Shape } from './geography/shape'
import { spotAt } from './mercator'
import { once } from './once'

/** The cells that the coast runs through; all others need no cutting. */
const coastalCells = once(() => {
  const { net } = country()
  const found = new Set<number>()
  let nearest = 0
  for (const { shape, line } of geography().features) {
    if (shape !== Shape.coast) continue
    for (const [lon, lat] of line) {
      nearest = net.find(...spotAt(lon, lat), nearest)
      found.add(nearest)
    }
  }
  return found
})

export const isCoastal = (id: number) => coastalCells().has(id)
