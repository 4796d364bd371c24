const { getDefaultConfig } = require('expo/metro-config')
const { buildSettingsFile, readBuildSettings } = require('./settings/build-settings')

readBuildSettings()

const config = getDefaultConfig(__dirname)

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (moduleName === 'build-settings') return { type: 'sourceFile', filePath: buildSettingsFile() }
  return context.resolveRequest(context, moduleName, platform)
}

// Modules load when they are first used: a start needs a third of them.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

module.exports = config
