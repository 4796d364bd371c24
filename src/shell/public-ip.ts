import { getNetworkReport } from '#/platform/network-state'
import { publicIpUrl } from './configuration'

const timeLimit = 5000

/** The address that the internet sees this device under; the empty text without a network. */
export async function lookUpPublicIp(): Promise<string> {
  const { isConnected } = await getNetworkReport()
  if (!isConnected) return ''
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), timeLimit)
  try {
    const answer = await fetch(publicIpUrl, { signal: controller.signal })
    if (!answer.ok) throw new Error(`The address look-up answered ${answer.status}`)
    return (await answer.text()).trim()
  } finally {
    clearTimeout(timer)
  }
}
