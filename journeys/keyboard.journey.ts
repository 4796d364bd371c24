import assert from 'node:assert/strict'
import type { Locator, Page } from 'playwright-core'
import { journey } from './browser'
import { settled } from './rest'
import { signIn } from './steps'

journey('search, result, listing and enquiry can be gone by keyboard alone', async (page) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true })
  await signIn(page, 'kim@example.com')

  await press(page, button('Search suburb, school or street'))
  await tabTo(page, page.getByPlaceholder('Search suburb, school or street'))
  await page.keyboard.type('Richm')
  await press(page, button(/^Richmond, VIC 3121/).last())
  await press(page, button('Search'))
  await press(page, page.getByRole('checkbox', { name: 'House', exact: true }), 'Space')
  await page.getByRole('checkbox', { name: 'House', exact: true, checked: true }).waitFor()
  await press(page, button(/^Show \d+ properties/))

  const home = page.getByRole('link', { name: /, VIC \d{4}/ }).first()
  // The map is set up beneath the list, where no key may lead.
  await page.locator('canvas').first().waitFor({ state: 'attached' })
  await press(page, home)
  await page.getByText('Property Description').waitFor()

  for (const name of ['Education information', 'More information']) {
    const opener = button(new RegExp(name, 'i')).first()
    const dialog = page.getByRole('dialog', { name })
    await press(page, opener)
    await focused(dialog).waitFor()
    for (const key of ['Tab', 'Shift+Tab']) {
      for (let stop = 0; stop < 5; stop++) {
        await page.keyboard.press(key)
        assert.ok(await holdsFocus(dialog), `${key} has left "${name}"`)
      }
    }
    await page.keyboard.press('Escape')
    await dialog.waitFor({ state: 'detached' })
    await focused(opener).waitFor()
  }

  await tabTo(page, page.getByLabel('Message', { exact: true }))
  await page.keyboard.type('Is it quiet?')
  await press(page, button('Send enquiry'))
  await page.getByText('Thank you for your enquiry').waitFor()
})

const focused = (control: Locator) => control.and(control.page().locator(':focus-within'))

const holdsFocus = (control: Locator) =>
  control.evaluate((element) => element.matches(':focus-within'))

async function press(page: Page, control: Locator, key = 'Enter') {
  await tabTo(page, control)
  await page.keyboard.press(key)
}

/** Fails on a stop along the way that is hidden from screen readers. */
async function tabTo(page: Page, control: Locator) {
  await settled(page, () => control.waitFor())
  for (let stop = 0; !(await holdsFocus(control)); stop++) {
    assert.ok(stop < 150, `Tab does not lead to ${control}`)
    await page.keyboard.press('Tab')
    const hidden = await page.evaluate(
      'document.activeElement.closest("[aria-hidden=true]") && document.activeElement.outerHTML',
    )
    assert.equal(hidden, null)
  }
}
