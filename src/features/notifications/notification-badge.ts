import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useAppDispatch } from '#/shell/store'
import { setHasNotification } from './notification-slice'
import { removeBadgeCount } from './push-service'

type Options = { hasNotification: boolean; userToken: string; timeout?: number }

/** Marks new notifications as seen once their screen has been in front for a moment. */
export function useNotificationBadgeClear({ hasNotification, userToken, timeout = 1500 }: Options) {
  const dispatch = useAppDispatch()
  const isFocused = useIsFocused()

  useEffect(() => {
    if (!isFocused || !hasNotification) return
    const timer = setTimeout(() => dispatch(setHasNotification(false)), timeout)
    return () => clearTimeout(timer)
  }, [dispatch, isFocused, hasNotification, timeout])

  useEffect(() => {
    if (isFocused && userToken) removeBadgeCount()
  }, [isFocused, userToken])
}
