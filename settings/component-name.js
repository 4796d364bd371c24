const { withAppDelegate, withMainActivity } = require('expo/config-plugins')

const rewrite = (pattern, replacement) => (config) => {
  const before = config.modResults.contents
  config.modResults.contents = before.replace(pattern, replacement)
  if (config.modResults.contents === before)
    throw new Error('The native start-up has no place for the name of the component')
  return config
}

/** Lets the native side start the component registered under this name. */
module.exports = (config, name) =>
  withAppDelegate(
    withMainActivity(config, rewrite(/(MainComponentName\(\): String = )"main"/, `$1"${name}"`)),
    // Expo's scene delegate starts "main" unless the AppDelegate tells another name.
    rewrite(
      /^( *)var reactNativeFactory: .*$/m,
      `$&\n$1let reactNativeFactoryModuleName = "${name}"`,
    ),
  )
