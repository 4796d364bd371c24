import Constants from 'expo-constants'

/** "host:port" of the development server that this app's script came from, if it came from one. */
export const appServer = (): string | undefined => Constants.expoConfig?.hostUri?.split('/')[0]
