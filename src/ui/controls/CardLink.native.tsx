import { View } from 'react-native'
import type { CardLinkProps } from './CardLink'

/**
 * What screen readers and keys open a card by. A finger presses the card around it: handlers for
 * touches are dear, and long lists draw many of these.
 */
export function CardLink({ onPress, ...view }: CardLinkProps) {
  const open = () => onPress?.()
  // Android sends the one, iPhones the other.
  const press = { onClick: open, onAccessibilityTap: open }
  return <View {...view} {...press} accessible focusable role="link" />
}
