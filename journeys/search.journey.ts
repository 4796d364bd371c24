import assert from 'node:assert/strict'
import { journey } from './browser'
import { settled } from './rest'
import { askSandbox, breakAnswers, searchRegion, searchSuburb, signIn, signUp } from './steps'

journey(
  'a new user signs up, searches a suburb, looks at a home, asks its agent and comes back to its place',
  async (page) => {
    const start = new Date().toISOString()
    await signUp(page)
    await searchSuburb(page, 'Richmond, VIC 3121')
    await page.getByRole('checkbox', { name: 'House', exact: true }).click()
    await page.getByRole('button', { name: /^Show \d+ properties/ }).click()

    const homes = page.getByRole('link', { name: /Richmond, VIC 3121/ })
    await homes.first().hover()
    for (let step = 0; step < 5; step++) await settled(page, () => page.mouse.wheel(0, 1800))
    const name = (await homes.nth(1).getAttribute('aria-label')) ?? ''
    const home = page.getByRole('link', { name, exact: true })
    await settled(page, () => home.scrollIntoViewIfNeeded())
    const place = await home.boundingBox()
    await home.click()
    await page.getByRole('button', { name: /^View all \d+ images/ }).click()
    await page.getByText(/^1\/\d+$/).waitFor()
    await page.goBack()
    await page.getByText('Property Description').waitFor()

    const message = page.getByLabel('Message', { exact: true })
    const send = page.getByRole('button', { name: 'Send enquiry' })
    await message.fill('Is it quiet?')
    await breakAnswers({
      path: 'listing-contact-agent',
      kind: 'fail',
      status: 200,
      message: 'Not today',
      times: 1,
    })
    await send.click()
    await page.getByText('Not today').waitFor()
    assert.equal(await message.inputValue(), 'Is it quiet?')
    await send.click()
    await page.getByText('Thank you for your enquiry').waitFor()
    await page.getByText(/has been sent to [\w ]+$/).waitFor()
    await page.getByRole('button', { name: 'Close' }).last().click()
    await page.getByText('Thank you for your enquiry').waitFor({ state: 'hidden' })

    await settled(page, () => page.goBack())
    assert.deepEqual(await home.boundingBox(), place)

    await checkSearchWasTracked(start)
  },
)

journey('the results stand on a map too, and moving it searches the new area', async (page) => {
  await signIn(page, 'casey@example.com')
  await searchSuburb(page, 'Kew, VIC 3101')
  const tiles = ['/map/tiles/', '/map/v4/'].map((path) =>
    page.waitForResponse((answer) => answer.url().includes(path) && answer.ok()),
  )
  await page.getByRole('button', { name: /^Show \d+ properties/ }).click()
  await page.getByRole('button', { name: 'Map', exact: true }).click()
  await Promise.all(tiles)
  await page.locator('canvas').first().waitFor()

  // The map may still be flying to the suburb, and takes no notice of a move meanwhile.
  const search = page.waitForRequest((request) => request.url().includes('listings-by-bbox'))
  const pause = () => page.waitForTimeout(2000)
  let request: Awaited<typeof search> | undefined
  for (let step = 60; !request; step = -step) {
    await page.mouse.move(200, 450)
    await page.mouse.down()
    await page.mouse.move(200 + step, 450 + step, { steps: 6 })
    await page.mouse.up()
    request = (await Promise.race([search, pause()])) ?? undefined
  }
  const { gridIds, gridLevel } = request.postDataJSON()
  assert.ok(gridIds?.length > 0 && gridLevel, 'a move searches by the cells of the grid')
})

journey('the next page of the results follows the first', async (page) => {
  await signIn(page, 'jordan@example.com')
  await searchSuburb(page, 'Richmond, VIC 3121')
  await page.getByRole('button', { name: /^Show \d+ properties/ }).click()
  const homes = page.locator('[role=link][aria-label*=", VIC "]')
  await settled(page, () => homes.nth(24).waitFor({ state: 'attached' }))
  await page.mouse.move(200, 500)
  await page.mouse.wheel(0, 20_000)
  await homes.nth(49).waitFor({ state: 'attached' })
})

journey('the homes around a school can be looked at and then filtered', async (page) => {
  await signIn(page, 'sam@example.com')
  await searchRegion(page, 'Richmond Primary School, Richmond, VIC 3121')
  const show = page.getByRole('button', { name: /^Show \d+ properties/ })
  const homes = page.getByRole('link', { name: /, VIC 3121/ })
  const reminder = page.getByText('Save your property search for later')
  await show.click()
  await reminder.waitFor()
  await page.getByRole('button', { name: 'Close' }).last().click()
  await settled(page, () => homes.first().click())
  await settled(page, () => page.goBack())
  await page.getByRole('button', { name: 'Filters' }).first().click()
  await page.getByRole('checkbox', { name: 'Townhouse', exact: true }).click()
  const answer = page.waitForResponse((one) => one.url().includes('listings-by-location'))
  await settled(page, () => show.click())
  await answer
  await homes.first().waitFor()
  assert.equal(await reminder.count(), 0, 'it is still the search whose reminder was closed')
})

journey('a search that gets no answer can be tried again', async (page) => {
  await signIn(page, 'alex@example.com')
  await searchSuburb(page, 'Kew, VIC 3101')
  await page.getByRole('button', { name: /^Show \d+ properties/ }).waitFor()
  await breakAnswers({ path: 'listings-by-location', kind: 'broken', times: 1 })
  await page.getByRole('button', { name: /^Show \d+ properties/ }).click()
  await page.getByRole('button', { name: 'Try again' }).click()
  await page
    .getByRole('link', { name: /Kew, VIC 3101/ })
    .first()
    .waitFor()
})

type Hit = { at: string; fields: Partial<Record<string, string>> }

/** The tracker has heard of the search for houses in Richmond, of its page, and then of its homes. */
async function checkSearchWasTracked(since: string) {
  const hits = (await askSandbox<Hit[]>('hits'))
    .filter(({ at }) => at >= since)
    .map(({ fields }) => fields)
  const search = hits.find(({ e_a, dimension13 }) => e_a === 'Search' && dimension13 === 'House')
  assert.ok(search, 'the search reaches the tracker')
  assert.equal(search.dimension24, 'Richm')

  // Other visitors may be on their way through the same sandbox.
  const [view, home] = hits.slice(hits.indexOf(search) + 1).filter(({ _id }) => _id === search._id)
  assert.equal(view?.action_name, 'Search Listings - List page')
  assert.deepEqual(
    [view.dimension2, view.dimension6, view.dimension9, view.dimension13, view.dimension17],
    ['BUY', 'VIC', 'Richmond', 'House', '3121'],
  )
  assert.equal(home?.e_a, 'InSearchResult')
  assert.match(home.dimension1 ?? '', /^\d+$/)
}
