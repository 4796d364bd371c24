import { useEffect } from 'react'
import { useSharedService } from '#/core'
import { getProfileData } from '#/features/account/my-account-slice'
import { AsyncfetchSavedProperties } from '#/features/home/home-slice'
import { useNetworkStatus } from '#/shell/network-status'
import { KOR_USER } from '#/shell/session-keys'
import { useAppDispatch, useAppSelector } from '#/shell/store'

/** Gets what every screen needs of the user, whichever of them a link or notification opens first. */
export function UserData() {
  const dispatch = useAppDispatch()
  const { isConnected } = useNetworkStatus()
  const { subscriberService, storageService } = useSharedService()
  const { profile, isAppVersionIsNotUpdated } = useAppSelector((state) => state.login)
  const { token, subscriberId: userId, firstName, lastName, email } = profile
  const isReady = Boolean(token) && !isAppVersionIsNotUpdated

  useEffect(() => {
    if (!isReady || !isConnected) return
    dispatch(AsyncfetchSavedProperties())
    dispatch(getProfileData())
  }, [isReady, isConnected, dispatch])

  useEffect(() => {
    if (!token || !userId || subscriberService.getUser().userId === userId) return
    storageService.setItem(KOR_USER, JSON.stringify({ userId, firstName, lastName, email }))
  }, [token, userId, firstName, lastName, email, subscriberService, storageService])

  return null
}
