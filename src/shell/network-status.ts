import { type PropsWithChildren, useEffect } from 'react'
import { onNetworkChange } from '#/platform/network-state'
import { logError } from './error-log'
import { useAppDispatch, useAppSelector } from './store'
import {
  isOnline,
  refreshConnection,
  selectIsConnected,
  setIsConnected,
} from './store/net-info-slice'

/** Keeps the store's flag in step with the device's network while its children show. */
export function NetworkStatusListener({ children }: PropsWithChildren) {
  const dispatch = useAppDispatch()

  useEffect(() => {
    dispatch(refreshConnection())
    return onNetworkChange((report) => dispatch(setIsConnected(isOnline(report))))
  }, [dispatch])

  return children
}

export function useNetworkStatus() {
  const dispatch = useAppDispatch()
  const isConnected = useAppSelector(selectIsConnected)

  const onPressRefreshConnection = async () => {
    try {
      await dispatch(refreshConnection())
    } catch (error) {
      logError({ error, eventName: 'useNetworkStatus/onPressRefreshConnection' })
    }
  }

  return { isConnected, onPressRefreshConnection }
}
