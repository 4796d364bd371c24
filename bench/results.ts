import type { Page } from 'playwright-core'
import { searchSuburb, signIn } from '../journeys/steps'

/** Signs in and searches, up to the button that shows the results. */
export async function askForResults(page: Page, appUrl: string, place: string) {
  await page.goto(appUrl)
  await signIn(page, `bench${Date.now()}@example.com`)
  await searchSuburb(page, place)
  return page.getByRole('button', { name: /^Show [\d,]+ properties/ })
}

export async function openResults(page: Page, appUrl: string, place: string) {
  const button = await askForResults(page, appUrl, place)
  await button.click()
  await page.getByRole('link', { name: place }).first().waitFor()
}
