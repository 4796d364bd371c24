import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import type { ProfileRequest } from '#/core/agents/records'
import { logError } from '#/shell/error-log'
import { NavigationService } from '#/shell/navigation'
import { handleToast } from '#/shell/toasts'
import {
  HEIGHT,
  ImageLocationHeight,
  ImageLocationHeightSmall,
  WIDTH,
} from '#/theme/device-constants'

type Options<Profile> = {
  id: number | string
  fetchProfile: (request: ProfileRequest) => Promise<Profile | null | undefined>
  /** Reports the profile as seen. */
  onShown: (profile: Profile) => void
  notFound: string
  /** Under which name a failed request is logged. */
  eventName: string
}

/** So tall a window has room for the larger map. */
const tall = 700

export const getProfileRequest = (
  id: number | string,
  width: number,
  height: number,
): ProfileRequest => ({
  id,
  mapWidth: String(Math.round(width)),
  mapHeight: String(Math.round(height) > tall ? ImageLocationHeight : ImageLocationHeightSmall),
})

/** Loads the profile of a screen, which closes when there is none. */
export function useProfile<Profile extends { id: number }>({
  id,
  fetchProfile,
  onShown,
  notFound,
  eventName,
}: Options<Profile>) {
  const { key: screen } = useRoute()
  const [profile, setProfile] = useState<Profile>()
  const [hasFailed, setHasFailed] = useState(false)
  const [attempt, setAttempt] = useState(0)

  const fetch = useEffectEvent(fetchProfile)
  const show = useEffectEvent((answer: Profile) => {
    setProfile(answer)
    onShown(answer)
  })
  const leave = useEffectEvent(() => {
    handleToast(notFound, false)
    if (NavigationService.getCurrentRoute()?.key === screen) NavigationService.goBack()
  })
  const fail = useEffectEvent((error: unknown) => {
    logError({ error, eventName })
    setHasFailed(true)
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies(attempt): each asks anew
  useEffect(() => {
    let isOutdated = false
    fetch(getProfileRequest(id, WIDTH, HEIGHT))
      .then((answer) => {
        if (isOutdated) return
        if (answer?.id) show(answer)
        else leave()
      })
      .catch((error) => {
        if (!isOutdated) fail(error)
      })
    return () => {
      isOutdated = true
    }
  }, [id, attempt])

  const tryAgain = () => {
    setHasFailed(false)
    setAttempt(attempt + 1)
  }

  return { profile, hasFailed, tryAgain }
}
