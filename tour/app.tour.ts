/*
 * Drives the whole app against the sandbox, once per platform, and checks what its screens show.
 * One user signs in before all tests; the signed-in group begins each test at the home screen, and
 * the cold starts follow. `see` does most of the checking and notes the routes it meets in
 * `routes`, which the last test compares. The order therefore matters: signing out ends the
 * session that the earlier tests use, and the route check needs those tests to have run.
 */
import { Platform } from 'react-native'
import {
  goHome,
  hasView,
  navigate,
  press,
  routes,
  see,
  settle,
  shows,
  startApp,
  stopApp,
  type,
  until,
  type Words,
} from './app'
import { readExamples } from './examples'
import { askSandbox, sandboxUrl } from './network'
import { pressNotification, push, tray } from './phone'
import { askForCode, follow, signIn } from './steps'

/**
 * Both platforms can run at the same time, so the platform and the clock together give each run a
 * user of its own.
 */
const email = `${Platform.OS}.${Date.now()}@example.com`
const examples = readExamples()
const deadLink = 'listings: dead link'
const pathOf = (name: string) => examples.find((example) => example.name === name)?.path ?? name

// Without somebody signed in every test would wait its whole time in vain.
beforeAll(async () => {
  await startApp()
  await signIn(email)
  await see('HomeScreen', 'Recently viewed properties')
})
afterAll(stopApp)

describe('signed in', () => {
  beforeEach(goHome)

  // A plain string must equal a whole text on the screen, while a pattern need only match within
  // one.
  test.each([
    ['Shortlist', 'Shortlist', /Richmond, VIC 3121$/],
    ['Notifications', 'Notification Screen', 'New home in Richmond'],
    ['My Properties', 'Tracked Properties', 'I own and live at this property'],
    ['Account', 'My Account Screen', 'Logout'],
  ])('the tab %s', async (tab, route, words) => {
    await press(tab)
    await see(route, words)
  })

  test.each<[string, Words]>([
    ['More Screen', 'Version : 4.0.0'],
    ['My Profile', 'Where are you located?'],
    ['Searches and Alerts', 'Alerts: Daily'],
    ['Account Setting', 'Saved searches, Push'],
    ['My Enquiries And Offers', /^Enquired on /],
    ['Find An Agent Home', 'Find the right agent'],
    ['Price Estimator', 'Search any property in Australia'],
    ['Affordability Search', 'Tell us your budget'],
    ['Home Loans', 'What are you looking to buy?'],
    ['Home Loans Repayment Calculator', /^\$[\d,]+\/month$/],
    ['Home Loans Equity Calculator', 'Estimated usable equity'],
    ['Location Profiles', 'Albury City Council'],
  ])('%s', async (route, words) => {
    navigate(route)
    await see(route, words)
  })

  test.each(examples.filter(({ name }) => name !== deadLink))(
    '$name',
    async ({ path, route, words }) => {
      await follow(path)
      await see(route, words)
    },
  )

  test(deadLink, async () => {
    await follow(pathOf(deadLink))
    // `until` takes the message at first sight, whereas `see` would ask that it is still there
    // once the app has come to rest.
    await until('the message', () => shows('Listing not found!'))
    await see('HomeScreen', 'Recently viewed properties')
  })

  test('the agencies and agents of a suburb, and the form to one', async () => {
    await follow('/real-estate-agencies/richmond-vic-3121/')
    await see('Find Agents Search', /^\d+ Real estate agencies in Richmond/)
    await press('Agents')
    await see('Find Agents Search', /^\d+ Real estate agents in Richmond/)
    await press('Enquire')
    await see('Form Renderer', /^First name/i)
  })

  test('a state and its capital', async () => {
    navigate('State Profile', { code: 'VIC' })
    await see('State Profile', 'Councils in Victoria')
    await press('Melbourne')
    await see('City Profile', 'Councils in Melbourne')
  })

  test('a tracked home, whose equity is new in the list at once', async () => {
    await press('My Properties')
    await press('I own and live at this property')
    await see('Tracked Property Detail', 'Stop tracking')
    // `type` waits for rest after each field, so the requests that a value starts are over before
    // the page is left.
    await type('Estimated property value', '1000000')
    await type('Current loan balance', '200000')
    await press('Back')
    // The expected figure is not the plain difference, which would be $800,000: the app's own
    // calculation is being checked.
    await see('Tracked Properties', '$600,000')
  })

  test('a second tracked home gets a page of its own while the first is open', async () => {
    const [own, watched] = ['I own and live at this property', "I'm interested in this property"]
    await press('My Properties')
    await press(own)
    await see('Tracked Property Detail', 'Stop tracking')
    // A search started from the page brings tabs of its own, above it.
    navigate('appStackTab')
    await see('HomeScreen', 'Recently viewed properties')
    await press('My Properties')
    await press(watched)
    await see('Tracked Property Detail', /Northcote, VIC/)
    // The page has to show the second home's label and not the first one's, or the open page has
    // merely been reused.
    expect([shows(watched), shows(own)]).toEqual([true, false])
  })

  test('a page of the site', async () => {
    navigate('More Screen')
    await press('Contact Us')
    await see('Common Web View Screen', /^http.*contact/)
  })

  test('the pictures of a home', async () => {
    await follow(pathOf('listings: sale'))
    await press(/^View all \d+ images/)
    await see('Photo Gallery', /^1\/\d+$/)
  })

  test('the results on the map, and their filter', async () => {
    await follow(pathOf('searches: suburb with seven homes'))
    await see('Listing Search', 'Sort by: Recommended')
    await press('Map')
    await until('the pins', () => hasView('RNMBXImage'))
    await settle()
    await press('Filters')
    await see('Listing Search', /^Show \d+ properties/)
  })

  test('a notification that is pressed while the app is open', async () => {
    await pushNewest()
    await pressNotification()
    await see('Notification Detail', /Richmond, VIC 3121$/)
  })
})

describe('a cold start', () => {
  test('by a link', async () => {
    await startApp({ link: `${sandboxUrl}${pathOf('projects: with many homes')}` })
    await see('Project Profile Details', 'Development Location')
  })

  test('by a pressed notification', async () => {
    // The push reaches the running app; the new start is then told that a notification caused it.
    await pushNewest()
    await startApp({ isNotification: true })
    await see('Notification Detail', /Richmond, VIC 3121$/)
  })

  // Stands last in its group because the two starts above still rely on the stored session that it
  // ends.
  test('after signing out, with a new user', async () => {
    await goHome()
    await press('Account')
    await press('Logout')
    // A page that is open when the session ends, ends with it.
    navigate('Common Web View Screen')
    await see('loginOptions', 'Sign in to your account.')
    await startApp()
    // The prefix makes this another address than the one signed in before, so the app asks for a
    // new user's details.
    await askForCode(`new.${email}`)
    await see('signInDetails', /first name/i)
  })
})

// Both sets live outside the app's own modules and so outlast each cold start. A route counts as
// seen once `see` has passed on it, or when it holds a navigator with screens of its own. Running
// this test alone fails, as the routes are known but not yet visited.
test('no route is left out', () => {
  expect([...routes.known].filter((route) => !routes.seen.has(route))).toEqual([])
})

/** Pushes the newest notification of the user's inbox, and waits until the phone shows it. */
async function pushNewest() {
  const [newest] = await askSandbox<Record<string, string>[]>(`/sandbox/people/${email}/pushes`)
  await push(newest)
  await until('the notification', () => tray.length > 0)
}
