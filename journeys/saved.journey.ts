import assert from 'node:assert/strict'
import { journey } from './browser'
import { settled } from './rest'
import { searchSuburb, signUp } from './steps'

journey('what one user saves is not there for the next one on the same device', async (page) => {
  await signUp(page)
  await searchSuburb(page, 'Kew, VIC 3101')
  await page.getByRole('button', { name: /^Show \d+ properties/ }).click()
  await page
    .getByRole('link', { name: /Kew, VIC 3101/ })
    .first()
    .waitFor()
  await page.getByRole('button', { name: 'Save search' }).click()
  await page.getByRole('button', { name: 'Saved' }).waitFor()

  await page.getByRole('button', { name: 'Save', exact: true }).first().click()
  await page.getByRole('tab', { name: 'Shortlist' }).click()
  await page.getByRole('button', { name: 'Add note' }).click()
  await page.getByRole('textbox').last().fill('Ask about the roof')
  await page.getByRole('button', { name: 'Add note' }).last().click()
  await page.getByRole('button', { name: 'Edit note' }).waitFor()

  await page.getByRole('tab', { name: 'Account' }).click()
  await page.getByText('Searches and Alerts').click()
  await page.getByRole('link', { name: 'Kew, VIC 3101' }).waitFor()
  await page.getByRole('button', { name: 'Alerts: Daily' }).click()
  await page.getByRole('radio', { name: 'Never' }).click()
  await page.getByRole('button', { name: 'Update' }).click()
  await page.getByRole('button', { name: 'Alerts: Never' }).waitFor()
  await page.getByRole('link', { name: 'Kew, VIC 3101' }).click()
  await page.getByRole('button', { name: 'Saved', exact: true }).waitFor()
  await page.getByRole('tab', { name: 'Account' }).click()
  await page.getByRole('button', { name: /^Searches and Alerts/ }).click()
  await page.getByRole('button', { name: 'Remove this search' }).click()
  await page.getByRole('button', { name: 'Yes, remove' }).click()
  await page.getByRole('button', { name: 'Back' }).click()
  await page.getByRole('tab', { name: 'Search' }).click()
  await page.getByRole('button', { name: 'Save search' }).waitFor()

  await page.getByRole('tab', { name: 'Account' }).click()
  await page.getByRole('button', { name: 'Logout' }).click()

  await settled(page, () => signUp(page))
  assert.equal(await page.getByText('Recent searches').count(), 0)
  await page.getByRole('tab', { name: 'Shortlist' }).click()
  await page
    .getByText("You haven't shortlisted")
    .or(page.getByText(/no .*shortlist/i))
    .waitFor()
})
