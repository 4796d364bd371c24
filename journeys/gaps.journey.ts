import assert from 'node:assert/strict'
import { afterEach } from 'node:test'
import { findBarriers } from './accessibility'
import { journey } from './browser'
import { contentOf, mainScreens, openScreen, scrollThrough } from './main-screens'
import { askSandbox, breakAnswers, signIn } from './steps'

/** Other gaps by hand: `GAPS=7,8 npm run journeys gaps`. */
const seeds = (process.env.GAPS ?? '1').split(',').map(Number)

/** In groups, so that each has the time of a journey. */
const groupSize = 8
const groups = Array.from({ length: Math.ceil(mainScreens.length / groupSize) }, (_, index) =>
  mainScreens.slice(index * groupSize, (index + 1) * groupSize),
)

const mendAnswers = () => askSandbox('faults', { method: 'DELETE' })

afterEach(mendAnswers)

for (const screens of groups) {
  const names = `from "${screens[0]?.name}" to "${screens.at(-1)?.name}"`

  journey(`the main screens ${names} show their content to everybody`, async (page) => {
    await signIn(page, 'sam@example.com')
    await page.getByRole('tab', { name: 'Shortlist' }).waitFor()
    for (const screen of screens) {
      await openScreen(page, screen)
      await contentOf(page, screen).waitFor()
      await scrollThrough(page)
      const text = await page.locator('body').innerText()
      assert.doesNotMatch(text, /&#?\w+;/, `"${screen.name}" shows a name as HTML`)
      const barriers = await findBarriers(page)
      assert.deepEqual(barriers, [], `"${screen.name}":\n${barriers.join('\n')}`)
    }
  })

  for (const seed of seeds) {
    journey(
      `the main screens ${names} bear the gaps of seed ${seed}`,
      async (page) => {
        await signIn(page, 'sam@example.com')
        await page.getByRole('tab', { name: 'Shortlist' }).waitFor()
        const caught: string[] = []
        page.on('request', (request) => {
          const report = request.url().endsWith('/logs/error') ? request.postData() : undefined
          if (report?.includes('/FaultBoundary/')) caught.push(report)
        })
        await breakAnswers({ path: '/api/', kind: 'gaps', seed, times: 100_000 })
        for (const screen of screens) {
          await openScreen(page, screen, { asFarAsItGoes: true })
          await scrollThrough(page)
          assert.deepEqual(caught, [], `"${screen.name}" could not be drawn: ${caught}`)
        }
      },
      // A picture whose address has lost a part.
      /Failed to load resource/,
    )
  }
}
