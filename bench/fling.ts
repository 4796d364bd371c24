import type { Browser } from 'playwright-core'
import { searchSuburb } from '../journeys/steps'
import { type Figure, least } from './figures'
import { framesInTime, frameTimeDuring } from './frames'
import { type BenchPhone, onPhone } from './phone'
import { openResults } from './results'

const cards = 100
const flings = 3
/** Points a second that a thumb reaches by pushing again and again. */
const speed = 4000

type Fling = { frameTime: number; memory: number }

/** Flings through the results, beside a plain list of boxes as tall as the cards, with their pictures. */
export async function measureFling(browser: Browser, appUrl: string): Promise<Figure[]> {
  const app = await onPhone(browser, async (phone) => {
    await openResults(phone.page, appUrl, () => searchSuburb(phone.page, 'Richmond, VIC 3121'))
    await loadAllPages(phone)
    const { height, pictures } = await phone.page.evaluate(() => ({
      height: probes.list().scrollHeight,
      pictures: performance.getEntriesByType('resource').map(({ name }) => name),
    }))
    return {
      height: height / cards,
      pictures: pictures.filter((address) => address.includes('/750-min/')),
      flings: await flingThrough(phone),
    }
  })
  const plain = await onPhone(browser, async (phone) => {
    const boxes = Array.from({ length: cards }, (_, index) => {
      const picture = app.pictures[index % app.pictures.length]
      return `<div style="height:${app.height}px"><img src="${picture}" width="375" height="250"></div>`
    })
    await phone.page.setContent(
      `<body style="margin:0"><div style="height:100vh;overflow-y:auto">${boxes.join('')}</div>`,
    )
    return flingThrough(phone)
  })

  const time = frameTimeOf(app.flings)
  const plainTime = frameTimeOf(plain)
  const inTime = framesInTime(time, plainTime)
  const [first = 0, ...later] = app.flings.map(({ memory }) => memory)
  const growth = Math.max(...later) / first
  return [
    {
      name: `Fling through ${cards} results`,
      measured: `${inTime} of 100 frames in time`,
      reference: `${plainTime.toFixed(0)} ms for a frame of a plain list, ${time.toFixed(0)} ms for one of the app`,
      wanted: 'at least 95',
      isReached: inTime >= 95,
    },
    {
      name: `Memory after ${flings} flings`,
      measured: `${app.flings.map(({ memory }) => memory.toFixed(1)).join(', ')} MB`,
      reference: `${plain.map(({ memory }) => memory.toFixed(1)).join(', ')} MB in a plain list`,
      wanted: 'flat',
      isReached: growth < 1.05,
    },
  ]
}

const frameTimeOf = (done: readonly Fling[]) => least(done.map(({ frameTime }) => frameTime))

/** The list asks for its next page once it is pushed near its end; a long push may bring two. */
async function loadAllPages({ page, devices }: BenchPhone) {
  const headlines = page.locator('[role=link][aria-label*=", VIC "]')
  for (let pushes = 0; (await headlines.count()) < cards; pushes++) {
    if (pushes === 10) throw new Error(`The list does not grow to ${cards} results`)
    const rest = await page.evaluate(() => probes.list().scrollHeight - probes.list().scrollTop)
    await scroll(devices, rest)
    await page.waitForTimeout(2000)
  }
}

async function flingThrough(phone: BenchPhone): Promise<Fling[]> {
  const { page, devices, slowDown } = phone
  await slowDown()
  await devices.send('Performance.enable')
  const done: Fling[] = []
  while (done.length < flings) {
    await page.evaluate(() => {
      probes.list().scrollTop = 0
    })
    await page.waitForTimeout(1000)
    const distance = await page.evaluate(() => probes.list().scrollHeight)
    const frameTime = await frameTimeDuring(phone, () => scroll(devices, distance))
    await devices.send('HeapProfiler.collectGarbage')
    const { metrics } = await devices.send('Performance.getMetrics')
    const used = metrics.find(({ name }) => name === 'JSHeapUsedSize')?.value ?? 0
    done.push({ frameTime, memory: used / 1e6 })
  }
  return done
}

const scroll = (devices: BenchPhone['devices'], distance: number) =>
  devices.send('Input.synthesizeScrollGesture', {
    x: 187,
    y: 500,
    yDistance: -distance,
    speed,
    gestureSourceType: 'mouse',
  })
