const { floor, imul } = Math

/** A number from 0 to 1 that belongs to a whole-numbered spot. */
function valueAt(x: number, y: number, seed: number) {
  let hash = imul(x, 374761393) ^ imul(y, 668265263) ^ imul(seed, 2246822519)
  hash = imul(hash ^ (hash >>> 13), 1274126177)
  return ((hash ^ (hash >>> 16)) >>> 0) / 4294967296
}

const eased = (share: number) => share * share * (3 - 2 * share)

/** Smooth hills and hollows from 0 to 1, about one unit wide. */
export function noiseAt(x: number, y: number, seed = 0) {
  const west = floor(x)
  const north = floor(y)
  const u = eased(x - west)
  const v = eased(y - north)
  const top = valueAt(west, north, seed) * (1 - u) + valueAt(west + 1, north, seed) * u
  const low = valueAt(west, north + 1, seed) * (1 - u) + valueAt(west + 1, north + 1, seed) * u
  return top * (1 - v) + low * v
}
