import { Platform, Share } from 'react-native'
import type { ShareContent, ShareResult } from './share'

export async function share({ message, title, subject, url }: ShareContent): Promise<ShareResult> {
  const { action } = await Share.share(
    Platform.OS === 'android'
      ? // Android's sheet takes one text, drops the address, and has the title for a subject.
        { title: subject ?? title, message: [message, url].filter(Boolean).join('\n') }
      : url
        ? { title, message, url }
        : { title, message: message ?? '' },
    { subject, dialogTitle: title },
  )
  return action === Share.dismissedAction ? 'cancelled' : 'shared'
}
