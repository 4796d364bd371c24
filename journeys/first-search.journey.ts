import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'
import { askSandbox, journey, signIn } from './browser'

async function search(page: Page, place: string) {
  await page.getByLabel('Suburb, postcode or state').fill(place)
  await page.getByRole('button', { name: place }).click()
}

journey(
  'a new user signs in, sees the homes of a suburb in a list and on a map, and signs out',
  async (page) => {
    await signIn(page, 'robin@example.com')
    await search(page, 'Richmond, VIC 3121')

    const homes = page.getByRole('article')
    await homes.first().waitFor()
    assert.ok((await homes.count()) > 1)
    assert.match(await homes.first().innerText(), /\$[\d,]+.*Richmond VIC 3121/s)

    const tiles = ['/map/tiles/', '/map/v4/'].map((path) =>
      page.waitForResponse((answer) => answer.url().includes(path) && answer.ok()),
    )
    await page.getByRole('button', { name: 'Map' }).click()
    await Promise.all(tiles)
    await page.locator('canvas').waitFor()

    await page.reload()
    await page.getByRole('button', { name: 'Sign out' }).click()
    await page.getByLabel('Email address').waitFor()
  },
)

journey(
  'a search that fails says so and can be tried again',
  async (page) => {
    await signIn(page, 'casey@example.com')
    const fault = { path: 'listings-by-location', kind: 'fail', times: 2 }
    await askSandbox('faults', {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(fault),
    })
    await search(page, 'Kew, VIC 3101')
    await page.getByText('Oops! Something went wrong').waitFor()
    await page.getByRole('button', { name: 'Try again' }).click()
    await page.getByRole('article').first().waitFor()
  },
  /status of 500/,
)
