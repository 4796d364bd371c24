import assert from 'node:assert/strict'
import type { Locator } from 'playwright-core'
import { journey } from './browser'
import { settled } from './rest'
import { searchSuburb, signUp } from './steps'

journey('a long way through the app leads back to every page as it was left', async (page) => {
  const link = (name: string | RegExp) => page.getByRole('link', { name, exact: true }).first()
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true }).first()
  const tab = (name: string) => page.getByRole('tab', { name, exact: true })
  const goBack = () => button('Back').click()

  await signUp(page)
  await searchSuburb(page, 'Richmond, VIC 3121')
  await page.getByRole('checkbox', { name: 'House', exact: true }).click()
  await button(/^Show \d+ properties/).click()
  const homes = page.getByRole('link', { name: /, Richmond, VIC 3121$/ })
  for (let step = 0; step < 4; step++) {
    await settled(page, () => homes.last().scrollIntoViewIfNeeded())
  }
  const home = link((await homes.last().getAttribute('aria-label')) ?? '')
  const filter = button(/^Filters, \d/)
  const filterName = await filter.getAttribute('aria-label')
  await home.click()

  const message = page.getByLabel('Message', { exact: true })
  await message.fill('Is it quiet?')
  const numberOf = await button(/^Show the number of /).getAttribute('aria-label')
  const agent = link(numberOf?.replace('Show the number of ', '') ?? '')
  await agent.click()

  await tab('Houses').click()
  const soldHome = button(/, Richmond, VIC 3121/)
  await soldHome.click()

  await tab('Secondary').click()
  await button('Property History').click()

  await button(/^Buy or rent, /).click()
  await page.getByRole('radio', { name: 'Rent', exact: true }).click()
  const suburb = button('Explore Richmond')
  await suburb.click()
  await tab('SUBURB TRENDS').waitFor()

  await goBack()
  await seeAgain(suburb)
  await button('Buy or rent, Rent').waitFor()

  await goBack()
  await seeAgain(button('Property History'))
  await page.getByRole('tab', { name: 'Secondary', selected: true }).waitFor()

  await goBack()
  await seeAgain(soldHome)
  await page.getByRole('tab', { name: 'Houses', selected: true }).waitFor()

  await goBack()
  await seeAgain(agent)
  assert.equal(await message.inputValue(), 'Is it quiet?')

  await goBack()
  await seeAgain(home)
  assert.equal(await filter.getAttribute('aria-label'), filterName)
})

/** Without scrolling there: that would hide that the place was lost. */
async function seeAgain(control: Locator) {
  await control.waitFor()
  await control.page().waitForFunction(
    (element) => {
      const { top, bottom } = element.getBoundingClientRect()
      return top >= 0 && bottom <= window.innerHeight
    },
    await control.elementHandle(),
  )
}
