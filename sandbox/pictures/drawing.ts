export type Point = readonly [x: number, y: number]
export type Attributes = Record<string, string | number>
export type Stop = string | readonly [at: number, colour: string, opacity?: number]

const short = (value: number) => Math.round(value * 100) / 100

function written(attributes: Attributes) {
  let text = ''
  for (const name in attributes) {
    const value = attributes[name]
    text += ` ${name}="${typeof value === 'number' ? Math.round(value * 1000) / 1000 : value}"`
  }
  return text
}

function stopsOf(stops: readonly Stop[]) {
  return stops
    .map((stop, index) => {
      const [at, colour, opacity = 1] =
        typeof stop === 'string' ? [index / Math.max(1, stops.length - 1), stop] : stop
      return `<stop offset="${short(at)}" stop-color="${colour}" stop-opacity="${opacity}"/>`
    })
    .join('')
}

const escaped = (text: string) => text.replace(/[&<>"]/g, (letter) => `&#${letter.charCodeAt(0)};`)

/** An outline through the points, closed. */
export function outline(points: readonly Point[]) {
  let path = ''
  for (const [x, y] of points) path += `${path ? 'L' : 'M'}${short(x)} ${short(y)}`
  return `${path}Z`
}

/** Collects shapes and the paints they refer to, and gives the finished SVG. */
export class Drawing {
  private readonly definitions = new Map<string, string>()
  private readonly stamps = new Map<string, string>()
  private readonly marks: string[] = []

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  /** Names a paint or clip once, however often it is asked for. */
  private define(element: string, attributes: string, content: string) {
    const key = `<${element}${attributes}>${content}</${element}>`
    const known = this.definitions.get(key)
    if (known) return known
    const name = `d${this.definitions.size}`
    this.definitions.set(key, name)
    return name
  }

  /** Colours from top to bottom of the shape. */
  down(...stops: Stop[]) {
    return `url(#${this.define('linearGradient', ' x2="0" y2="1"', stopsOf(stops))})`
  }

  /** Colours from left to right of the shape. */
  across(...stops: Stop[]) {
    return `url(#${this.define('linearGradient', '', stopsOf(stops))})`
  }

  /** Colours from the top left to the bottom right of the shape. */
  slanting(...stops: Stop[]) {
    return `url(#${this.define('linearGradient', ' x2="1" y2="1"', stopsOf(stops))})`
  }

  /** Colours from the middle of the shape outwards. */
  radiating(...stops: Stop[]) {
    return `url(#${this.define('radialGradient', '', stopsOf(stops))})`
  }

  /** A tile repeated over the shape; `origin` and `scale` place it on the picture. */
  tiled(width: number, height: number, tile: string, origin: Point = [0, 0], scale = 1) {
    const place = `translate(${short(origin[0])} ${short(origin[1])}) scale(${scale.toFixed(4)})`
    const attributes = ` width="${width}" height="${height}" patternUnits="userSpaceOnUse" patternTransform="${place}"`
    return `url(#${this.define('pattern', attributes, tile)})`
  }

  rect(x: number, y: number, width: number, height: number, fill: string, more: Attributes = {}) {
    this.marks.push(
      `<rect x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}" fill="${fill}"${written(more)}/>`,
    )
  }

  ellipse(x: number, y: number, rx: number, ry: number, fill: string, more: Attributes = {}) {
    this.marks.push(
      `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(rx)}" ry="${short(ry)}" fill="${fill}"${written(more)}/>`,
    )
  }

  circle(x: number, y: number, radius: number, fill: string, more: Attributes = {}) {
    this.ellipse(x, y, radius, radius, fill, more)
  }

  polygon(points: readonly Point[], fill: string, more: Attributes = {}) {
    this.path(outline(points), fill, more)
  }

  path(path: string, fill: string, more: Attributes = {}) {
    this.marks.push(`<path d="${path}" fill="${fill}"${written(more)}/>`)
  }

  /** Puts a ready path at a place; the path is written once however often it is used. */
  stamp(path: string, fill: string, [x, y]: Point, [scaleX, scaleY]: Point) {
    const name = this.stamps.get(path) ?? `s${this.stamps.size}`
    this.stamps.set(path, name)
    const place = `translate(${short(x)} ${short(y)}) scale(${scaleX.toFixed(3)} ${scaleY.toFixed(3)})`
    this.marks.push(`<use href="#${name}" fill="${fill}" transform="${place}"/>`)
  }

  line(points: readonly Point[], colour: string, width: number, more: Attributes = {}) {
    const path = outline(points).slice(0, -1)
    this.path(path, 'none', { stroke: colour, 'stroke-width': width, ...more })
  }

  text(x: number, y: number, text: string, size: number, fill: string, more: Attributes = {}) {
    this.marks.push(
      `<text x="${short(x)}" y="${short(y)}" font-size="${short(size)}" fill="${fill}"${written({ 'font-family': 'DM Sans', ...more })}>${escaped(text)}</text>`,
    )
  }

  /** What `draw` adds is moved, faded or cut as the attributes say. */
  group(attributes: Attributes, draw: () => void) {
    this.marks.push(`<g${written(attributes)}>`)
    draw()
    this.marks.push('</g>')
  }

  /** What `draw` adds shows only inside the path. */
  within(path: string, draw: () => void) {
    const clip = this.define('clipPath', '', `<path d="${path}"/>`)
    this.group({ 'clip-path': `url(#${clip})` }, draw)
  }

  toSvg({ mirrored = false } = {}) {
    let paints = ''
    for (const [markup, name] of this.definitions) {
      paints += markup.replace(/^<\w+/, (start) => `${start} id="${name}"`)
    }
    for (const [path, name] of this.stamps) paints += `<path id="${name}" d="${path}"/>`
    const marks = this.marks.join('')
    const shown = mirrored ? `<g transform="matrix(-1 0 0 1 ${this.width} 0)">${marks}</g>` : marks
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${this.width} ${this.height}" width="${this.width}" height="${this.height}"><defs>${paints}</defs>${shown}</svg>`
  }
}
