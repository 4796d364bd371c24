// Texts and addresses of the theme name the site that the build talks to.
// biome-ignore lint/style/noRestrictedImports: the configuration reads only the build's settings.
export { apiConstants } from '#/shell/configuration'
