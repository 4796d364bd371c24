// `expo.mjs ARGUMENTS` is Expo's command line as this project runs it.
import './install-missing.mjs'
import { runExpo } from './run-expo.mjs'

runExpo(process.argv.slice(2)).on('exit', (code) => process.exit(code ?? 1))
