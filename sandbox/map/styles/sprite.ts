import { Resvg } from '@resvg/resvg-js'
import { kept } from '../../country/kept'

type Icon = { width: number; height: number; svg: string; stretch?: [number, number] }

const badge = (colour: string, drawing: string) =>
  `<circle cx="9" cy="9" r="8" fill="${colour}" stroke="#fff" stroke-width="1.5"/>${drawing}`

const ICONS: Record<string, Icon> = {
  sign: {
    width: 20,
    height: 14,
    svg: '<rect x="0.75" y="0.75" width="18.5" height="12.5" rx="3" fill="#2f7a55" stroke="#fff" stroke-width="1.5"/>',
    stretch: [6, 14],
  },
  station: {
    width: 18,
    height: 18,
    svg: badge(
      '#5b6ea8',
      '<rect x="5.5" y="4" width="7" height="7.5" rx="1.6" fill="#fff"/><rect x="6.7" y="5.4" width="4.6" height="2.6" fill="#5b6ea8"/><path d="M6.5 12l-1.3 2M11.5 12l1.3 2" stroke="#fff" stroke-width="1.1"/>',
    ),
  },
  school: {
    width: 18,
    height: 18,
    svg: badge(
      '#b08947',
      '<path d="M3.6 8L9 5.4 14.4 8 9 10.6z" fill="#fff"/><path d="M6 9.6v2.2c1.6 1.5 4.4 1.5 6 0V9.6" fill="none" stroke="#fff" stroke-width="1.1"/>',
    ),
  },
  park: {
    width: 18,
    height: 18,
    svg: badge(
      '#6d9e55',
      '<circle cx="9" cy="7.2" r="3.3" fill="#fff"/><path d="M9 8v5.4" stroke="#fff" stroke-width="1.4"/>',
    ),
  },
}

function placed() {
  let x = 0
  return Object.entries(ICONS).map(([name, icon]) => {
    const at = x
    x += icon.width + 2
    return { name, icon, x: at }
  })
}

/** Where each icon lies in the picture. */
export const spriteIndex = (ratio: number) =>
  Object.fromEntries(
    placed().map(({ name, icon: { width, height, stretch }, x }) => [
      name,
      {
        x: x * ratio,
        y: 0,
        width: width * ratio,
        height: height * ratio,
        pixelRatio: ratio,
        ...(stretch && {
          stretchX: [stretch.map((at) => at * ratio)],
          content: [4, 2, width - 4, height - 2].map((at) => at * ratio),
        }),
      },
    ]),
  )

export const spritePicture = kept(3, (ratio: number): Uint8Array => {
  const icons = placed()
  const width = icons.reduce((sum, { icon }) => sum + icon.width + 2, 0)
  const drawing = icons.map(({ icon, x }) => `<g transform="translate(${x} 0)">${icon.svg}</g>`)
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="18">${drawing.join('')}</svg>`
  return new Resvg(svg, { fitTo: { mode: 'zoom', value: ratio } }).render().asPng()
})
