/** What a calculator of the site reports to the app. */
export type WebViewMessage = {
  type?: string
  action?: string
  value?: Record<string, unknown>
  /** The calculator is a step of another one, which goes on in the same page. */
  isModal?: boolean
  url?: string
  /** The step that the calculator shows. */
  path?: string
}

export type MessageHandlers = {
  handleEventTrack: (message: WebViewMessage, goBack?: boolean) => void
  handlePageTrack: (message: WebViewMessage) => void
  savePurchasingPower: (result: WebViewMessage['value']) => void
  openPage: (url: string) => void
}

/** Throws for a text that is no message. */
export function handlePageMessage(text: string, handlers: MessageHandlers) {
  const message: WebViewMessage | null = JSON.parse(text)
  const { type, action, url } = message ?? {}
  if (!message) return

  if (type === 'pageTrack') handlers.handlePageTrack(message)
  if (type === 'navigation' && action === 'openBrokerPage' && url) {
    handlers.handlePageTrack(message)
    handlers.openPage(url)
  }
  if (type !== 'Finish') return
  if (action === 'secondaryAction') handlers.handleEventTrack(message, !message.isModal)
  if (action === 'borrowingPower') handlers.handleEventTrack(message)
  if (action === 'savePurchasingPower') handlers.savePurchasingPower(message.value)
}
