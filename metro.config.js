const { getDefaultConfig } = require('expo/metro-config')
const { buildSettingsFile, readBuildSettings } = require('./settings/build-settings')

readBuildSettings()

const config = getDefaultConfig(__dirname)

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (moduleName === 'build-settings') return { type: 'sourceFile', filePath: buildSettingsFile() }
  // The checks of the forms come with their messages in fifty languages; the app speaks English.
  const isOfChecks = /node_modules.zod./.test(context.originModulePath)
  const name = isOfChecks && moduleName === '../locales/index.js' ? '../locales/en.js' : moduleName
  return context.resolveRequest(context, name, platform)
}

// Modules load when they are first used: a start needs a third of them.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
})

module.exports = config
