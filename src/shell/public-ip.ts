import { AppState } from 'react-native'
import { getNetworkReport, onNetworkChange } from '#/platform/network-state'
import { publicIpUrl } from './configuration'

const timeLimit = 5000
const pauseAfterFailure = 60_000

/** The last answer, which pages wait for, and the kind of network that it came over. */
let known: { kind: string | undefined; address: Promise<string>; failedAt?: number } | undefined
let isWatching = false

const forget = () => {
  known = undefined
}

/** Some phones tell of every change in strength too. In the background none tells of anything. */
function watch() {
  if (isWatching) return
  isWatching = true
  onNetworkChange(({ kind }) => known?.kind !== kind && forget())
  AppState.addEventListener('change', (state) => state === 'background' && forget())
}

/** The address that the internet sees this device under; the empty text without a network. */
export async function lookUpPublicIp(): Promise<string> {
  watch()
  const { isConnected, kind } = await getNetworkReport()
  if (!isConnected) return ''
  const isStale = known?.failedAt && Date.now() - known.failedAt > pauseAfterFailure
  if (!known || known.kind !== kind || isStale) {
    const asked: typeof known = { kind, address: ask() }
    asked.address.catch(() => {
      asked.failedAt = Date.now()
    })
    known = asked
  }
  return known.address
}

async function ask(): Promise<string> {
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
