const { withAndroidManifest } = require('expo/config-plugins')

/**
 * Android shows its camera only to an app that names it here. Without, a web page that wants a
 * picture taken on the spot gets none.
 */
module.exports = (config) =>
  withAndroidManifest(config, ({ modResults, ...rest }) => {
    modResults.manifest.queries[0].intent.push({
      action: [{ $: { 'android:name': 'android.media.action.IMAGE_CAPTURE' } }],
    })
    return { ...rest, modResults }
  })
