import assert from 'node:assert/strict'
import { journey } from './browser'
import { signIn } from './steps'

journey(
  'a calculator of the site saves its result, and a stranger who poses as it does not',
  async (page) => {
    const saved: unknown[] = []
    page.on('request', (request) => {
      const isSave = request.method() === 'PUT' && request.url().endsWith('-power-calculator')
      if (isSave) saved.push(request.postDataJSON().repaymentYears)
    })
    const openCalculator = () =>
      page
        .getByRole('button', { name: /^Borrowing/ })
        .first()
        .click()
    const web = page.frameLocator('iframe')

    await signIn(page, 'noor@example.com')
    await openCalculator()
    await web.getByRole('link', { name: /^Advertisement/ }).click()
    await web.getByRole('heading', { name: 'A stranger' }).waitFor()
    await page.getByRole('button', { name: 'Back' }).click()

    await openCalculator()
    for (const name of ['Next', 'Next', 'Next', 'Save estimate']) {
      await web.getByRole('button', { name }).click()
    }
    await page.getByText('Borrowing power estimate saved successfully!').waitFor()
    assert.deepEqual(saved, [30])
  },
)
