/** Wait for more hits before a request: a page of results reports dozens in one go. */
const GATHERING_TIME = 300
const RETRY_AFTER = 30_000
const MOST_WAITING_HITS = 500

type Tracker = { url: string; siteId: number; visitorId: string }

let tracker: Tracker | undefined
let userId = ''
/** The hits to send, each as a query without the fields that all of them share. */
let waiting: string[] = []
let isDispatchDue = false
const dimensions = new Map<number, string>()

/**
 * Sends page views and events to a Matomo server. Every hit takes the dimensions and the user id of
 * its moment. Hits of the time before `initialise`, or of a time without a network, wait in memory.
 */
export const matomoClient = {
  isInitialised: (): boolean => tracker !== undefined,

  initialise(url: string, siteId: number, visitorId: string): void {
    tracker = { url, siteId, visitorId }
    if (waiting.length > 0) dispatchIn(GATHERING_TIME)
  },

  /** An empty text makes the visitor unknown again. */
  setUserId(id: string): void {
    userId = id
  },

  /** Null clears the dimension. */
  setDimension(number: number, value: string | null): void {
    if (value === null) dimensions.delete(number)
    else dimensions.set(number, value)
  },

  trackScreenView(url: string, title: string): void {
    add({ url, action_name: title })
  },

  trackEvent(category: string, action: string, name: string, url: string | undefined): void {
    add({ e_c: category, e_a: action, e_n: name, ...(url && { url }), ca: '1' })
  },
}

function add(fields: Record<string, string>) {
  const hit = new URLSearchParams({ ...fields, cdt: String(Math.floor(Date.now() / 1000)) })
  if (userId) hit.set('uid', userId)
  for (const [number, value] of dimensions) hit.set(`dimension${number}`, value)
  waiting = [...waiting, hit.toString()].slice(-MOST_WAITING_HITS)
  dispatchIn(GATHERING_TIME)
}

function dispatchIn(milliseconds: number) {
  if (!tracker || isDispatchDue) return
  isDispatchDue = true
  setTimeout(dispatch, milliseconds, tracker)
}

async function dispatch({ url, siteId, visitorId }: Tracker) {
  const hits = waiting
  waiting = []
  const shared = `?idsite=${siteId}&rec=1&apiv=1&send_image=0&_id=${visitorId}`
  const requests = hits.map((hit) => `${shared}&${hit}`)
  let wait = GATHERING_TIME
  try {
    await fetch(url, { method: 'POST', body: JSON.stringify({ requests }) })
  } catch {
    waiting = [...hits, ...waiting].slice(-MOST_WAITING_HITS)
    wait = RETRY_AFTER
  }
  isDispatchDue = false
  if (waiting.length > 0) dispatchIn(wait)
}
