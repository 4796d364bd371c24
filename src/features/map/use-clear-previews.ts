import { useReadSearchState, useSetPreviewSelection } from '#/core/state'
import { store, useAppDispatch } from '#/shell/store'
import { setSchoolPreviewData } from './map-slices'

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
