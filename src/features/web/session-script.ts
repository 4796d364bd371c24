import { isDevelopment } from '#/shell/configuration'
import type { RootState } from '#/shell/store'
import { ALLOWED_WEB_DOMAINS } from './own-pages'

type Profile = RootState['login']['profile']

/** Writes the session into a page of the site before the page needs it, and until it holds. */
export const sessionStartScript = (profile: Profile) =>
  onOwnPages(`
    ${writeSession(profile)}
    var attempts = 0
    function tryToWrite() {
      attempts += 1
      try {
        writeSession()
        if (document.cookie.includes('BRIXTOKEN=')) return
      } catch (problem) {}
      if (attempts < 5) setTimeout(tryToWrite, 1000)
    }
    function start() {
      tryToWrite()
      setTimeout(tryToWrite, 3000)
      window.addEventListener('load', function () { setTimeout(tryToWrite, 500) })
    }
    if (document.readyState === 'loading') document.addEventListener('DOMContentLoaded', start)
    else start()
  `)

/** Writes the session of now into a page that has been open for a while. */
export const sessionRefreshScript = (profile: Profile) =>
  onOwnPages(`
    ${writeSession(profile)}
    setTimeout(writeSession, 3000)
  `)

function writeSession(profile: Profile) {
  const user = { ...profile, userId: profile.subscriberId }
  return `
    function writeSession() {
      var rest = '; path=/; expires=' + new Date(Date.now() + 86400000).toUTCString() + '; SameSite=lax'
      document.cookie = 'BRIXTOKEN=' + ${literal(profile.token)} + rest
      document.cookie = 'USER_SESSION=active' + rest
      document.cookie = 'APP_VERSION=1.0.0' + rest
      localStorage.setItem('korUser', ${literal(JSON.stringify(user))})
    }`
}

/**
 * A script can reach a page that the web view has just gone on to. So it looks at the host itself,
 * and by operators alone: a foreign page may have put its own functions in place of the built-in ones.
 * Anybody on the network can pose as the site over plain http, which only the sandbox needs.
 */
const onOwnPages = (script: string) => `(function () {
    if (location.protocol !== 'https:' && ${!isDevelopment}) return
    var host = location.hostname
    var domains = ${JSON.stringify(ALLOWED_WEB_DOMAINS)}
    var isOwn = false
    for (var one = 0; one < domains.length; one++) {
      var domain = domains[one]
      var before = host.length - domain.length
      var fits = before === 0 || (before > 0 && host[before - 1] === '.')
      for (var at = 0; fits && at < domain.length; at++) fits = host[before + at] === domain[at]
      isOwn = isOwn || fits
    }
    if (!isOwn) return
    ${script}
  })();
  true;`

/** JSON leaves two line ends as they are, which older web views do not take inside a text. */
const literal = (text: string) =>
  JSON.stringify(text).replaceAll('\u2028', '\\u2028').replaceAll('\u2029', '\\u2029')
