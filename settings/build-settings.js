const fs = require('node:fs')
const path = require('node:path')

/**
 * The settings file of this build: `development.json`, or for every other value of ENV
 * `production.json`, whose values a git-ignored `production.local.json` supplies.
 */
function buildSettingsFile(environment = process.env.ENV) {
  if (environment === 'development') return path.join(__dirname, 'development.json')
  const local = path.join(__dirname, 'production.local.json')
  return fs.existsSync(local) ? local : path.join(__dirname, 'production.json')
}

function missingSettings(settings, required) {
  return Object.keys(required).filter((name) => {
    const value = settings[name]
    return typeof value !== 'string' || value.startsWith('<')
  })
}

/** Reads the settings of this build and refuses to build without one of them. */
function readBuildSettings(environment = process.env.ENV) {
  const file = buildSettingsFile(environment)
  const settings = JSON.parse(fs.readFileSync(file, 'utf8'))
  const required = JSON.parse(fs.readFileSync(path.join(__dirname, 'production.json'), 'utf8'))
  const missing = missingSettings(settings, required)
  if (missing.length > 0) {
    throw new Error(
      `These settings have no value yet: ${missing.join(', ')}.\n` +
        'settings/production.json tells the form of each. Put the values into settings/production.local.json.',
    )
  }
  return settings
}

module.exports = { buildSettingsFile, readBuildSettings }
