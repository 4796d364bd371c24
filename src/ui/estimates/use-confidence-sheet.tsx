import { AppStrings } from '#/theme/strings'
import { CustomBottomSheet, useCustomBottomSheet } from '../overlays/CustomBottomSheet'
import { ConfidenceRatingsAssignedModel } from './ConfidenceSheet'

/** The sheet that explains the confidence of estimates in a state, to be drawn, and what opens it. */
export function useConfidenceSheet(state: string) {
  const [ref, { snapToIndex, closeSheet }] = useCustomBottomSheet()
  const sheet = (
    <CustomBottomSheet ref={ref} label={AppStrings.confidenceRatings}>
      <ConfidenceRatingsAssignedModel state={state} toggleModal={closeSheet} />
    </CustomBottomSheet>
  )
  return { sheet, explain: () => snapToIndex() }
}
