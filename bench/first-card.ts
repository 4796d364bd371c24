import type { Browser } from 'playwright-core'
import { searchSuburb } from '../journeys/steps'
import { type Figure, least } from './figures'
import { onPhone } from './phone'
import { askForResults } from './results'

const rounds = 3
const suburb = 'Footscray, VIC 3011'

/** From the tap that asks for the results to the first home on the screen, without the back end's part. */
export async function measureFirstCard(browser: Browser, appUrl: string): Promise<Figure[]> {
  const times: number[] = []
  while (times.length < rounds) {
    const time = await onPhone(browser, async ({ page, slowDown }) => {
      const showResults = await askForResults(page, appUrl, () => searchSuburb(page, suburb))
      const place = await showResults.boundingBox()
      if (!place) throw new Error('The results cannot be asked for')
      await slowDown()
      const measured = page.evaluate(
        (pattern) => probes.fromTapToText(pattern, 'listings-by-location'),
        `., ${suburb}$`,
      )
      await page.touchscreen.tap(place.x + place.width / 2, place.y + place.height / 2)
      return measured
    })
    times.push(time)
  }
  const time = least(times)
  return [
    {
      name: 'Results tap to the first card',
      measured: `${Math.round(time)} ms`,
      reference: 'without the time of the answer',
      wanted: 'under 300 ms',
      isReached: time < 300,
    },
  ]
}
