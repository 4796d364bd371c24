const shifts = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21]

const constants = Uint32Array.from(
  { length: 64 },
  (_, step) => Math.abs(Math.sin(step + 1)) * 2 ** 32,
)

/**
 * The MD5 digest of a text, as lower-case hexadecimal digits. For names and identifiers only: it
 * protects nothing. Browsers have no operation for it.
 */
export async function md5(text: string): Promise<string> {
  const words = toPaddedWords(new TextEncoder().encode(text))
  const state = Uint32Array.of(0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476)
  for (let start = 0; start < words.length; start += 16)
    addBlock(state, words.subarray(start, start + 16))
  return Array.from(new Uint8Array(state.buffer), (byte) =>
    byte.toString(16).padStart(2, '0'),
  ).join('')
}

function toPaddedWords(bytes: Uint8Array): Uint32Array {
  const padded = new Uint8Array(Math.ceil((bytes.length + 9) / 64) * 64)
  padded.set(bytes)
  padded[bytes.length] = 0x80
  new DataView(padded.buffer).setUint32(padded.length - 8, bytes.length * 8, true)
  return new Uint32Array(padded.buffer)
}

function addBlock(state: Uint32Array, block: Uint32Array) {
  let [a = 0, b = 0, c = 0, d = 0] = state
  for (let step = 0; step < 64; step++) {
    const round = step >> 4
    const [mixed = 0, word = 0] =
      [
        [(b & c) | (~b & d), step],
        [(d & b) | (~d & c), 5 * step + 1],
        [b ^ c ^ d, 3 * step + 5],
        [c ^ (b | ~d), 7 * step],
      ][round] ?? []
    const sum = (a + mixed + (constants[step] ?? 0) + (block[word % 16] ?? 0)) | 0
    const shift = shifts[4 * round + (step % 4)] ?? 0
    ;[a, d, c, b] = [d, c, b, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0]
  }
  ;[a, b, c, d].forEach((part, index) => {
    state[index] = (state[index] ?? 0) + part
  })
}
