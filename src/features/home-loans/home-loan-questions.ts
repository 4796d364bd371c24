/*
 * Holds the questions and answers for the home loan categories and for the equity calculator.
 * Three small helpers turn plain strings into HTML for the body of an answer, and the answers nest
 * them: a link goes inside a paragraph or a list item, and lists stand next to paragraphs. All of
 * it is computed once, when the module loads, so the finished strings are only looked up later.
 * The helpers have to stay above the two tables, which call them during that load.
 */
import { getBrokerRedirectUrl } from '#/features/forms/brokers/home-loan-brokers'
import { apiConstants } from '#/shell/configuration'
import { WebLinks } from '#/theme/web-links'
import type { FaqItem } from '#/ui/sections/FaqAccordion'
import { HomeLoanCategory } from './home-loan-categories'

/**
 * Makes an anchor to be placed inside a paragraph or list item. An ampersand in an address has to
 * be written as an entity within an HTML attribute, so a query such as a=1&b=2 gets its ampersand
 * replaced, and a reader of the HTML turns it back. Pass the address as it is: one that already
 * contains the entity would be escaped twice. Double quotes are not replaced and would end the
 * attribute early. The parameter named text hides the helper of that name within this function.
 */
const link = (text: string, url: string) => `<a href="${url.replaceAll('&', '&amp;')}">${text}</a>`
/**
 * Wraps each argument in a paragraph of its own and joins them without anything in between: two
 * arguments give two paragraphs, and none gives an empty result. The strings go in as HTML, which
 * is what lets the answers use bold type and links. The price of that is that a literal ampersand
 * or angle bracket in an answer must be written as an entity.
 */
const text = (...paragraphs: string[]) => paragraphs.map((one) => `<p>${one}</p>`).join('')
/**
 * Makes a bulleted list with one entry per argument, again without escaping. Do not pass its
 * result to the paragraph helper: HTML allows no list inside a paragraph, and a parser would close
 * the paragraph early. Answers that need both therefore put the two results one after the other.
 * Without arguments it still returns the list element, only with nothing in it.
 */
const list = (...items: string[]) => `<ul>${items.map((one) => `<li>${one}</li>`).join('')}</ul>`

/**
 * Questions appear under the category they are filed under, and those that concern two categories,
 * such as using equity, are worded separately for each. The broker's address is asked for while
 * the table is built, not when an answer is opened, so a later change in what that function
 * returns would not reach these texts. The configuration must be ready before this module is
 * loaded for the same reason, since the address of the equity calculator is built from its domain.
 */
export const HOME_LOAN_FAQS: Readonly<Record<HomeLoanCategory, readonly FaqItem[]>> = {
  [HomeLoanCategory.FirstHome]: [
    {
      heading: 'How much deposit do I need for a home loan?',
      bodyText: text(
        'Most lenders like to see a deposit of <b>20%</b> of the purchase price. Many accept 5% to 10%, but with less than 20% you usually pay Lenders Mortgage Insurance (LMI).',
        'Some first-home schemes let you buy with a smaller deposit and without LMI.',
      ),
    },
    {
      heading: 'How much can I borrow?',
      bodyText: text(
        'Lenders look at your income, your living expenses, your credit history and the debts you already have. They also test whether you could still pay if rates rose, which is called the serviceability buffer.',
        `Our ${link('borrowing power calculator', WebLinks.borrowingPowerCalculatorLink)} gives you an estimate in a few minutes.`,
      ),
    },
    {
      heading: 'What grants and concessions are there for first-home buyers?',
      bodyText: text(
        'Depending on your state and the price of the home, you may get a First Home Owner Grant, a stamp duty exemption or concession, or a place in a deposit guarantee scheme.',
        `The rules change often. ${link('Speak to a Broker', getBrokerRedirectUrl())} to find out what you can claim.`,
      ),
    },
    {
      heading: 'What is LMI and how can I avoid it?',
      bodyText: text(
        'Lenders Mortgage Insurance protects the lender, not you, if the loan is not repaid. It usually applies when you borrow more than 80% of the value of the property.',
        'You can avoid it with a deposit of 20%, with a family guarantor or through a government guarantee scheme.',
      ),
    },
    {
      heading: 'What types of home loans are there?',
      bodyText: list(
        '<b>Fixed rate:</b> your rate and repayments stay the same for a set time.',
        '<b>Variable rate:</b> your rate moves with the market, and extra repayments are usually free.',
        '<b>Split:</b> one part of the loan is fixed, the other variable.',
        '<b>Principal and interest:</b> each repayment reduces what you owe.',
        '<b>Interest only:</b> for a set time you pay the interest alone, so what you owe stays the same.',
      ),
    },
    {
      heading: 'Why should I use a mortgage broker?',
      bodyText: text(
        'A broker compares loans from many lenders, knows who is likely to approve you and takes care of the application. Lenders pay the broker, so the advice normally costs you nothing.',
      ),
    },
    {
      heading: 'What fees and charges should I expect?',
      bodyText: text(
        'Besides the deposit, plan for stamp duty, conveyancing, building and pest inspections, loan application and settlement fees, government registration fees and, with a small deposit, LMI.',
      ),
    },
  ],
  [HomeLoanCategory.NextHome]: [
    {
      heading: 'Can I use the equity in my home as a deposit?',
      bodyText: text(
        'Yes. Equity is what your home is worth less what you still owe. Lenders usually let you use it up to 80% of the value of the home, so that you may not need any savings for the next deposit.',
      ),
    },
    {
      heading: 'What is a bridging loan?',
      bodyText: text(
        'A bridging loan covers the time between buying your next home and selling the current one. It is short, usually six to twelve months, and often charges interest only until the sale has settled.',
      ),
    },
    {
      heading: 'What does moving cost beyond the purchase price?',
      bodyText: text(
        "Count on stamp duty, conveyancing for both sales, the agent's commission and marketing, loan discharge and application fees, inspections and the move itself.",
      ),
    },
    {
      heading: 'How do I find out what my current home is worth?',
      bodyText: text(
        `Start with recent sales nearby and an online estimate, then ask a local agent for an appraisal. The ${link('Equity calculator', `${apiConstants.domainUrl}/home-loans/equity-calculator/`)} shows what the value means for your next purchase.`,
        `${link('Speak to a broker', getBrokerRedirectUrl())} if you need a figure that a lender accepts.`,
      ),
    },
  ],
  [HomeLoanCategory.Investment]: [
    {
      heading: 'What is an investment property loan?',
      bodyText: text(
        'It is a home loan for a property that you rent out instead of living in it. Rates are usually a little higher, and lenders count part of the expected rent as income.',
      ),
    },
    {
      heading: 'Can I use equity to buy an investment property?',
      bodyText: text(
        'Yes. You can borrow against the equity in your home for the deposit and the costs, and finance the rest with a loan on the new property.',
      ),
    },
    {
      heading: 'What is the difference between usable and total equity?',
      bodyText: text(
        '<b>Total equity</b> is the value of your property less what you owe. <b>Usable equity</b> is what a lender lets you borrow of it: usually 80% of the value less what you owe.',
      ),
    },
    {
      heading: 'What is negative gearing?',
      bodyText: text(
        'A property is negatively geared when its costs, interest included, are higher than the rent. You may be able to deduct the loss from your other income. Ask an accountant what applies to you.',
      ),
    },
    {
      heading: 'What are the benefits of an investment property?',
      bodyText: text(
        'Regular rent, the chance that the value grows, tax deductions for many costs, and equity that you can use for further investments.',
      ),
    },
  ],
  [HomeLoanCategory.Refinance]: [
    {
      heading: 'When should I refinance?',
      bodyText: text(
        'Look around when your fixed rate ends, when your home has gained value, when your income or plans have changed, or when you have not compared your rate for two years.',
      ),
    },
    {
      heading: 'Is refinancing worth it?',
      bodyText: text(
        'It is when the savings from a lower rate outweigh the cost of switching within a reasonable time. Compare the total that you will pay, not the monthly repayment alone.',
      ),
    },
    {
      heading: 'How often can I refinance?',
      bodyText: text(
        'There is no limit. Each application appears in your credit history though, and each switch has its costs, so leave some time between them.',
      ),
    },
    {
      heading: 'What does refinancing cost?',
      bodyText: text(
        'Expect a discharge fee from your current lender, application and valuation fees from the new one and government registration fees. Leaving a fixed rate early can add break costs, and owing more than 80% of the value can mean LMI.',
      ),
    },
  ],
}

/**
 * The first two answers calculate with the same home and have to be changed together: 900,000 less
 * 500,000 owed leaves 400,000 of equity, while 80% of 900,000 is 720,000, which less the same
 * 500,000 leaves 220,000 that can be used. Answers that mix paragraphs and a list join the
 * helpers' results in a template string. The broker link here is a fixed web link for refinancing,
 * not the address that the category questions ask for.
 */
export const HOME_EQUITY_CALCULATOR_FAQS: readonly FaqItem[] = [
  {
    heading: 'What is home equity?',
    bodyText: `${text('Home equity is the part of your home that you own: its value less what you owe on it. For example:')}${list(
      'Your home is worth $900,000.',
      'You still owe $500,000.',
      'Your equity is <b>$400,000</b>.',
    )}`,
  },
  {
    heading: 'What is usable equity?',
    bodyText: text(
      'Lenders usually let you borrow up to <b>80%</b> of the value of your home. Usable equity is that limit less what you owe.',
      'With a home worth $900,000 the limit is $720,000. If you owe $500,000, your usable equity is <b>$220,000</b>.',
    ),
  },
  {
    heading: 'What can I use my equity for?',
    bodyText: list(
      'Renovating or extending your home',
      'The deposit for an investment property',
      'The deposit for your next home',
      'Paying off debts with a higher rate',
    ),
  },
  {
    heading: 'How can I borrow against my equity?',
    bodyText: `${text('There are two usual ways:')}${list(
      '<b>Refinancing:</b> you replace your loan with a larger one, often at a better rate.',
      '<b>A top-up:</b> your current lender increases the loan you have.',
    )}${text(`${link('Speak to a broker', WebLinks.devadUrlRefinance)} to find out which one suits you.`)}`,
  },
  {
    heading: 'How accurate is the equity calculator?',
    bodyText: text(
      'It is as accurate as the figures you enter, and serves as a guide only. A lender arranges a valuation of its own and takes your income and expenses into account.',
    ),
  },
]
