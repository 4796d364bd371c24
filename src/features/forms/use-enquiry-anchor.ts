import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { scrollAnchors } from '#/features/listing/scroll-anchors'

const tell = (top: number) => {
  if (top > 0) scrollAnchors.calculateLayoutForAgent = top
}

/** Tells the page on show where its enquiry form lies. Gives what the form calls on layout. */
export function useEnquiryAnchor() {
  const navigation = useNavigation()
  const top = useRef(0)

  // Another page may have told its own place meanwhile.
  useEffect(() => navigation.addListener('focus', () => tell(top.current)), [navigation])

  return ({ nativeEvent }: LayoutChangeEvent) => {
    top.current = nativeEvent.layout.y
    tell(top.current)
  }
}
