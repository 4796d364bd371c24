import { readFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import { extname } from 'node:path'

const TYPES = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
}

/** Serves an exported web app; an address that names no file is the app's own affair. */
export function serveApp(folder, port) {
  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url, 'http://localhost')
    const file = new URL(`.${pathname}`, folder)
    const type = TYPES[extname(pathname)]
    const body =
      type && file.href.startsWith(folder.href) && (await readFile(file).catch(() => undefined))
    if (body) {
      response.writeHead(200, { 'content-type': type }).end(body)
    } else if (type && type !== TYPES['.html']) {
      response.writeHead(404).end()
    } else {
      response.writeHead(200, { 'content-type': TYPES['.html'] })
      response.end(await readFile(new URL('index.html', folder)))
    }
  })
  return new Promise((resolve) => server.listen(port, () => resolve(server)))
}
