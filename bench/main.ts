import type { Browser } from 'playwright-core'
import { openChromium } from '../journeys/chromium'
import { measureColdStart } from './cold-start'
import type { Figure } from './figures'
import { measureFirstCard } from './first-card'
import { measureFling } from './fling'
import { measureMap } from './map'

const appUrl = process.env.APP_URL ?? 'http://localhost:8081'
const blankUrl = process.env.BLANK_URL ?? ''

const parts: Record<string, (browser: Browser) => Promise<Figure[]>> = {
  start: (browser) => measureColdStart(browser, appUrl, blankUrl),
  card: (browser) => measureFirstCard(browser, appUrl),
  fling: (browser) => measureFling(browser, appUrl),
  map: (browser) => measureMap(browser, appUrl),
}

async function run(chosen: readonly string[]) {
  const browser = await openChromium()
  const figures: Figure[] = []
  try {
    for (const [name, measure] of Object.entries(parts)) {
      if (chosen.length > 0 && !chosen.includes(name)) continue
      figures.push(...(await measure(browser)))
    }
  } finally {
    await browser.close()
    figures.forEach(print)
  }
}

function print({ name, measured, reference, wanted, isReached }: Figure) {
  console.info(`\n${isReached ? '✓' : '✗'} ${name}: ${measured}`)
  console.info(`  wanted: ${wanted}; beside it: ${reference}`)
}

run(process.argv.slice(2))
