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
