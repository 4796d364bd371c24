import { Hono } from 'hono'
import { Renderer } from './renderer'
import { toldInFull } from './told-in-full'

const ROOT = '/halvostatic/'
const CACHE_BYTES = 96 * 1024 * 1024

type Png = Uint8Array<ArrayBuffer>

/** Keeps the pictures asked for last, up to a number of bytes. */
class PictureCache {
  private readonly ready = new Map<string, Png>()
  private readonly coming = new Map<string, Promise<Png>>()
  private bytes = 0

  constructor(private readonly draw: (address: string) => Promise<Png>) {}

  async get(address: string) {
    const known = this.ready.get(address)
    if (known) {
      // The order of the map is the order of use.
      this.ready.delete(address)
      this.ready.set(address, known)
      return known
    }
    const coming = this.coming.get(address) ?? this.draw(address)
    this.coming.set(address, coming)
    try {
      const png = await coming
      if (this.coming.get(address) === coming) this.keep(address, png)
      return png
    } finally {
      this.coming.delete(address)
    }
  }

  private keep(address: string, png: Png) {
    this.coming.delete(address)
    this.ready.set(address, png)
    this.bytes += png.length
    for (const [oldest, { length }] of this.ready) {
      if (this.bytes <= CACHE_BYTES) return
      this.ready.delete(oldest)
      this.bytes -= length
    }
  }
}

/** A drawn picture at every address below "/halvostatic/". */
export function pictureRoutes() {
  const renderer = new Renderer()
  const pictures = new PictureCache((address) => renderer.draw(toldInFull(address)))
  return new Hono().get(`${ROOT}*`, async (context) => {
    const { pathname, search } = new URL(context.req.url)
    const png = await pictures.get(pathname.slice(ROOT.length) + search)
    return context.body(png, 200, {
      'Content-Type': 'image/png',
      'Cache-Control': 'public, max-age=604800, immutable',
    })
  })
}
