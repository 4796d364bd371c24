const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('')

/** What people ask about estimates, answered in HTML. */
export const estimateQuestions = (site: string) => [
  {
    heading: 'How is the value of a property estimated?',
    bodyText: paragraphs(
      'A computer compares the home with those that were sold around it in the past months. It weighs how alike they are in kind, size and number of rooms, and follows the market since.',
    ),
  },
  {
    heading: 'How close is an estimate to the price?',
    bodyText: `${paragraphs(
      'That depends on how much is known. Each estimate says so with its confidence:',
    )}<ul><li>High: many like homes were sold nearby</li><li>Medium: some were</li><li>Low: take it as a rough guide</li></ul>`,
  },
  {
    heading: 'Why is there no estimate for my home?',
    bodyText: paragraphs(
      'Too few like homes have been sold near it, or too little is known about it. Homes that are for sale have none either.',
    ),
  },
  {
    heading: 'Can I correct what is known about my home?',
    bodyText: paragraphs(
      'Yes. Open the estimate of your home and choose “Improve estimate”. What you tell us counts the next time it is worked out.',
    ),
  },
  {
    heading: 'Who can tell me exactly?',
    bodyText: paragraphs(
      `A local agent who has seen the home. <a href="${site}/find-agent/">Find an agent</a> or read <a href="${site}/news/a-guide-to-upgrading/">our guide to upgrading</a>.`,
    ),
  },
]
