import { getBookingDocument } from './booking-document'
import { getLoanRecord, getLoanRows } from './broker-enquiry'
import {
  extractBrokerPage,
  getBookingUrl,
  getBrokerRedirectUrl,
  isBrokerRedirectUrl,
} from './home-loan-brokers'

test.each([
  ['  HTTPS://SITE/DEVAD/ ', 'devad'],
  ['https://site/refinance/devad', 'devad'],
  ['https://site/devadstone/', 'zadizi'],
  ['https://site/zadizi/devad/', 'zadizi'],
  ['https://site/', 'zadizi'],
])('%s names %s', (url, broker) => {
  expect(extractBrokerPage(url)).toBe(broker)
})

test('links to a booking form are recognised, whichever broker they name', () => {
  const own = getBrokerRedirectUrl()
  expect(own).toMatch(/[^/]\/(devad|zadizi)\/refinance\/\?hideHeaderFooter=true&#book-call-form$/)
  expect(isBrokerRedirectUrl(` ${own.toUpperCase()}/`, own)).toBe(true)
  expect(isBrokerRedirectUrl('https://site/devad/refinance/#book-call-form', own)).toBe(true)
  expect(isBrokerRedirectUrl('https://site/devad/refinance/', own)).toBe(false)
})

test('the user sees the calculator’s price, and the broker gets deposit plus loan', () => {
  const repayments = {
    loanDetails: {
      propertyPrice: 600_000,
      deposit: 120_000,
      loanAmount: 480_000,
      propertyType: 'Investment',
      loanTerms: '25',
    },
  }
  expect(getLoanRows(repayments).map(({ label, value }) => `${label} ${value}`)).toEqual([
    'Property price $600,000',
    'Deposit $120,000',
    'Loan amount $480,000',
    'Property type Investment',
  ])
  expect(getLoanRecord(repayments)).toMatchObject({ propertyPrice: 600_000, loanTerms: '25' })

  const equity = {
    loanDetails: { propertyPrice: 800_000, loanAmount: 300_000, usableEquity: 340_000 },
    loanDetailsLabels: { propertyPrice: 'Est property value' },
  }
  expect(getLoanRows(equity)[0]).toEqual({ label: 'Est property value', value: '$800,000' })
  expect(getLoanRecord(equity)).toMatchObject({ propertyPrice: 300_000, loanTerms: '30' })

  const power = {
    loanDetails: { deposit: 0, loanAmount: 500_000, location: 'WA_METRO' },
    maxPurchasePower: 700_000,
    isPurchasePower: true,
  }
  expect(getLoanRows(power)).toContainEqual({ label: 'Savings', value: '$0' })
  expect(getLoanRecord(power)).toEqual({
    deposit: 0,
    loanAmount: 500_000,
    location: 'WA(Metro)',
    maxPurchasePower: 700_000,
  })
  expect(getLoanRecord({})).toBeUndefined()
})

test('the scheduler knows who books', () => {
  const person = { firstName: 'Ann', lastName: 'van Dyk', email: 'a+b@c.au', phone: '0412345678' }
  const details = 'firstname=Ann&lastname=van+Dyk&email=a%2Bb%40c.au'
  expect(getBookingUrl({ ...person, brokerPageName: 'zadizi' })).toMatch(
    `/zadizi?${details}&phone=0412345678&embed=true`,
  )
  expect(getBookingUrl({ ...person, brokerPageName: 'devad' })).toMatch(
    `/devad?${details}&mobilephone=0412345678&embed=true`,
  )
})

test('no booking address gets out of its attribute', () => {
  expect(getBookingDocument('https://site/?a=1&b="><script>')).toContain(
    'data-src="https://site/?a=1&#38;b=&#34;&#62;&#60;script&#62;"',
  )
})
