import { useEffect, useEffectEvent, useRef } from 'react'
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
import { useAppDispatch, useAppSelector } from '#/shell/store'
import { handleToast } from '#/shell/toasts'
import { AppStrings } from '#/theme/strings'
import { setTrackPropertyStatus, trackedPropertiesChanged } from './tracked-properties-slice'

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
  const [status, setStatus] = useStatus(home)
  const tracking = useAddTrackProperty({ setTrackPropertyStatus: setStatus })

  const start = (request: TrackPropertyRequest) =>
    guarded(`/${screenName}/onPressAddTrackProperty`, async () => {
      const refusal = await tracking.addTrackProperty(request)
      if (refusal) handleToast(refusal, false)
    })

  const isStopping = useRef(false)
  const stop = () =>
    guarded(`/${screenName}/onPressRemoveTrackProperty`, async () => {
      if (!status.trackId || isStopping.current) return
      isStopping.current = true
      const isHere = NavigationService.noteScreen()
      const useCase = new RemoveTrackPropertyUseCase(
        new TrackPropertyRepository(httpService, configService),
      )
      const answer = await useCase.execute({ trackId: status.trackId }).finally(() => {
        isStopping.current = false
      })
      if (answer.err || isRefusal(answer)) {
        return handleToast(refusalText(answer, EToastMsg.somethingWrongTryLater), false)
      }
      handleToast(AppStrings.noLongerTrackProperty)
      setStatus(notTracked)
      onStopped(isHere())
    })

  return {
    status,
    start,
    stop,
    isLimitReached: tracking.isUpdateYourPreferencesModalOpen,
    hideLimit: () => tracking.setIsUpdateYourPreferencesModalOpen(false),
  }
}

/** All open pages of a home share its status, which the last answer about the home has told. */
function useStatus({ trackId, gnafId, propertyRelationship }: Loose<TrackPropertyStatus>) {
  const dispatch = useAppDispatch()
  const home = gnafId || String(trackId)
  const shared = useAppSelector((state) => state.trackedProperties.trackPropertyStatus[home])
  const loaded: TrackPropertyStatus = {
    trackId: trackId ?? null,
    gnafId: gnafId ?? '',
    propertyRelationship: propertyRelationship ?? '',
  }

  const share = (status: TrackPropertyStatus) => dispatch(setTrackPropertyStatus({ home, status }))
  const shareLoaded = useEffectEvent(() => share(loaded))
  // biome-ignore lint/correctness/useExhaustiveDependencies: each record that comes is an answer
  useEffect(() => {
    shareLoaded()
  }, [home, trackId, propertyRelationship])

  const change = (status: TrackPropertyStatus) => {
    share(status)
    dispatch(trackedPropertiesChanged())
  }
  return [shared ?? loaded, change] as const
}

/** Returns to the tab with all tracked homes. */
export const openMyProperties = () =>
  NavigationService.navigate(RouteNames.appStackTab, { screen: RouteNames.tabMyProperties })
