import { addNetworkStateListener, getNetworkStateAsync, type NetworkState } from 'expo-network'

export type NetworkReport = {
  /** On some network, with or without internet. */
  isConnected: boolean
  isInternetReachable: boolean
  /** Wi-Fi, mobile and the like; none of them without a network. */
  kind: string | undefined
}

export const getNetworkReport = async (): Promise<NetworkReport> =>
  toReport(await getNetworkStateAsync())

/** Calls the listener on every change until the returned function is called. */
export function onNetworkChange(listener: (report: NetworkReport) => void): () => void {
  const subscription = addNetworkStateListener((state) => listener(toReport(state)))
  return () => subscription.remove()
}

const toReport = ({ isConnected, isInternetReachable, type }: NetworkState): NetworkReport => ({
  isConnected: isConnected ?? false,
  isInternetReachable: isInternetReachable ?? false,
  kind: type,
})
