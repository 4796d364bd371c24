import { StyleSheet, View } from 'react-native'
import { WebView } from 'react-native-webview'
import type { PageStorageEraserProps } from './PageStorageEraser'

/** Only a page of an origin reaches its storage; this one needs no network. */
const html = `<script>localStorage.clear(); ReactNativeWebView.postMessage('erased')</script>`

export const PageStorageEraser = ({ origin, onErased }: PageStorageEraserProps) => (
  <View style={styles.unseen} aria-hidden>
    <WebView source={{ html, baseUrl: `${origin}/` }} onMessage={() => onErased()} />
  </View>
)

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0, pointerEvents: 'none' },
})
