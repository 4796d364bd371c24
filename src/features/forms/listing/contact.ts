import { Alert } from 'react-native'
import type { Maybe } from '#/core/records/api-record'
import { canOpenLink, openLink } from '#/platform/links'
import { logError } from '#/shell/error-log'
import { AppColors } from '#/theme/colors'
import { isAndroid, isIOS } from '#/theme/device-constants'

/** Calls a number; an iPhone asks first. */
export async function callNumber(number: Maybe<string>): Promise<void> {
  if (!number) return
  const dialled = number.replaceAll(' ', '')
  if (!isIOS) return openLink(`tel:${dialled}`)
  const address = `telprompt:${dialled}`
  if (!(await canOpenLink(address))) return Alert.alert('Phone number is not available')
  // It rejects as well when the user cancels at the prompt.
  await openLink(address).catch(() => {})
}

/** Opens the messaging app with a text for a number; gives false when there is none. */
export async function sendSMSToAgent(number: Maybe<string>, text = ''): Promise<boolean> {
  if (!number) return false
  const recipient = `${isAndroid ? 'smsto' : 'sms'}:${number.replace(/[^\d+]/g, '')}`
  const body = `${isAndroid ? '?' : '&'}body=${encodeURIComponent(text)}`
  try {
    // Some messaging apps refuse an address that comes with a text.
    await openLink(recipient + body).catch(() => openLink(recipient))
    return true
  } catch (error) {
    logError({ error, eventName: '/findAgent/sendSMSToAgent' })
    return false
  }
}

/** The colour for text on a brand's own colour. */
export function getContrastColor(background: string): string {
  const digits = background.replace(/^#/, '').replace(/^(.)(.)(.)$/, '$1$1$2$2$3$3')
  if (!/^[\da-f]{6}$/i.test(digits)) return AppColors.quaternary
  const [red = 0, green = 0, blue = 0] =
    digits.match(/../g)?.map((pair) => parseInt(pair, 16)) ?? []
  const brightness = (0.299 * red + 0.587 * green + 0.114 * blue) / 255
  return brightness > 0.5 ? AppColors.blackColor : AppColors.white
}
