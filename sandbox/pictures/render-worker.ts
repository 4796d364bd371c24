import { createRequire } from 'node:module'
import { parentPort } from 'node:worker_threads'
import { Resvg, type ResvgRenderOptions } from '@resvg/resvg-js'
import { subjectOf } from './subjects'

const require = createRequire(__filename)
const fontFiles = [
  'dm-sans/400Regular/DMSans_400Regular.ttf',
  'dm-sans/500Medium/DMSans_500Medium.ttf',
  'dm-sans/700Bold/DMSans_700Bold.ttf',
  'golos-text/500Medium/GolosText_500Medium.ttf',
  'golos-text/700Bold/GolosText_700Bold.ttf',
].map((file) => require.resolve(`@expo-google-fonts/${file}`))

function render(address: string) {
  const { svg, measure } = subjectOf(address)
  const fitTo: ResvgRenderOptions['fitTo'] = measure
    ? { mode: measure.side, value: measure.pixels }
    : { mode: 'original' }
  // Reading the fonts takes longer than drawing a small picture.
  const font = { loadSystemFonts: false, fontFiles: svg.includes('<text') ? fontFiles : [] }
  return new Resvg(svg, { fitTo, font }).render().asPng()
}

parentPort?.on('message', (address: string) => {
  try {
    parentPort?.postMessage({ png: render(address) })
  } catch (error) {
    parentPort?.postMessage({ failure: String(error) })
  }
})
