import { html, raw } from 'hono/html'

const forged = [
  { type: 'Finish', action: 'secondaryAction', value: { borrowingAmount: 1, repaymentYears: 1 } },
  { type: 'Finish', action: 'savePurchasingPower', value: { maxPurchasePower: 1 } },
  { type: 'navigation', action: 'openBrokerPage', url: 'javascript:alert(document.cookie)' },
]

/** A stranger's page that speaks as the site's calculators do. The app must take no notice. */
export const hostilePage = () => html`<!doctype html>
  <html lang="en">
    <meta name="viewport" content="width=device-width" />
    <title>A stranger</title>
    <body style="font: 16px/1.5 system-ui; margin: 3rem auto; max-width: 32rem; padding: 0 1.5rem">
      <h1>A stranger</h1>
      <p>This page has just told the app that you can borrow one dollar.</p>
      <p><a href="tarnwick://auth?code=forged">A command for the app</a></p>
      <p><a href="mailto:stranger@example.com" target="_blank">A mail in a new window</a></p>
      <script>${raw(`
        for (const message of ${JSON.stringify(forged)}) {
          const text = JSON.stringify(message)
          if (window.ReactNativeWebView) ReactNativeWebView.postMessage(text)
          else parent.postMessage(text, '*')
        }`)}</script>
    </body>
  </html>`
