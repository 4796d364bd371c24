import { randomFrom } from '../country/random'
import { drawAppPicture } from './app-pictures'
import { drawFloorPlan } from './floor-plans'
import { drawFront, drawRoom } from './homes'
import { drawBanner, drawLogo } from './logos'
import { drawAerial, drawStreetMap } from './maps'
import { drawPortrait } from './portraits'
import { drawNews, drawSuburb } from './scenes'

export type Measure = { side: 'width' | 'height'; pixels: number }
export type Subject = { svg: string; measure?: Measure }

const SIZE = /^(\d{1,4})-(min|max|w|h)$/
const LARGEST = 2000
const USUAL_WIDTH = 750

/** What a file name speaks of, the first that fits; anything else is a home. */
const subjects: readonly (readonly [name: RegExp, draw: (file: string, home: string) => string])[] =
  [
    [/^banner/, (file) => drawBanner(file)],
    [/logo|brand/, (file) => drawLogo(file)],
    [/agent|portrait|staff|broker|author/, (file) => drawPortrait(file)],
    [/floor-?plan|\bplan\b/, (file, home) => drawFloorPlan(`${home} ${file}`)],
    [/suburb|location|council|region|street-profile/, (file) => drawSuburb(file)],
    [/news|article|guide|advice/, (file) => drawNews(file)],
    [/satellite|aerial/, (file) => drawAerial(file)],
    [/\bmap\b/, (file) => drawStreetMap(file)],
    [/front|facade|exterior|street/, (file, home) => drawFront(home, file)],
  ]

function drawNamed(file: string, home: string) {
  // Bare land has no rooms: its other pictures show where it lies.
  if (/^land-/.test(home) && !/^front|plan/.test(file)) {
    return randomFrom(file).chance(0.5) ? drawSuburb(home + file) : drawAerial(home)
  }
  const draw = subjects.find(([name]) => name.test(file))?.[1]
  return draw?.(file, home) ?? drawRoom(home, file) ?? drawFront(home, file)
}

/** The last width asked for counts, as an address may name a smallest side before it. */
function measureOf(sizes: readonly string[]): Measure {
  const [, pixels = USUAL_WIDTH, kind] = SIZE.exec(sizes.at(-1) ?? '') ?? []
  return {
    side: kind === 'h' ? 'height' : 'width',
    pixels: Math.min(LARGEST, Math.max(16, Number(pixels))),
  }
}

/** A map in the size that a static-map address asks for, of the same streets in every size. */
function drawStaticMap(address: string): Subject {
  const [, width, height] = /size(?:=|%3D)(\d{2,4})x(\d{2,4})/i.exec(address) ?? []
  const ratio = width && height ? Number(height) / Number(width) : 2 / 3
  const view = { width: 1200, height: Math.round(1200 * Math.min(3, Math.max(0.2, ratio))) }
  const draw = /satellite|hybrid/.test(address) ? drawAerial : drawStreetMap
  const pixels = Math.min(LARGEST, Number(width ?? 600) * 2)
  const [place = address] = /center=[^&]+/.exec(address) ?? []
  return { svg: draw(place, view), measure: { side: 'width', pixels } }
}

/** The picture behind an address below "/halvostatic/". */
export function subjectOf(address: string): Subject {
  const [path = '', query = ''] = address.split('?')
  if (path.startsWith('google-map-image/')) return drawStaticMap(`${path}?${query}`)

  const parts = path.split('/').filter(Boolean)
  const file = (parts.pop() ?? 'home').toLowerCase()
  if (parts[0] === 'mobileapp') return { svg: drawAppPicture(file) }

  const measure = measureOf(parts.filter((part) => SIZE.test(part)))
  const [root, kind, ...folders] = parts.filter((part) => !SIZE.test(part))
  if (kind === 'news') return { svg: drawNews(folders.join(' ') || file), measure }
  if (root === 'images' && kind === 'google-map-image') {
    const seen = /street|google|front|view/.test(file)
    return { svg: seen ? drawFront(file, 'front') : drawAerial(file), measure }
  }
  return { svg: drawNamed(file, folders.join('/') || file), measure }
}
