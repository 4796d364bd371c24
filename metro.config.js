const { getDefaultConfig } = require('expo/metro-config')
const { buildSettingsFile, readBuildSettings } = require('./settings/build-settings')

readBuildSettings()

const config = getDefaultConfig(__dirname)

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (moduleName === 'build-settings') return { type: 'sourceFile', filePath: buildSettingsFile() }
  return context.resolveRequest(context, moduleName, platform)
}

module.exports = config
