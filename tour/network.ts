import { type ClientRequest, type IncomingHttpHeaders, request } from 'node:http'
import { faults } from './faults'

type Sent = { method?: string; headers?: Record<string, string>; body?: string | null }
type Answer = { status: number; headers: IncomingHttpHeaders; text: string }

export const sandboxUrl = process.env.SANDBOX_URL ?? 'http://localhost:8082'

/** The requests of the app that wait for their answer. */
export const openRequests = new Set<ClientRequest>()

function send(url: string, { method, headers, body }: Sent, open?: Set<ClientRequest>) {
  return new Promise<Answer>((resolve, reject) => {
    // A kept connection may be closed by the server just as it is used again.
    const sent = request(url, { method, headers, agent: false }, async (answer) => {
      let text = ''
      answer.setEncoding('utf8')
      answer.on('data', (piece) => {
        text += piece
      })
      answer.on('end', () => {
        if (open && !open.delete(sent)) return
        resolve({ status: answer.statusCode ?? 0, headers: answer.headers, text })
      })
    })
    sent.on('error', (error) => {
      if (!open || open.delete(sent)) reject(error)
    })
    open?.add(sent)
    sent.end(body ?? undefined)
  })
}

/** Asks the sandbox past the app. */
export async function askSandbox<Told>(path: string, sent: Sent = {}): Promise<Told> {
  return JSON.parse((await send(`${sandboxUrl}${path}`, sent)).text)
}

async function sendForApp(url: string, sent: Sent): Promise<Answer> {
  if (!url.startsWith(sandboxUrl)) {
    faults.add(`A request misses the sandbox: ${url}`)
    throw new TypeError('Network request failed')
  }
  // What the app catches it tells the back end, and nobody else.
  if (url.endsWith('/logs/error')) faults.add(`The app reports a failure: ${sent.body}`)
  return send(url, sent, openRequests)
}

/** As much of the phones' class as the app's requests use. It has no time limit: machines are slow. */
class PhoneRequest {
  status = 0
  responseText = ''
  onloadend: (() => void) | null = null
  onerror: ((error: unknown) => void) | null = null
  private url = ''
  private method = ''
  private headers: Record<string, string> = {}
  private answerHeaders: IncomingHttpHeaders = {}

  get response() {
    return this.responseText
  }

  open(method: string, url: string) {
    this.method = method
    this.url = url
  }

  setRequestHeader(name: string, value: string) {
    this.headers[name] = value
  }

  getAllResponseHeaders() {
    return Object.entries(this.answerHeaders)
      .map(([name, value]) => `${name}: ${value}`)
      .join('\r\n')
  }

  abort() {
    this.onloadend = null
  }

  send(body: string | null) {
    sendForApp(this.url, { method: this.method, headers: this.headers, body }).then(
      ({ status, headers, text }) => {
        this.status = status
        this.answerHeaders = headers
        this.responseText = text
        this.onloadend?.()
      },
      (error) => this.onerror?.(error),
    )
  }
}

async function phoneFetch(url: string, sent: Sent = {}) {
  const { status, text } = await sendForApp(url, sent)
  return { status, ok: status < 300, text: async () => text, json: async () => JSON.parse(text) }
}

export function connectToSandbox() {
  // It installs a `fetch` of its own, which needs the phone.
  require('expo')
  Object.assign(globalThis, { XMLHttpRequest: PhoneRequest, fetch: phoneFetch })
}
