const { withAppDelegate, withMainActivity } = require('expo/config-plugins')

const rename = (name) => (config) => {
  const before = config.modResults.contents
  config.modResults.contents = before.replace(
    /(MainComponentName\(\): String = |withModuleName: )"main"/,
    `$1"${name}"`,
  )
  if (config.modResults.contents === before)
    throw new Error('The native start-up names no component')
  return config
}

/** Lets the native side start the component registered under this name. */
module.exports = (config, name) =>
  withAppDelegate(withMainActivity(config, rename(name)), rename(name))
