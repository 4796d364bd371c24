export type CalculatorResult = Record<string, unknown>

/** What a calculator of the site reports to the app. */
export type WebViewMessage = {
  type?: string
  action?: string
  value?: CalculatorResult
  /** The calculator is a step of another one, which goes on in the same page. */
  isModal?: boolean
  url?: string
  /** The step that the calculator shows. */
  path?: string
}

type MessageHandlers = {
  handleEventTrack: (message: WebViewMessage, goBack?: boolean) => void
  handlePageTrack: (message: WebViewMessage) => void
  savePurchasingPowerMetrics: (result?: CalculatorResult) => void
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
  if (action === 'savePurchasingPower') handlers.savePurchasingPowerMetrics(message.value)
}
