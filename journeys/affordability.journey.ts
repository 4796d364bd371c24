import assert from 'node:assert/strict'
import { journey } from './browser'
import { signIn } from './steps'

journey(
  'a budget leads step by step to the homes of a suburb in which it is enough',
  async (page) => {
    const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click()
    const choose = (name: string | RegExp) => page.getByRole('radio', { name }).first().click()

    await signIn(page, 'kim@example.com')
    await press(/^Search by affordability/)
    await page.getByText('Tell us your budget').waitFor()
    await press('Next')
    await choose('3 +')
    await press('Next')
    await choose('VIC')
    await press('Next')
    await choose('Geelong')
    await press('Next')
    await page.getByPlaceholder('Search by suburb').fill('torq')
    await choose(/^Torquay/)
    await press('Next')
    await page.getByText('Torquay Suburb Trends').waitFor()
    await press('Show me properties')
    await page
      .getByRole('link', { name: /Torquay, VIC 3228/ })
      .first()
      .waitFor()
    await page.goBack()
    await page.getByText('Step 5 of 5').waitFor()
  },
)

journey(
  'the search goes on without a map, and not with the suburbs of another budget',
  async (page) => {
    const next = page.getByRole('button', { name: 'Next' }).last()
    const choose = (name: string | RegExp) => page.getByRole('radio', { name }).first().click()
    await page.route('**/map/styles/**', (route) => route.fulfill({ status: 403 }))

    await signIn(page, 'ari@example.com')
    await page
      .getByRole('button', { name: /^Search by affordability/ })
      .last()
      .click()
    // The second half of a double tap is not meant for the next step.
    await next.dblclick()
    await next.click()
    await page.getByText('Step 3 of 5').waitFor()
    // The states move when the map makes way, be it under the finger.
    await page.getByText('Use the map to explore').waitFor({ state: 'detached' })
    await choose('VIC')
    await next.click()
    await choose('Geelong')
    await next.click()
    await choose(/listings/)

    await page.route('**/suburbs-with-listing-count*', (route) => route.fulfill({ status: 500 }), {
      times: 1,
    })
    await page.getByRole('slider').last().press('ArrowLeft')
    await page.getByText('The suburbs could not be loaded.').waitFor()
    assert.equal(await next.isDisabled(), true)
    await page.getByRole('button', { name: 'Try again' }).click()
    await next.click()
    await page.getByText('Step 5 of 5').waitFor()
  },
  /Failed to load resource/,
)
