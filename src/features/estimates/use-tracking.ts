import {
  RemoveTrackPropertyUseCase,
  TrackPropertyRepository,
  useAddTrackProperty,
  useSharedService,
} from '#/core'
import { EToastMsg } from '#/core/enums'
import type { Loose } from '#/core/records/api-record'
import {
  notTracked,
  type TrackPropertyRequest,
  type TrackPropertyStatus,
} from '#/core/tracking/records'
import { guarded } from '#/shell/guarded'
import { NavigationService } from '#/shell/navigation'
import { isRefusal, refusalText } from '#/shell/refusal'
import { RouteNames } from '#/shell/routes'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'

type Options = {
  /** The home as the page has loaded it. */
  home: Loose<TrackPropertyStatus>
  /** Names the page in the error log. */
  screenName: string
  /** Told whether the user is still on the page. */
  onStopped: (isHere: boolean) => void
}

/** Whether the user tracks the home of a page, and how that changes. */
export function useTracking({ home, screenName, onStopped }: Options) {
  const { httpService, configService } = useSharedService()
  const tracking = useAddTrackProperty({
    details: {
      trackId: home.trackId ?? null,
      gnafId: home.gnafId ?? '',
      propertyRelationship: home.propertyRelationship ?? '',
    },
  })
  const { trackPropertyStatus: status, setIsUpdateYourPreferencesModalOpen } = tracking

  const start = (request: TrackPropertyRequest) =>
    guarded(`/${screenName}/onPressAddTrackProperty`, async () => {
      const refusal = await tracking.addTrackProperty(request)
      if (refusal) handleToast(refusal, false)
    })

  const stop = () =>
    guarded(`/${screenName}/onPressRemoveTrackProperty`, async () => {
      if (!status.trackId) return
      const isHere = NavigationService.noteScreen()
      const useCase = new RemoveTrackPropertyUseCase(
        new TrackPropertyRepository(httpService, configService),
      )
      const answer = await useCase.execute({ trackId: status.trackId })
      if (answer.err || isRefusal(answer)) {
        return handleToast(refusalText(answer, EToastMsg.somethingWrongTryLater), false)
      }
      handleToast(AppStrings.noLongerTrackProperty)
      tracking.setTrackPropertyStatus(notTracked)
      onStopped(isHere())
    })

  return {
    status,
    start,
    stop,
    isLimitReached: tracking.isUpdateYourPreferencesModalOpen,
    hideLimit: () => setIsUpdateYourPreferencesModalOpen(false),
  }
}

/** Returns to the tab with all tracked homes. */
export const openMyProperties = () =>
  NavigationService.navigate(RouteNames.appStackTab, { screen: RouteNames.tabMyProperties })
