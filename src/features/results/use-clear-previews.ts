import { useReadSearchState, useSetPreviewSelection } from '#/core/state'
import { setSchoolPreviewData } from '#/features/map/map-slices'
import { store, useAppDispatch } from '#/shell/store'

/** Gives the function that takes the cards of homes and schools off the map. */
export function useClearPreviews(): () => void {
  const dispatch = useAppDispatch()
  const readState = useReadSearchState()
  const setPreviewSelection = useSetPreviewSelection()

  return () => {
    if (readState().previewSelection.length) setPreviewSelection([])
    if (store.getState().listingSrMap.schoolPreviewData.length) dispatch(setSchoolPreviewData([]))
  }
}
