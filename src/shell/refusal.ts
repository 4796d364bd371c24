import { AppStrings } from '#/theme/strings'

/** The back end says no with status 200 too. An answer that does not say so is a success. */
export const isRefusal = (body: unknown): boolean => memberOf(body, 'success') === false

/** The server's own words for a refusal, where it has any. */
export function refusalText(body: unknown, fallback: string = AppStrings.refused): string {
  const message = memberOf(body, 'message')
  return typeof message === 'string' && message.trim() ? message : fallback
}

const memberOf = (body: unknown, name: string): unknown =>
  typeof body === 'object' && body !== null ? Reflect.get(body, name) : undefined
