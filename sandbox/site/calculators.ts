/*
 * Builds three calculator forms as HTML whose arithmetic runs in the browser, in an inline script
 * after each form. Each script pastes in the shared helpers inside braces, which keep its
 * constants out of the global scope, and goes through raw because escaping would turn its quotes
 * and arrows into entities. Inputs are written by name and read back by the same name, so both
 * sides must change together. Results leave as JSON through tellApp, except that the equity form
 * only redraws its output. The borrowing form shows one section at a time and takes its first two
 * buttons as Next and Back, so their order counts.
 */
import { html, raw } from 'hono/html'

/** The app hears the page through its web view, or as the parent of the frame in a browser. */
const sharedScript = `
  const tellApp = (message) => {
    const text = JSON.stringify(message)
    if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text)
    else parent.postMessage(text, '*')
  }
  const field = (name) => document.querySelector('[name=' + name + ']').value
  const amount = (name) => Number(field(name).replace(/[^0-9.]/g, '')) || 0
  const dollars = (value) => '$' + Math.round(value).toLocaleString('en-AU')
  const origin = { portal: 'halvo', unSubUrl: location.origin + '/unsubscribe/', analytics: {} }
`

/**
 * The value is written with separators, so 150_000 shows as 150,000, and amount strips all but
 * digits and points before converting. An empty field or one with two points counts as 0, and a
 * minus sign is lost. The defaults give the first results: (650,000 + 150,000 - 3,000) / 1.05 is
 * about 759,048, below the other limit of 147,000 / 0.1 = 1,470,000. Equity starts at 0.8 *
 * 900,000 - 500,000 = 220,000. Borrowing leaves 120,000 * 0.74 / 12 - 2,500 = 4,900 a month, which
 * carries about 601,000 at 9.15 per cent over 360 months.
 */
const money = (name: string, label: string, value: number) =>
  html`<label>${label} <input name="${name}" inputmode="numeric" value="${value.toLocaleString('en-AU')}" /></label>`

/**
 * Pairs of the code that is sent and the name that is shown. A browser preselects the first
 * option, so VIC is the default. The choice travels in calculatorMetrics.state when the estimate
 * is saved but takes no part in the sum: duty counts as 5 per cent for each state, hence the
 * division by 1.05, and the divisor 0.1 makes savings cover that duty plus a 5 per cent deposit.
 * Western Australia has two codes, one for Perth and one for the rest. The const assertion keeps
 * each entry a pair, so the template can take it apart into two known strings.
 */
const states = [
  ['VIC', 'Victoria'],
  ['NSW', 'New South Wales'],
  ['QLD', 'Queensland'],
  ['SA', 'South Australia'],
  ['WA_METRO', 'Western Australia: Perth'],
  ['WA_REGIONAL', 'Western Australia: elsewhere'],
  ['TAS', 'Tasmania'],
  ['ACT', 'Australian Capital Territory'],
  ['NT', 'Northern Territory'],
] as const

/** What somebody can pay for a home, with savings and duty counted in. */
export const purchasePower = () => html`
  <p>How much home can you afford? Your savings pay the deposit, duty and legal costs.</p>
  <form>
    <label>Where do you want to buy?
      <select name="state">${states.map(([code, name]) => html`<option value="${code}">${name}</option>`)}</select>
    </label>
    ${money('savings', 'Savings', 150_000)}
    ${money('borrowing', 'Borrowing power', 650_000)}
    <div class="box">
      You could buy for up to <output></output>
      <p class="quiet">With duty of about 5 per cent and a deposit of at least 5 per cent.</p>
      <button>Save estimate</button>
    </div>
  </form>
  <script>${raw(`{${sharedScript}
    const form = document.querySelector('form')
    const highest = () => {
      const savings = amount('savings') - 3000
      return Math.max(0, Math.min((amount('borrowing') + savings) / 1.05, savings / 0.1))
    }
    const show = () => { document.querySelector('output').textContent = dollars(highest()) }
    form.addEventListener('input', show)
    form.addEventListener('submit', (event) => {
      event.preventDefault()
      const price = Math.round(highest())
      const savings = amount('savings')
      const loan = Math.min(amount('borrowing'), price * 1.05 + 3000 - savings)
      tellApp({
        type: 'Finish',
        action: 'savePurchasingPower',
        value: {
          ...origin,
          maxPurchasePower: price,
          loanValueRatio: price ? Number((loan / price).toFixed(2)) : 0,
          totalSavingsAmount: savings,
          calculatorMetrics: { state: field('state'), borrowingPower: amount('borrowing'), savings },
        },
      })
    })
    show()
  }`)}</script>`

/** What could be borrowed on a home that is partly paid off. */
export const usableEquity = () => html`
  <p>Lenders usually go up to 80 per cent of what your home is worth.</p>
  <form>
    ${money('value', 'Value of your home', 900_000)}
    ${money('loan', 'What you still owe', 500_000)}
    <div class="box">Your usable equity is <output></output></div>
  </form>
  <script>${raw(`{${sharedScript}
    const show = () => {
      const equity = Math.max(0, 0.8 * amount('value') - amount('loan'))
      document.querySelector('output').textContent = dollars(equity)
    }
    document.querySelector('form').addEventListener('input', show)
    show()
  }`)}</script>`

/** What a bank would lend, in three steps and a result. */
export const borrowingPower = (brokerPage: string, strangersPage: string) => html`
  <form>
    <section data-step="/who">
      <h2>About you</h2>
      <label>Who is borrowing? <select name="people"><option value="1">Just me</option><option value="2">Two of us</option></select></label>
      <label>Children at home <select name="children"><option>0</option><option>1</option><option>2</option><option>3</option></select></label>
    </section>
    <section data-step="/income">
      <h2>Your income</h2>
      ${money('income', 'Yearly income before tax, together', 120_000)}
    </section>
    <section data-step="/expenses">
      <h2>Your expenses</h2>
      ${money('expenses', 'Living costs each month', 2500)}
      ${money('debts', 'Other repayments each month', 0)}
    </section>
    <section data-step="">
      <h2>You could borrow up to</h2>
      <output></output>
      <p>Repayments would be about <b id="repayment"></b> a month over 30 years at 6.15 per cent.</p>
    </section>
    <button>Next</button>
    <button type="button" class="second" id="back">Back</button>
    <a class="button second" id="broker" href="${brokerPage}">Talk to a broker</a>
  </form>
  <div class="box quiet"><a href="${strangersPage}">Advertisement: borrow more elsewhere</a></div>
  <script>${raw(`{${sharedScript}
    const form = document.querySelector('form')
    const steps = [...document.querySelectorAll('section')]
    const [next, back] = document.querySelectorAll('button')
    const broker = document.getElementById('broker')
    const monthly = (loan, rate) => (loan * rate) / 12 / (1 - (1 + rate / 12) ** -360)
    const result = () => {
      const living = amount('expenses') + amount('debts') + Number(field('children')) * 400
      const left = Math.max(0, (amount('income') * 0.74) / 12 - living)
      return Math.round(left / monthly(1, 0.0915) / 1000) * 1000
    }
    let at = 0
    const show = (step) => {
      at = step
      steps.forEach((one, index) => { one.hidden = index !== at })
      const isLast = at === steps.length - 1
      next.textContent = isLast ? 'Save estimate' : 'Next'
      back.hidden = at === 0
      broker.hidden = !isLast
      if (!isLast) return tellApp({ type: 'pageTrack', path: steps[at].dataset.step })
      document.querySelector('output').textContent = dollars(result())
      document.getElementById('repayment').textContent = dollars(monthly(result(), 0.0615))
      tellApp({ type: 'Finish', action: 'borrowingPower' })
    }
    form.addEventListener('submit', (event) => {
      event.preventDefault()
      if (at < steps.length - 1) return show(at + 1)
      const repaymentModel = { interestRate: 0.0615, repaymentType: 'PI' }
      const widget = { id: 'borrowing-repayment-widget', input: { repaymentModel } }
      tellApp({
        type: 'Finish',
        action: 'secondaryAction',
        isModal: false,
        value: {
          ...origin,
          borrowingAmount: result(),
          monthlyRepaymentAmount: Math.round(monthly(result(), 0.0615)),
          repaymentYears: 30,
          propertyPurpose: 'owner',
          incomeAmount: amount('income'),
          incomeFrequency: 'ANNUAL',
          calculatorMetrics: JSON.stringify({ dataList: [widget] }),
        },
      })
    })
    back.addEventListener('click', () => show(at - 1))
    broker.addEventListener('click', (event) => {
      event.preventDefault()
      tellApp({ type: 'navigation', action: 'openBrokerPage', url: broker.href })
      if (parent === window && !window.ReactNativeWebView) location.href = broker.href
    })
    show(0)
  }`)}</script>`
