import { WebView } from 'react-native-webview'
import type { HtmlDocumentProps } from './HtmlDocument'

export const HtmlDocument = ({ html, baseUrl }: HtmlDocumentProps) => (
  <WebView source={{ html, baseUrl }} style={{ backgroundColor: 'white' }} />
)
