export type HtmlDocumentProps = {
  html: string
  /** The address that the document counts as coming from. */
  baseUrl: string
}

/**
 * A document made by the app, which fills its parent. A browser cannot give it another site's
 * address, so there it has none: its scripts must not reach the app's storage.
 */
export const HtmlDocument = ({ html, baseUrl }: HtmlDocumentProps) => (
  <iframe
    title="Web page"
    srcDoc={html.replace('<head>', (head) => `${head}<base href="${encodeURI(baseUrl)}">`)}
    sandbox="allow-scripts allow-forms"
    style={{ flex: 1, width: '100%', height: '100%', border: 0, backgroundColor: 'white' }}
  />
)
