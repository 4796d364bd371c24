// In a browser gestures need nothing around them, so their kit loads with the first that is drawn.
export { View as GestureRoot } from 'react-native'
