import type { MapSettings } from './configure'

/** Where a `mapbox://` address of a style, or of something a style names, leads. */
export function resolveMapAddress(address: string, { server, accessToken }: MapSettings): string {
  const [, kind = '', rest = ''] = /^mapbox:\/\/([^/]+)\/?(.*)$/.exec(address) ?? []
  if (!kind) return address

  const key = `access_token=${encodeURIComponent(accessToken)}`
  if (kind === 'styles') return `${server}/styles/v1/${rest}?${key}`
  if (kind === 'fonts') return `${server}/fonts/v1/${rest}?${key}`
  if (kind === 'sprites') {
    const [, style, file] = /^(.*?)((?:@2x)?\.\w+)$/.exec(rest) ?? [undefined, rest, '']
    return `${server}/styles/v1/${style}/sprite${file}?${key}`
  }
  return `${server}/v4/${kind}.json?secure&${key}`
}
