export type Subject = 'buying' | 'selling' | 'loans' | 'investing' | 'market' | 'living'

type Section = readonly [heading: string, text: string]

/** What the newsroom has to say, by subject. */
export const sections: Record<Subject, readonly Section[]> = {
  buying: [
    [
      'Know your ceiling before you look',
      'Work out what you can borrow, add your savings and take off duty, legal costs and the move itself. What is left is your ceiling, and it is easier to keep to when you have written it down before the first inspection.',
    ],
    [
      'Go twice, at different hours',
      'A street that is silent on Saturday morning can be a short cut on Monday. Visit again after work, listen for planes and trains, and see where the sun is when you would be home.',
    ],
    [
      'Have the contract read early',
      'A conveyancer or solicitor can read the contract before you bid or offer, not only after. Easements, unapproved work and short settlement terms are cheaper to find now.',
    ],
    [
      'Pay for the building report',
      'Damp, termites and tired wiring rarely show on a walk through. A report costs a few hundred dollars and gives you either peace of mind or a reason to ask for a lower price.',
    ],
    [
      'Compare with what was sold',
      'Price guides are a starting point. Look at three to five like homes that sold nearby in the past six months, and ask the agent which of them the guide was based on.',
    ],
    [
      'Plan the weeks until settlement',
      'Settlement usually comes 30 to 90 days after the contracts are exchanged. Book the final inspection, insure the building from the day you sign and give your bank its papers early.',
    ],
  ],
  selling: [
    [
      'Ask three agents the same questions',
      'What did you sell in this street, for how much, and how long did it take? The answers tell you more than the price an agent promises to get.',
    ],
    [
      'Fix what buyers touch first',
      'A gate that closes, a clean front door and working light switches cost little. Save the large renovation for the home you are moving to.',
    ],
    [
      'An appraisal is not a valuation',
      'An agent’s appraisal is an opinion of what buyers may pay. A valuation is made by a licensed valuer, costs money and is what a bank relies on.',
    ],
    [
      'Sell first or buy first?',
      'Selling first tells you exactly what you can spend; buying first spares you a second move. A longer settlement or bridging finance can close the gap, at a price.',
    ],
    [
      'Choose the season for your home',
      'A garden shows best in spring, a fireplace in winter. Fewer homes are for sale in the cold months, so the buyers who do look have less to choose from.',
    ],
  ],
  loans: [
    [
      'Lenders look at your last three months',
      'Regular saving and fewer small purchases help more than one large deposit. Close credit cards you do not use: their limits count as debt even when nothing is owed.',
    ],
    [
      'The rate is only half of it',
      'An offset account, free extra repayments and low yearly fees can be worth more than a slightly lower rate. Compare what you would pay over the first five years.',
    ],
    [
      'Leave yourself a margin',
      'Banks test whether you could still pay if rates rose by three percentage points. Do the same at home: if that repayment would hurt, borrow less.',
    ],
    [
      'What refinancing costs',
      'Expect discharge and registration fees, and a break fee on a fixed loan. If the new rate earns them back within a year or two, the switch is worth a closer look.',
    ],
    [
      'Get a pre-approval before you bid',
      'A pre-approval usually holds for three months. It is no promise, but it tells agents that you are serious and tells you where to stop.',
    ],
    [
      'Student debt and your loan',
      'Compulsory repayments lower the income a lender counts. If little is left to repay, clearing the rest can lift what you may borrow by more than it costs.',
    ],
  ],
  investing: [
    [
      'Start from the rent, not the price',
      'Take the yearly rent, subtract rates, insurance, management and repairs, and divide by what you pay. That net yield is what lets you compare an apartment with a house.',
    ],
    [
      'Look for more than one employer',
      'Towns that live off a single mine or factory rise quickly and fall quickly. Hospitals, universities and rail lines keep tenants coming in quiet years too.',
    ],
    [
      'Insure the rent as well',
      'Building insurance does not cover damage by tenants or weeks without rent. Landlords insurance does, and its cost can usually be claimed.',
    ],
    [
      'Keep money for the empty weeks',
      'Plan for two to four weeks a year without a tenant and one large repair every few years. An investor who can wait does not have to sell at the wrong time.',
    ],
    [
      'Property is one of several ways',
      'Shares can be sold in a day and need no plumber; a home can be improved and lived in. Most people who do well own some of each and hold both for long.',
    ],
  ],
  market: [
    [
      'More choice at the weekend',
      'Agents report fuller lists than a year ago, above all in the middle ring of the large cities. For buyers this means a second chance when the first auction does not go their way.',
    ],
    [
      'Well-kept homes still go first',
      'Homes that need no work draw the most groups through the door. Where a kitchen or a roof is due, buyers now count the cost of builders and offer less.',
    ],
    [
      'Renters stay where they are',
      'With few homes to let, more tenants renew their lease. Those who move look further out along the train lines, where a third bedroom costs little more.',
    ],
    [
      'What the clearance rate does not say',
      'It leaves out homes that were withdrawn and counts those sold before the day. Read it together with how long private sales take.',
    ],
    [
      'Neighbours of expensive suburbs',
      'When a suburb becomes dear, the one beside it follows a few years later. Look for the same schools and shops at a lower median.',
    ],
  ],
  living: [
    [
      'Begin with the gaps',
      'Air moves through the cracks around doors, windows and floorboards. Seals and a tube of filler are an afternoon’s work and the cheapest warmth you can buy.',
    ],
    [
      'Let the eye travel',
      'A path that bends, or a pot at the far end, makes a short garden longer. Keep the tall plants to the sides and the middle free.',
    ],
    [
      'Use the height',
      'Climbers on a wire and shelves on a wall take no floor. In the kitchen the same holds for the space above the cupboards.',
    ],
    [
      'Heat people, not rooms',
      'Close the doors of rooms that nobody uses and draw heavy curtains at dusk. A reverse-cycle unit warms a room for about a third of what a fan heater costs.',
    ],
    [
      'Do one thing each season',
      'Insulate the ceiling in autumn, plant in winter, paint in spring. Small steps are easier to pay for, and you learn what the house needs.',
    ],
  ],
}
