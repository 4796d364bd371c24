import type { BoundingBox } from '../ports'

/** The part of the map that is in view; every map search reads it here. Empty before the first. */
export class BoundingBoxService {
  private boundingBox: BoundingBox | [] = []

  getBoundingBox(): BoundingBox | [] {
    return this.boundingBox
  }

  setBoundingBox(box: BoundingBox | []): void {
    this.boundingBox = box
  }
}

declare module '#/core/registry' {
  interface Services {
    BoundingBoxService: BoundingBoxService
  }
}
