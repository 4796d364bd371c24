import type { Page } from 'playwright-core'
import { settled } from './rest'
import { askSandbox, sandboxUrl } from './steps'

type Press = [role: 'tab' | 'button' | 'link', name: string | RegExp]

export type MainScreen = {
  name: string
  /** The page link that starts the app: a path, or the name of one of the sandbox's examples. */
  link?: string | [kind: string, name: string]
  /** What leads on from the screen that the app starts with. */
  presses?: Press[]
  /** A text that only the screen's loaded content has. */
  shows: string | RegExp
}

const inAccount = (name: string): Press[] => [
  ['tab', 'Account'],
  ['button', name],
]
const inMore = (name: string): Press[] => [...inAccount('Explore More'), ['button', name]]
const suburb: MainScreen['link'] = ['searches', 'suburb with hundreds of homes']
const address = /\w, Point Cook, VIC 3030/

/** Every main screen, as somebody reaches it who is signed in and has a past. */
export const mainScreens: MainScreen[] = [
  { name: 'home', shows: 'Featured properties for sale' },
  { name: 'results', link: suburb, shows: address },
  { name: 'map', link: suburb, presses: [['button', /^Map$/]], shows: 'See all' },
  { name: 'school search', link: ['searches', 'school'], shows: address },
  { name: 'street search', link: ['searches', 'street'], shows: /VIC 3030/ },
  { name: 'inspections', link: ['searches', 'open homes'], shows: /\d\s?[ap]m/i },
  { name: 'auctions', link: ['searches', 'auctions'], shows: /\d\s?[ap]m/i },
  { name: 'home for sale', link: ['listings', 'auction'], shows: address },
  { name: 'home for rent', link: ['listings', 'lease'], shows: address },
  { name: 'sold home', link: ['listings', 'sold, with estimate'], shows: address },
  { name: 'project', link: ['projects', 'with many homes'], shows: address },
  { name: 'home of a project', link: ['projects', 'a home of it'], shows: address },
  { name: 'estimator', presses: inMore('Estimate'), shows: /^How is the value/ },
  { name: 'estimate', link: ['estimates', 'with its own pictures'], shows: /\$[\d.]+[MK]/i },
  { name: 'shortlist', presses: [['tab', 'Shortlist']], shows: /Richmond, VIC/ },
  {
    name: "friends' shortlists",
    presses: [
      ['tab', 'Shortlist'],
      ['tab', "Friend's Properties"],
    ],
    shows: /, VIC \d{4}/,
  },
  { name: 'inbox', presses: [['tab', 'Notifications']], shows: 'New home in Richmond' },
  {
    name: 'notification',
    presses: [
      ['tab', 'Notifications'],
      ['button', /new homes in Richmond/],
    ],
    shows: /Richmond, VIC 3121/,
  },
  { name: 'tracked homes', presses: [['tab', 'My Properties']], shows: 'Estimated Equity' },
  {
    name: 'tracked home',
    presses: [
      ['tab', 'My Properties'],
      ['link', /Richmond, VIC/],
    ],
    shows: /Richmond, VIC/,
  },
  { name: 'profile', presses: inAccount('My Profile'), shows: /^Step \d\/3/ },
  {
    name: 'finances',
    presses: [...inAccount('My Profile'), ['tab', 'My finances']],
    shows: /pre-approval/i,
  },
  { name: 'enquiries', presses: inAccount('Enquiries and'), shows: /^Enquired on/ },
  { name: 'saved searches', presses: inAccount('Searches and Alerts'), shows: /Fitzroy, VIC/ },
  { name: 'settings', presses: inAccount('Account Settings'), shows: 'Property alerts' },
  { name: 'find an agent', link: '/find-agent/', shows: /^Choosing the right agent/ },
  { name: 'agents', link: '/real-estate-agents/richmond-vic-3121/', shows: /median/i },
  { name: 'agencies', link: '/real-estate-agencies/richmond-vic-3121/', shows: /for rent/i },
  { name: 'agent', link: ['agents', 'agent'], shows: /Point Cook/ },
  { name: 'agency', link: ['agents', 'agency'], shows: /Point Cook/ },
  { name: 'locations', presses: inMore('Location Profile'), shows: 'Albury City Council' },
  {
    name: 'state',
    presses: [...inMore('Location Profile'), ['link', 'New South Wales']],
    shows: /Sydney/,
  },
  {
    name: 'city',
    presses: [...inMore('Location Profile'), ['link', 'New South Wales'], ['link', /^Sydney/]],
    shows: /Council/,
  },
  { name: 'council', link: ['places', 'council'], shows: /Point Cook/ },
  { name: 'suburb', link: '/vic/kew-3101/', shows: /median/i },
  { name: 'auction results', presses: inMore('Auction Results'), shows: /^\d+\.\d%/ },
  {
    name: 'auction results of a suburb',
    link: ['auctions', 'results of a suburb'],
    shows: 'Clearance Rate',
  },
  { name: 'affordability', presses: inMore('affordability'), shows: 'Tell us your budget' },
  { name: 'home loans', presses: inMore('Loans'), shows: 'What are you looking to buy?' },
]

export const contentOf = (page: Page, { shows }: MainScreen) =>
  page.getByText(shows).filter({ visible: true }).first()

let examples: Promise<Record<string, Record<string, string>>> | undefined

async function pathOf(link: NonNullable<MainScreen['link']>) {
  if (typeof link === 'string') return link
  examples ??= askSandbox('examples')
  return (await examples)[link[0]]?.[link[1]]
}

/**
 * Starts the app anew and goes to the screen. With `asFarAsItGoes` it stops where there is nothing
 * to press, as where an answer has left that out.
 */
export async function openScreen(page: Page, screen: MainScreen, { asFarAsItGoes = false } = {}) {
  const start = new URL('/', page.url())
  if (screen.link) start.searchParams.set('link', `${sandboxUrl}${await pathOf(screen.link)}`)
  await settled(page, async () => {
    await page.goto(start.href)
    await page
      .getByRole('tab', { name: 'Shortlist', includeHidden: true })
      .first()
      .waitFor({ state: 'attached' })
  })
  for (const [role, name] of screen.presses ?? []) {
    const target = page.getByRole(role, { name }).first()
    if (asFarAsItGoes && !(await target.isVisible())) return
    await settled(page, () => target.click())
  }
}

/** Brings the end of the screen into sight: long pages draw and ask for their sections late. */
export async function scrollThrough(page: Page) {
  await page.mouse.move(4, 500)
  for (let step = 0; step < 3; step++) await settled(page, () => page.mouse.wheel(0, 3000))
}
