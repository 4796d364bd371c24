const { withAndroidManifest } = require('expo/config-plugins')

/** Android 16 turns every app on a tablet, unless it asks to stay upright. */
module.exports = (config) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    const [application] = modResults.manifest.application
    application.property = [
      ...(application.property ?? []),
      {
        $: {
          'android:name': 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY',
          'android:value': 'true',
        },
      },
    ]
    return { ...rest, modResults }
  })
