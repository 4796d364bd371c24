import type { Attributes, Drawing, Point } from './drawing'

/** Metres: right, up, and away from the viewer. */
export type Place = readonly [x: number, y: number, z: number]

export type Camera = {
  /** Where the eye is. */
  eye: Place
  /** Picture units that one metre covers at a distance of one metre. */
  reach: number
  /** Where on the picture the eye looks to. */
  centre: Point
}

const NEAREST = 0.4

/** A world in metres, seen straight on: what faces the viewer keeps its shape. */
export class Stage {
  constructor(
    readonly pen: Drawing,
    readonly camera: Camera,
  ) {}

  scaleAt(z: number) {
    return this.camera.reach / Math.max(NEAREST, z - this.camera.eye[2])
  }

  at([x, y, z]: Place): Point {
    const { eye, centre } = this.camera
    const scale = this.scaleAt(z)
    return [centre[0] + (x - eye[0]) * scale, centre[1] - (y - eye[1]) * scale]
  }

  face(places: readonly Place[], fill: string, more: Attributes = {}) {
    this.pen.polygon(
      places.map((place) => this.at(place)),
      fill,
      more,
    )
  }

  /** A level surface, such as a floor or a path. */
  floor(x: number, z: number, width: number, depth: number, fill: string, y = 0) {
    const far = z + depth
    this.face(
      [
        [x, y, z],
        [x + width, y, z],
        [x + width, y, far],
        [x, y, far],
      ],
      fill,
    )
  }

  /** The sides of a block that the eye can see, darker or lighter than its front. */
  block(
    [x, y, z]: Place,
    [width, height, depth]: Place,
    fills: { front: string; side: string; top: string; under?: string },
  ) {
    const { eye } = this.camera
    const [right, top, far] = [x + width, y + height, z + depth]
    if (eye[0] < x || eye[0] > right) {
      const edge = eye[0] < x ? x : right
      this.face(
        [
          [edge, y, z],
          [edge, y, far],
          [edge, top, far],
          [edge, top, z],
        ],
        fills.side,
      )
    }
    if (eye[1] > top) this.floor(x, z, width, depth, fills.top, top)
    if (eye[1] < y) this.floor(x, z, width, depth, fills.under ?? fills.side, y)
    this.plane(z).rect(x, y, width, height, fills.front)
  }

  plane(z: number) {
    return new Plane(this.pen, this.at([0, 0, z]), this.scaleAt(z))
  }
}

/** An upright sheet facing the viewer, measured in metres from the ground up. */
export class Plane {
  constructor(
    readonly pen: Drawing,
    readonly origin: Point,
    readonly scale: number,
  ) {}

  at(x: number, y: number): Point {
    return [this.origin[0] + x * this.scale, this.origin[1] - y * this.scale]
  }

  private scaled(more: Attributes) {
    const scaled: Attributes = { ...more }
    for (const name of ['rx', 'stroke-width']) {
      const value = scaled[name]
      if (typeof value === 'number') scaled[name] = value * this.scale
    }
    return scaled
  }

  rect(x: number, y: number, width: number, height: number, fill: string, more: Attributes = {}) {
    const [left, top] = this.at(x, y + height)
    this.pen.rect(left, top, width * this.scale, height * this.scale, fill, this.scaled(more))
  }

  ellipse(x: number, y: number, rx: number, ry: number, fill: string, more: Attributes = {}) {
    const [left, top] = this.at(x, y)
    this.pen.ellipse(left, top, rx * this.scale, ry * this.scale, fill, this.scaled(more))
  }

  polygon(points: readonly Point[], fill: string, more: Attributes = {}) {
    this.pen.polygon(
      points.map(([x, y]) => this.at(x, y)),
      fill,
      this.scaled(more),
    )
  }

  line(points: readonly Point[], colour: string, width: number, more: Attributes = {}) {
    this.pen.line(
      points.map(([x, y]) => this.at(x, y)),
      colour,
      width * this.scale,
      more,
    )
  }

  /** A repeated tile whose measures are in hundredths of a metre. */
  tiled(width: number, height: number, tile: string) {
    return this.pen.tiled(width, height, tile, this.origin, this.scale / 100)
  }
}
