import { handOver } from '#/shell/hand-over'

const profileFetch = handOver<() => void>('The reading of a missing profile')

/** The profile belongs to a higher layer; the composition root says how to read it. */
export const provideMissingProfileFetch = profileFetch.provide

/** Reads it again where the last request has failed, which would leave every form empty. */
export function readMissingProfile() {
  profileFetch.get()()
}
