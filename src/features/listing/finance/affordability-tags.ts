/*
 * Holds the words shown for each affordability tag and picks the loan figures that go along with a
 * broker enquiry. Both functions accept input they cannot match or that is absent, and answer with
 * blank or undefined fields instead of throwing.
 */
import type { KnownPurchasingPower } from '#/core/calculators/usePurchasingPowerForPriceFilter'
import { EAffordabilityTag } from '#/core/enums'
import type { Maybe } from '#/core/records/api-record'
import { AppStrings } from '#/theme/strings'

type TagTexts = { title: string; description: string; button: string; tooltip: string }

/**
 * Keyed by plain string, so a listing's tag can be looked up without a cast. A new tag needs an
 * entry here, or its card shows no words.
 */
const tagTexts = new Map<string, TagTexts>([
  [
    EAffordabilityTag.offerReady,
    {
      title: AppStrings.affordabilityOfferReadyTitle,
      description: AppStrings.affordabilityOfferReadyDescription,
      button: AppStrings.affordabilityOfferReadyButton,
      tooltip: AppStrings.affordabilityTooltipOfferReady,
    },
  ],
  [
    EAffordabilityTag.withinBudget,
    {
      title: AppStrings.affordabilityWithinBudgetTitle,
      description: AppStrings.affordabilityWithinBudgetDescription,
      button: AppStrings.affordabilityWithinBudgetButton,
      tooltip: AppStrings.affordabilityTooltipWithinBudget,
    },
  ],
  [
    EAffordabilityTag.closeToBudget,
    {
      title: AppStrings.affordabilityCloseToBudgetTitle,
      description: AppStrings.affordabilityCloseToBudgetDescription,
      button: AppStrings.affordabilityCloseToBudgetButton,
      tooltip: AppStrings.affordabilityTooltipCloseToBudget,
    },
  ],
  [
    EAffordabilityTag.overBudget,
    {
      title: AppStrings.affordabilityOverBudgetTitle,
      description: AppStrings.affordabilityOverBudgetDescription,
      button: AppStrings.affordabilityOverBudgetButton,
      tooltip: AppStrings.affordabilityTooltipOverBudget,
    },
  ],
])

const noTexts: TagTexts = { title: '', description: '', button: '', tooltip: '' }

export const getTagTexts = (tag: string): TagTexts => tagTexts.get(tag) ?? noTexts

/** What the broker is told of the user's last calculation; a figure of 0 tells nothing. */
export function getLoanDetails(power: Maybe<KnownPurchasingPower>) {
  // Null or undefined power leaves loan undefined, and the result is still an object with three
  // undefined fields.
  const loan = power?.purchasePowerLoanDetails
  // The || drops 0 as well as null: savings of 0 with a borrowingPower of 650,000 gives an
  // undefined deposit and a loanAmount of 650,000.
  return {
    deposit: loan?.savings || undefined,
    loanAmount: loan?.borrowingPower || undefined,
    location: loan?.state || undefined,
  }
}
