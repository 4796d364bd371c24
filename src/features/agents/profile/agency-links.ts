import { trackMatomoEvent } from '#/analytics/tracker'
import type { AgencyRecord } from '#/core/agents/records'
import { iconConstants } from '#/theme/icons'
import { AppStrings } from '#/theme/strings'

/** Where agencies are found besides their own site, in the order of the icons. */
export const socialPages = [
  { key: 'facebook', icon: iconConstants.facebook, path: '/agency/facebook' },
  { key: 'twitter', icon: iconConstants.twitter, path: '/agency/twitter' },
  { key: 'instagram', icon: iconConstants.instagram, path: '/agency/instagram' },
  { key: 'linkedin', icon: iconConstants.linkedin, path: '/agency/linkedin' },
] as const

/** Agencies write their addresses with and without a scheme; no app opens one without. */
export const getWebAddress = (address: string): string =>
  /^https?:/i.test(address) ? address : `https://${address}`

/** The address in one line, without the parts that were left empty. */
export function getOfficeAddress(address: string): string {
  const [first = '', ...rest] = address.split(',').filter((part) => part.trim())
  return rest.length ? `${first}, ${rest.join(',').trimStart()}` : first
}

export function agencySiteOutLinkTrack(agency: AgencyRecord | undefined): void {
  if (!agency) return
  trackMatomoEvent({
    customEventCategory: AppStrings.agent,
    customEventAction: AppStrings.outlink,
    customEventName: 'Website',
    customInformation: { dimension4: agency.id, dimension28: '/agency/website' },
  })
}

export function agencyProfileSocialClickTrackEvent(
  name: string,
  agency: AgencyRecord | undefined,
  path: string,
): void {
  if (!agency) return
  const { id, agencySource } = agency
  trackMatomoEvent({
    customEventCategory: AppStrings.agentMatomoTrackEvent,
    customEventAction: AppStrings.outlink,
    customEventName: name,
    customInformation: {
      ...(id && { dimension4: id }),
      dimension28: path,
      ...(agencySource && { dimension44: agencySource }),
    },
  })
}
