import { getRandomBytes } from 'expo-crypto'

/** Bytes from the system's secure source, as lower-case hexadecimal digits. */
export const randomHex = (bytes: number): string =>
  Array.from(getRandomBytes(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('')
