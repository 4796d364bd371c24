const states = ['act', 'nsw', 'nt', 'ot', 'qld', 'sa', 'tas', 'vic', 'wa']

/**
 * The pages of the site that the app has a screen for, as paths of an Android intent filter. All
 * else stays with the browser: documents, articles, and the return from a social sign-in.
 * In a pattern `.*` runs to the first match of the next character and never goes back.
 */
const linkedPages = [
  { path: '/' },
  ...[
    '/agent-profile/',
    '/all/',
    '/auction/',
    '/find-agent',
    '/for-rent',
    '/for-sale/',
    '/real-estate-agencies/',
    '/real-estate-agency/',
    '/real-estate-agents/',
    '/rental-properties',
    '/sold-properties',
  ].map((pathPrefix) => ({ pathPrefix })),
  ...[
    '/new-developments/.*/.*/.*/',
    '/property/..*',
    '/sales-and-auction-results/..*',
    '/school-catchment/..*',
    // Suburbs and councils, but not the streets below them.
    ...states.map((state) => `/${state}/.*/`),
  ].map((pathPattern) => ({ pathPattern })),
]

module.exports = { linkedPages }
