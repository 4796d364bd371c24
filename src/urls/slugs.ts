import { rewriteName } from '#/shell/text-case'

/** API records and decoded queries also hold numbers where a name is expected. */
export type SlugSource = string | number | null | undefined

export function slugify(text: SlugSource, options?: { slugifyChar?: string }): string {
  const separator = options?.slugifyChar || '-'
  return String(text ?? '')
    .replace(/[^A-Za-z0-9]/g, ' ')
    .replace(/\s+/g, () => separator)
    .toLowerCase()
    .replace(/-+/g, '-')
    .replace(/^-|-$/g, '')
}

export function slugToName(slug: SlugSource, options?: { replaceChar?: string }): string {
  return String(slug ?? '')
    .toLowerCase()
    .replace(/\b\w/g, (letter) => letter.toUpperCase())
    .replace(/\/$/, '')
    .split(options?.replaceChar || '-')
    .join(' ')
}

/** Slugs come where names are expected, and names too. */
export const nameOf = (text: SlugSource): string => rewriteName(String(text ?? ''), slugToName)
