import { EToastMsg } from '#/core'
import type { Maybe } from '#/core/records/api-record'
import { type ShareContent, share } from '#/platform/share'
import { apiConstants } from '#/shell/configuration'
import { handleToast } from '#/shell/toasts'

/** Opens the share sheet; where there is none, the user is told that the link was copied. */
export async function shareOrCopy(content: ShareContent): Promise<void> {
  if ((await share(content)) === 'copied') handleToast(EToastMsg.successfullyCopiesLink)
}

/** Shares the web page of a home or new development under its address or name. */
export const shareHome = (name: string, url: string): Promise<void> =>
  shareOrCopy({ title: apiConstants.domainText, subject: `Check out ${name}`, message: name, url })

/** The same for a record that carries the path of its page. */
export const shareHomeLink = (name: string, link: Maybe<string>): Promise<void> =>
  shareHome(name, `${apiConstants.brixApiUrl}${link ?? ''}`)
