// Puts the files that the browser's map loads by itself into Expo's folder of static files.
import { cpSync } from 'node:fs'

const from = new URL('../node_modules/maplibre-gl/dist/', import.meta.url)
const to = new URL('../public/map-worker/', import.meta.url)

for (const file of ['maplibre-gl.css', 'maplibre-gl-worker.mjs', 'maplibre-gl-shared.mjs']) {
  cpSync(new URL(file, from), new URL(file, to))
}
