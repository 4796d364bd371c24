const { withAndroidStyles } = require('expo/config-plugins')

/**
 * The app has light colours alone. Android's own theme would follow a phone's dark mode, and write
 * white into every white field that names no colour.
 */
module.exports = (config) =>
  withAndroidStyles(config, (styles) => {
    const theme = styles.modResults.resources.style.find(({ $ }) => $.name === 'AppTheme')
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar'
    return styles
  })
