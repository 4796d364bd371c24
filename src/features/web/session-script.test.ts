/*
 * Checks which addresses count as the site's own, what the session scripts write into a page, and
 * where the header parameter goes. The scripts run as text in a context of their own against a
 * fake page, so the tests judge what is written and not how the script is worded.
 */
import { runInNewContext } from 'node:vm'
import { loginInitialState } from '#/shell/session/login-state'
import { getUrlWithQueryParams, isAllowedUrl } from './own-pages'
import { sessionRefreshScript, sessionStartScript } from './session-script'

// `isDevelopment` is left out and reads as undefined, so the scripts keep their demand for https.
jest.mock('#/shell/configuration', () => ({
  apiConstants: { domainUrl: 'https://www.halvo.test' },
}))

const profile = { ...loginInitialState.profile, token: 'secret', subscriberId: 7 }

/** What a page holds once the script has run in it, with the page's own idea of the built-ins. */
function runInPage(script: string, address: string) {
  const written: string[] = []
  const page = {
    location: new URL(address),
    document: {
      readyState: 'complete',
      // The start script reads the cookie back to see whether its write has held.
      get cookie() {
        return written.join('; ')
      },
      set cookie(text: string) {
        written.push(text)
      },
    },
    localStorage: { setItem: (name: string, text: string) => written.push(`${name}=${text}`) },
    window: { addEventListener: () => {} },
    // Runs delayed writes at once, so they are done before the result is joined.
    setTimeout: (run: () => void) => run(),
  }
  // Stands for a hostile page: common checks say yes to anything, and a read one place before a
  // text yields the dot that marks a subdomain.
  const takeOver = `
    String.prototype.endsWith = RegExp.prototype.test = Array.prototype.some = () => true
    String.prototype[-1] = '.';
  `
  runInNewContext(takeOver + script, page)
  return written.join()
}

test.each([
  ['https://www.halvo.test/news/', true],
  ['https://halvo.test', true],
  ['https://News.Halvo.test/advice/?a=b', true],
  ['https://myhalvo.test/', false],
  ['https://halvo.test.example/', false],
  ['https://halvo.test@example.com/', false],
  ['https://example.com/halvo.test?next=https://www.halvo.test/', false],
  ['https://t/', false],
])('%s may know the session: %s', (address, expected) => {
  expect(isAllowedUrl(address)).toBe(expected)
  for (const script of [sessionStartScript(profile), sessionRefreshScript(profile)]) {
    const written = runInPage(script, address)
    if (expected) {
      expect(written).toContain('BRIXTOKEN=secret; path=/')
      expect(written).toContain('"userId":7')
    } else expect(written).toBe('')
  }
})

test('a page of the site that came over plain http gets nothing', () => {
  for (const script of [sessionStartScript(profile), sessionRefreshScript(profile)]) {
    expect(runInPage(script, 'http://www.halvo.test/news/')).toBe('')
  }
})

test.each([
  ['https://halvo.test/news/', 'https://halvo.test/news/?hideHeaderFooter=true'],
  ['https://halvo.test/a?b=c', 'https://halvo.test/a?b=c&hideHeaderFooter=true'],
  ['https://halvo.test/a#form', 'https://halvo.test/a?hideHeaderFooter=true#form'],
  ['https://halvo.test/a?hideHeaderFooter=true&b', 'https://halvo.test/a?hideHeaderFooter=true&b'],
  ['https://example.com/', 'https://example.com/'],
  ['', ''],
])('%s opens as %s', (address, expected) => {
  expect(getUrlWithQueryParams(address)).toBe(expected)
})
