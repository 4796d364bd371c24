import { promisify } from 'node:util'
import { constants, crc32, deflate, type ZlibOptions } from 'node:zlib'

const deflated = promisify<Buffer, ZlibOptions, Buffer>(deflate)

const SIGNATURE = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10])
const RED_GREEN_BLUE = 2

function chunk(kind: string, data: Buffer) {
  const head = Buffer.alloc(8)
  head.writeUInt32BE(data.length)
  head.write(kind, 4)
  const tail = Buffer.alloc(4)
  tail.writeUInt32BE(crc32(data, crc32(kind)))
  return Buffer.concat([head, data, tail])
}

const BYTES = 3
const AS_DIFFERENCE_TO_THE_LEFT = 1

/** A square picture as PNG, made fast rather than small; three bytes a pixel. */
export async function encodePng(pixels: Uint8Array, side: number): Promise<Buffer> {
  const row = side * BYTES
  const lines = Buffer.allocUnsafe((row + 1) * side)
  let to = 0
  for (let y = 0; y < side; y++) {
    const start = y * row
    lines[to++] = AS_DIFFERENCE_TO_THE_LEFT
    for (let at = start; at < start + BYTES; at++) lines[to++] = pixels[at] as number
    for (let at = start + BYTES; at < start + row; at++) {
      lines[to++] = (pixels[at] as number) - (pixels[at - BYTES] as number)
    }
  }
  const header = Buffer.alloc(13)
  header.writeUInt32BE(side, 0)
  header.writeUInt32BE(side, 4)
  header.set([8, RED_GREEN_BLUE, 0, 0, 0], 8)
  const data = await deflated(lines, { level: 1, strategy: constants.Z_HUFFMAN_ONLY })
  return Buffer.concat([
    SIGNATURE,
    chunk('IHDR', header),
    chunk('IDAT', data),
    chunk('IEND', Buffer.alloc(0)),
  ])
}
