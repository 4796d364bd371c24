import { asyncStore } from '#/platform/async-store'
import { logError } from '#/shell/error-log'
import { store } from '#/shell/store'

const VISIT_COUNT = 'VISITCOUNT'
const FIRST_VISIT = 'FIRSTVISITTIMESTAMP'
const PREVIOUS_VISIT = 'PREVVISITTIMESTAMP'

let visitCount = 0
let firstVisit = ''
let previousVisit = ''
let pageViewCustomUrl = ''
let isNewVisitForced = false

/** How often the app has been started; 0 at the first start. */
export const getVisitCount = () => visitCount

/** Times in milliseconds, as texts; empty where there was no such visit. */
export const getFirstVisitTimestamp = () => firstVisit
export const getPrevVisitTimestamp = () => previousVisit

export async function setVisitCount() {
  try {
    const stored = await asyncStore.get(VISIT_COUNT)
    if (stored) visitCount = (Number.parseInt(stored, 10) || 0) + 1
    await asyncStore.set(VISIT_COUNT, String(visitCount || 1))
  } catch (error) {
    logError({ error, eventName: '/commonService/setVisitCount' })
  }
}

export async function setFirstVisitTimestamp() {
  try {
    const stored = await asyncStore.get(FIRST_VISIT)
    firstVisit = stored ?? String(Date.now())
    if (!stored) await asyncStore.set(FIRST_VISIT, firstVisit)
  } catch (error) {
    logError({ error, eventName: '/commonService/setFirstVisitTimestamp' })
  }
}

export async function setPrevVisitTimestamp() {
  try {
    previousVisit = (await asyncStore.get(PREVIOUS_VISIT)) ?? ''
    await asyncStore.set(PREVIOUS_VISIT, String(Date.now()))
  } catch (error) {
    logError({ error, eventName: '/commonService/setPrevVisitTimestamp' })
  }
}

export const getPageViewCustomUrl = () => pageViewCustomUrl

export const setPageViewCustomUrl = (url: string) => {
  pageViewCustomUrl = url
}

export const getNewVisitForced = () => isNewVisitForced

export const setNewVisitForced = (isForced: boolean) => {
  isNewVisitForced = isForced
}

/** The experiments that the back end has put this device into, as one text. */
export const getExperimentsMatomo = () =>
  Object.entries(store.getState().global.experiments)
    .map(([name, variant]) => `${name}|${variant}`)
    .join('|')
