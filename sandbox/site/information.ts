/*
 * Holds the fixed pages as a record from path to title and body, which the routes register one by
 * one. Small builders make the pages that share a shape, and the others write their template in
 * place. Bodies are functions, so a page is put together per request and can ask the To function
 * for links that keep the bare view. The forms send nothing: on submit, a handler in the page
 * swaps their content for a thank-you note. The record calls the builders while the module loads,
 * so the constants they need then must be defined above it.
 */
import { html } from 'hono/html'
import type { To } from './frame'

/**
 * A body may ignore the argument, and most pages that link to no other page of the site do.
 */
type Page = { title: string; body: (to: To) => ReturnType<typeof html> }

/**
 * Takes one pair instead of two arguments, so that it can be handed straight to map. Both strings
 * are escaped by the template, so markup inside them would show as text.
 */
const section = ([heading, text]: readonly [heading: string, text: string]) =>
  html`<h2>${heading}</h2><p>${text}</p>`

/**
 * For pages made of an introduction and headed paragraphs, shown in the order of the array.
 */
const textPage = (title: string, intro: string, sections: readonly [string, string][]): Page => ({
  title,
  // The array of finished sections goes in as it is: the template joins its items without commas
  // and does not escape them a second time.
  body: () => html`<p>${intro}</p>${sections.map(section)}`,
})

/**
 * Script text for an onsubmit attribute, where this is the form. The template escapes the quotes
 * and angle brackets, and the browser decodes them again before it runs the handler. The text must
 * keep to single quotes around the markup and have none inside it, or the string in the script
 * would end early.
 */
const thank =
  "this.innerHTML = '<h2>Thank you</h2><p>We will call you on the next working day.</p>'"

/**
 * Built once while the module loads and shared by the pages that show it, so it can hold nothing
 * that depends on a request, and thank has to be defined before it. Its fixed id allows it once
 * per page. The required fields hold back the submit event until they are filled, so the thank-you
 * note cannot replace an empty form. preventDefault keeps the browser from loading the page again,
 * which would wipe the note.
 */
const callForm = html`
  <form id="book-call-form" class="box" onsubmit="event.preventDefault(); ${thank}">
    <h2>Book a call with a broker</h2>
    <label>Name <input required autocomplete="name" /></label>
    <label>Phone <input required type="tel" autocomplete="tel" /></label>
    <label>When suits you?
      <select><option>In the morning</option><option>In the afternoon</option><option>After work</option></select>
    </label>
    <button>Book a call</button>
  </form>`

/**
 * The broker's name is both the title and the start of the first sentence, so it should read well
 * in both places.
 */
const brokerPage = (broker: string): Page => ({
  title: broker,
  // Calls section directly with a pair, where the text pages go through map.
  body: () => html`
    <p>${broker} finds home loans for buyers, investors and owners who want a better rate.</p>
    ${section(['How it works', 'A broker calls you, compares the loans of more than 30 lenders and looks after the application until you have the keys.'])}
    ${section(['What it costs', 'Nothing. The lender pays the broker when your loan settles.'])}
    ${callForm}`,
})

/**
 * The counterpart of brokerPage for people who already have a loan. It is registered one level
 * below the broker's own page, and the borrowing calculator links to one of these.
 */
const refinancing = (broker: string): Page => ({
  title: `Refinance with ${broker}`,
  body: () => html`
    <p>${broker} compares the loans of more than 30 lenders with yours, at no cost to you.</p>
    <ol>
      <li>Tell a broker what you pay now.</li>
      <li>See up to three loans that would cost you less.</li>
      <li>Leave the papers to the broker. Most switches take three to four weeks.</li>
    </ol>
    ${callForm}`,
})

/**
 * Question and answer pairs, shown in this order by the page of frequently asked questions. They
 * are plain text and get escaped there.
 */
const questions = [
  [
    'How much deposit do I need?',
    'Most lenders ask for 20 per cent of the price. With less you usually pay lenders mortgage insurance, unless a government scheme covers you.',
  ],
  [
    'What does a broker cost me?',
    'Nothing. The lender pays the broker when your loan settles, and the broker must tell you how much.',
  ],
  [
    'Fixed or variable?',
    'A fixed rate makes repayments certain for one to five years. A variable one follows the market, and extra repayments are free. You can also split the loan.',
  ],
  [
    'How long does a pre-approval last?',
    'Three months with most lenders. It can be renewed if your income and debts are still the same.',
  ],
  [
    'Can I borrow while I repay a student debt?',
    'Yes. The compulsory repayment counts as an expense, so you can borrow a little less.',
  ],
] as const

/** Every page of the site that is neither an article nor a calculator, by its path. */
export const informationPages: Record<string, Page> = {
  '/contact-us/': {
    title: 'Contact us',
    // Needs no To function, as its links open the phone or the mail program and not a page of the
    // site. Its form shares the handler of the call form, so the thank-you note promises a call
    // here too.
    body: () => html`
      <p>We answer on working days from 9 am to 5 pm, Melbourne time.</p>
      <p><a href="tel:1300000000">1300 000 000</a><br /><a href="mailto:help@example.com">help@example.com</a></p>
      <form class="box" onsubmit="event.preventDefault(); ${thank}">
        <h2>Write to us</h2>
        <label>Email <input required type="email" autocomplete="email" /></label>
        <label>What is it about?
          <select><option>A listing</option><option>My account</option><option>Alerts</option><option>Something else</option></select>
        </label>
        <label>Message <textarea required rows="4"></textarea></label>
        <button>Send</button>
      </form>`,
  },
  '/terms-of-use/': textPage(
    'Terms of use',
    'These terms apply to the Halvo web site and to its apps. By using them you accept these terms.',
    [
      [
        'What we offer',
        'Agents and owners place listings with us. We show them as we receive them and do not check every detail. Ask the agent before you rely on a price, a size or a date.',
      ],
      [
        'Your account',
        'Keep access to your email address to yourself: whoever can read it can sign in. You can delete your account in its settings at any time.',
      ],
      [
        'Estimates and calculators',
        'Estimated prices, repayments and borrowing amounts are general information. They are no valuation, no offer of credit and no financial advice.',
      ],
      [
        'Fair use',
        'Do not copy listings in bulk, send advertising to agents or try to get around the limits of the site.',
      ],
      ['Law', 'The law of Victoria applies.'],
    ],
  ),
  '/privacy-policy/': textPage(
    'Privacy policy',
    'We collect what we need to show you homes, and tell you here what happens with it.',
    [
      [
        'What we collect',
        'Your name, email address and phone number when you give them to us; the homes you view, save and search for; and, if you allow it, where your device is.',
      ],
      [
        'What we use it for',
        'To keep your shortlist and alerts, to pass your enquiries to the agent you chose, and to learn which parts of the site help people.',
      ],
      [
        'Who else receives it',
        'The agent or broker you write to. Partners receive your details for marketing only if you have agreed to it.',
      ],
      [
        'Your choices',
        'Switch messages off in your account settings, ask us for a copy of your data, or have it deleted.',
      ],
    ],
  ),
  '/conveyancing/': {
    title: 'Conveyancing',
    // The link at the end leads to an advice article by its full path, which has to match the path
    // of that article exactly, apart from the final slash.
    body: (to) => html`
      <p>A conveyancer checks the contract, looks for claims on the land and moves the title into your name.</p>
      <ul>
        <li>Contract review within one working day</li>
        <li>A fixed fee, agreed before the work begins</li>
        <li>Settlement online: you do not have to be there</li>
      </ul>
      ${callForm}
      <p><a href="${to('/advice/buying/real-estate-conveyancing-how-does-the-legal-transfer-of-property-ownership-work/')}">How the transfer of a property works</a></p>`,
  },
  '/find-agent/': textPage(
    'Finding an agent: questions and answers',
    'What people ask us most about choosing an agent.',
    [
      [
        'How are agents ordered?',
        'By the homes they sold in the area in the past 12 months. Nobody can pay for a place in the list.',
      ],
      [
        'Does it cost anything to ask for an appraisal?',
        'No, and it binds you to nothing. Ask at least three agents.',
      ],
      [
        'What commission is usual?',
        'Between 1.5 and 3 per cent of the price, less in the cities and more in the country. It can be negotiated.',
      ],
    ],
  ),
  '/home-energy-score/': {
    title: 'Home energy score',
    // The section's id is an anchor that links can point at:
    // /home-energy-score/#how-to-boost-the-score scrolls to the list. Renaming it would still load
    // the page, but at the top.
    body: () => html`
      <p>The score tells from 0 to 10 how little energy a home needs for a comfortable year. The average home in Australia reaches about 5.</p>
      ${section(['What is behind the score', 'Its size and walls, insulation, windows, heating and cooling, hot water and solar panels, weighed for the climate of the place.'])}
      <section id="how-to-boost-the-score">
        <h2>How to boost the score</h2>
        <ul>
          <li>Insulate the ceiling: up to 1.5 points</li>
          <li>Replace gas heating by a reverse-cycle unit: up to 1 point</li>
          <li>Heat water with a heat pump: up to 1 point</li>
          <li>Seal doors and windows: up to half a point</li>
          <li>Add solar panels: up to 2 points</li>
        </ul>
      </section>`,
  },
  '/home-loans/': {
    title: 'Home loans',
    // The two calculators are registered in the routes and not in this record, so a change of path
    // has to be made in both places. In the bare view the first link becomes
    // /home-loans/borrowing-power-calculator/?hideHeaderFooter=true.
    body: (to) => html`
      <p>See what you can borrow, what it costs each month and who can help.</p>
      <a class="button" href="${to('/home-loans/borrowing-power-calculator/')}">Work out my borrowing power</a>
      <br />
      <a class="button second" href="${to('/home-loans/purchase-power-calculator/')}">Work out my purchase power</a>
      ${callForm}
      <p><a href="${to('/home-loans/frequently-asked-questions/')}">Frequently asked questions</a></p>`,
  },
  '/home-loans/frequently-asked-questions/': {
    title: 'Home loans: frequently asked questions',
    // The outer template turns the array into one piece of HTML, because a body has to return that
    // and not a list. Each answer stays folded until its question is clicked, which details does
    // without a script.
    body: () =>
      html`${questions.map(([question, answer]) => html`<details><summary>${question}</summary><p>${answer}</p></details>`)}`,
  },
  '/zadizi/': brokerPage('Zadizi'),
  '/devad/': brokerPage('Devad'),
  '/zadizi/refinance/': refinancing('Zadizi'),
  '/devad/refinance/': refinancing('Devad'),
}
