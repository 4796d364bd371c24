import { useServices } from '../contexts'
import { EAccessDeviceType } from '../enums'
import type { MarkerSelection } from '../records'
import {
  useReadSearchState,
  useSetIsCollapseBottomSheet,
  useSetIsShowSchoolDisclaimer,
  useSetListingSrResponse,
  useSetPreviewSelection,
} from '../state'

type MarkerClick = { selectedMarker: MarkerSelection[]; isMobile?: boolean }

/** Previews the homes behind the tapped markers. */
export function useMarkerClick() {
  const { markerClickUseCase } = useServices()
  const readState = useReadSearchState()
  const setIsShowSchoolDisclaimer = useSetIsShowSchoolDisclaimer()
  const setIsCollapseBottomSheet = useSetIsCollapseBottomSheet()
  const setPreviewSelection = useSetPreviewSelection()
  const setListingSrResponse = useSetListingSrResponse()

  const executeMarkerClick = async (click: MarkerClick): Promise<void> => {
    const { deviceType, listingSrResponse } = readState()
    setIsShowSchoolDisclaimer(false)
    setIsCollapseBottomSheet(true)
    if (deviceType === EAccessDeviceType.MobileWeb || click.isMobile) {
      setPreviewSelection(click.selectedMarker)
    }
    const marked = await markerClickUseCase.execute({ ...click, listingSrResponse })
    // Other results may have come while the server was asked.
    if (readState().listingSrResponse === listingSrResponse) setListingSrResponse(marked)
  }

  return { executeMarkerClick }
}
