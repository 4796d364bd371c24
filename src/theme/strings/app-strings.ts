import { accountTexts } from './account-texts'
import { commonTexts } from './common-texts'
import { estimateTexts } from './estimate-texts'
import { fixedValues } from './fixed-values'
import { formTexts } from './form-texts'
import { homeLoanTexts } from './home-loan-texts'
import { listingTexts } from './listing-texts'
import { messages } from './messages'
import { outsideLinks } from './outside-links'
import { picturePaths } from './picture-paths'
import { placeTexts } from './place-texts'
import { searchTexts } from './search-texts'
import { siteTexts } from './site-texts'
import { trackerNames } from './tracker-names'

/** Every fixed text of the app. Blanks at the ends of texts join them to what follows. */
export const AppStrings = {
  ...fixedValues,
  ...picturePaths,
  ...outsideLinks,
  ...trackerNames,
  ...messages,
  ...siteTexts,
  ...commonTexts,
  ...searchTexts,
  ...listingTexts,
  ...accountTexts,
  ...formTexts,
  ...estimateTexts,
  ...placeTexts,
  ...homeLoanTexts,
} as const
