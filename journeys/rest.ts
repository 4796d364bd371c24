import type { Page, Request } from 'playwright-core'

/** Gives whether the page is as it was at the last look. It looks when nothing else is to be done. */
const look = `new Promise((done) => {
  const compare = () => {
    const places = Array.from(document.querySelectorAll('*'), (one) => one.scrollTop + one.scrollLeft)
    const now = document.body.innerHTML + places
    done(now === window.lastLook)
    window.lastLook = now
  }
  scheduler.postTask(compare, { priority: 'background', delay: 80 })
})`

const MOST_LOOKS = 600

/**
 * Does something, and waits until nothing is on its way to the page, drawn or scrolled any more: how
 * far a list or a picture gets in a given time is up to the machine, and no journey may depend on it.
 */
export async function settled(page: Page, act: () => Promise<unknown>) {
  const open = new Set<Request>()
  const begin = (request: Request) => open.add(request)
  const end = (request: Request) => open.delete(request)
  page.on('request', begin).on('requestfinished', end).on('requestfailed', end)
  await act()
  for (let looks = 0, calm = 0; calm < 3; looks++) {
    if (looks > MOST_LOOKS) throw new Error('The page does not come to rest')
    const isStill = await page.evaluate<boolean>(look)
    calm = isStill && open.size === 0 ? calm + 1 : 0
  }
  page.off('request', begin).off('requestfinished', end).off('requestfailed', end)
}
