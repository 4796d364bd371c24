/*
 * Requests the web links of the app and the front articles from the sandbox, and checks the status
 * and whether the header is there.
 */
import { WebLinks } from '#/theme/web-links'
import { createSandbox } from '../server'
import { frontArticles } from './articles'

const sandbox = createSandbox()

test('the site answers every link of the app, bare where it is asked to be', async () => {
  const links = [...Object.values(WebLinks), ...frontArticles.map(({ path }) => `http://x${path}`)]
  for (const link of links) {
    if (!link.startsWith('http') || link === WebLinks.mapBoxLink) continue
    const { pathname, search } = new URL(link)
    const answer = await sandbox.request(pathname + search)
    // The link is compared along with the status so that a failure names the page.
    expect([link, answer.status]).toEqual([link, 200])
    const isBare = search.includes('hideHeaderFooter=true')
    expect([link, (await answer.text()).includes('<header>')]).toEqual([link, !isBare])
  }
})
