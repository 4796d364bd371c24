// Generates both native projects and looks for what is known to stop their build, their start or a
// feature. It needs none of the phones' tools, and compiles nothing.
import './install-missing.mjs'
import { execFileSync } from 'node:child_process'
import { readdirSync, readFileSync } from 'node:fs'
import { join, relative } from 'node:path'
import { fileURLToPath } from 'node:url'

process.chdir(fileURLToPath(new URL('..', import.meta.url)))

const node = (...args) =>
  execFileSync(process.execPath, args, {
    encoding: 'utf8',
    env: { ENV: 'development', ...process.env },
    stdio: ['ignore', 'pipe', 'inherit'],
  })

const read = (file) => readFileSync(file, 'utf8')

const plistText = (plist, key) =>
  plist.match(new RegExp(`<key>${key}</key>\\s*<string>([^<]*)`))?.[1] ?? ''

const problems = []

function must(holds, problem) {
  if (!holds) problems.push(problem)
}

function checkStart() {
  const info = read('ios/Halvo/Info.plist')
  must(
    plistText(info, 'UISceneDelegateClassName'),
    'iOS: built with Xcode 27, an app without a scene manifest ends at its launch',
  )
  for (const use of ['Camera', 'Microphone', 'PhotoLibrary', 'PhotoLibraryAdd']) {
    must(
      plistText(info, `NS${use}UsageDescription`),
      `iOS: without a text for "${use}" the store refuses the app, or a web page that asks ends it`,
    )
  }

  const name = read('src/shell/configuration/index.ts').match(/appName = '(.+)'/)?.[1]
  const sources = 'android/app/src/main/java'
  const activity = readdirSync(sources, { recursive: true }).find((file) =>
    file.endsWith('MainActivity.kt'),
  )
  must(
    read(join(sources, activity)).includes(`getMainComponentName(): String = "${name}"`),
    `Android: the app does not start the component "${name}"`,
  )
  must(
    read('ios/Halvo/AppDelegate.swift').includes(`reactNativeFactoryModuleName = "${name}"`),
    `iOS: the app does not start the component "${name}"`,
  )
}

function checkGradleFiles() {
  const linked = (command) =>
    JSON.parse(node('node_modules/expo/bin/autolinking', command, '--json', '-p', 'android'))
  const folders = [
    ...Object.values(linked('react-native-config').dependencies).map(
      ({ platforms }) => platforms.android.sourceDir,
    ),
    ...linked('resolve').modules.flatMap(({ projects }) => projects.map((one) => one.sourceDir)),
  ]
  const files = [...new Set(folders)].flatMap((folder) =>
    readdirSync(folder)
      .filter((name) => /\.gradle(\.kts)?$/.test(name))
      .map((name) => relative('.', join(folder, name))),
  )
  must(files.length > 0, 'No linked package was found')
  for (const file of files) {
    must(!/^(?!\s*\/\/).*\bjcenter\(/m.test(read(file)), `${file} calls jcenter(): Gradle has none`)
  }
  must(
    read('android/build.gradle').includes('https://api.mapbox.com/downloads/v2/releases/maven'),
    "Android: Gradle does not know the repository of the map's library",
  )
}

function checkPods() {
  const properties = JSON.parse(read('ios/Podfile.properties.json'))
  must(
    properties['ios.useFrameworks'] !== 'static' ||
      /^\$RNFirebaseDisableSPM = true/m.test(read('ios/Podfile')),
    "iOS: static frameworks need the opt-out from Firebase's Swift packages",
  )
}

/** Firebase ends the app at its launch over an id of another form. */
function checkFirebaseIds(system, { key, app, sender, project }) {
  must(/^A[\w-]{38}$/.test(key), `${system}: Firebase's key is not "A" and 38 more characters`)
  must(
    new RegExp(`^1:${sender}:${system.toLowerCase()}:[\\da-f]+$`).test(app) && /^\d+$/.test(sender),
    `${system}: Firebase's app id or sender id has not its form`,
  )
  must(project, `${system}: Firebase's project id is missing`)
}

function checkFirebase() {
  const plist = read('ios/Halvo/GoogleService-Info.plist')
  checkFirebaseIds('iOS', {
    key: plistText(plist, 'API_KEY'),
    app: plistText(plist, 'GOOGLE_APP_ID'),
    sender: plistText(plist, 'GCM_SENDER_ID'),
    project: plistText(plist, 'PROJECT_ID'),
  })

  const services = JSON.parse(read('android/app/google-services.json'))
  const applicationId = read('android/app/build.gradle').match(/applicationId '(.+)'/)?.[1]
  const client = services.client.find(
    (one) => one.client_info.android_client_info.package_name === applicationId,
  )
  checkFirebaseIds('Android', {
    key: client?.api_key[0]?.current_key,
    app: client?.client_info.mobilesdk_app_id,
    sender: services.project_info.project_number,
    project: services.project_info.project_id,
  })
}

function checkPush() {
  must(
    /<key>UIBackgroundModes<\/key>\s*<array>(\s*<string>[^<]*<\/string>)*?\s*<string>remote-notification</.test(
      read('ios/Halvo/Info.plist'),
    ),
    'iOS: without the background mode "remote-notification" no push comes in the background',
  )
  must(
    plistText(read('ios/Halvo/Halvo.entitlements'), 'aps-environment'),
    'iOS: the entitlement for push is missing',
  )
}

/** Whether a `<data>` of an intent filter takes a path. One without any path takes them all. */
function takes(data, path) {
  const [, kind, value] = data.match(/android:(path\w*)="([^"]*)"/) ?? []
  if (kind === 'path') return path === value
  if (kind === 'pathPrefix') return path.startsWith(value)
  // Android's `.*` runs to the first match of the next character.
  return !kind || new RegExp(`^${value.replace(/\.\*(.)/g, '[^$1]*$1')}$`).test(path)
}

const pagesOfApp = [
  '/',
  '/for-sale/vic/in-kew-3101/',
  '/property/vic/kew-3101/5-high-street-765/',
  '/new-developments/vic/kew-3101/the-tower/',
  '/agent-profile/jane-citizen-7/',
  '/sales-and-auction-results/victoria/',
  '/vic/point-cook-3030/',
  '/vic/yarra-city-council/',
]
const pagesOfBrowser = [
  '/halvostatic/documents/price-guide.pdf',
  '/api/pubui/login/social/callback',
  '/news/national/',
  '/vic/kew-3101/high-street/',
]

function checkManifest() {
  const manifest = read('android/app/src/main/AndroidManifest.xml')
  const links = manifest.match(/<data [^>]*android:host=[^>]*>/g) ?? []
  const isClaimed = (path) => links.some((data) => takes(data, path))
  for (const path of pagesOfApp) must(isClaimed(path), `Android: ${path} does not open the app`)
  for (const path of pagesOfBrowser) must(!isClaimed(path), `Android: the app claims ${path}`)

  must(manifest.includes('android:allowBackup="false"'), 'Android: backups would hold the session')
  must(
    !/SYSTEM_ALERT_WINDOW"(?![^>]*tools:node="remove")/.test(manifest),
    'Android: the app asks to draw over other apps',
  )
  must(
    manifest.includes('android.media.action.IMAGE_CAPTURE'),
    'Android: a web page that wants a picture taken on the spot gets no camera',
  )
  must(
    !read('android/app/src/main/res/values/styles.xml').includes('DayNight'),
    "Android: the theme follows the phone's dark mode",
  )
}

node('scripts/expo.mjs', 'prebuild', '--no-install')
const checks = [checkStart, checkGradleFiles, checkPods, checkFirebase, checkPush, checkManifest]
for (const check of checks) check()

for (const problem of problems) console.error(problem)
if (problems.length > 0) process.exitCode = 1
else console.info('The native projects have none of the known faults.')
