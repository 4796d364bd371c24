import { HIDE_HEADER_FOOTER } from '#/theme/web-links'
import type { SuburbProfileRecord, SuburbStreetRecord } from './place-records'

/** "/vic/st-kilda-3182/acland-street/", without the header and footer of the web site. */
export function getStreetPath(
  suburb: SuburbProfileRecord,
  { streetSlug }: SuburbStreetRecord,
): string {
  const { State, Suburb, PostCode } = suburb
  const place = `${Suburb?.toLowerCase().replaceAll(' ', '-')}-${PostCode}`
  const path = `/${State?.toLowerCase()}/${place}/${streetSlug}/`
  return path.replace(/\s/g, '') + HIDE_HEADER_FOOTER
}
