import 'react-native-gesture-handler'

/** The system expects everything to be registered when the script has run. */
export const launch = (start: () => void) => start()
