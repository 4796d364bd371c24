/** Jest knows `import()` only in real modules. */
const lateRequire = ({ template }) => ({
  visitor: {
    CallExpression(call) {
      if (call.node.callee.type !== 'Import') return
      const [name] = call.node.arguments
      call.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${name}))`)
    },
  },
})

module.exports = {
  extends: '../babel.config.js',
  plugins: [lateRequire],
  // As in the bundles, the app's modules load when they are first used.
  overrides: [{ test: '../src', presets: [['babel-preset-expo', { lazyImports: () => true }]] }],
}
