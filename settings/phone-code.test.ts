import { join } from 'node:path'

const root = join(__dirname, '..')
process.env.ENV = 'development'

type Node = { type?: string; async?: boolean; params?: Node[] }

/** The syntax tree that the bundler makes of the code for a phone. */
function bundled(src: string): unknown {
  const { transformer } = require('../metro.config')
  const { ast } = require(transformer.babelTransformerPath).transform({
    filename: join(root, 'src/example.ts'),
    src,
    options: {
      projectRoot: root,
      platform: 'android',
      type: 'module',
      customTransformOptions: { engine: 'hermes' },
    },
  })
  return ast.program
}

/** What async arrow functions take, other than plain names. */
function findPatterns(tree: unknown): (string | undefined)[] {
  if (typeof tree !== 'object' || tree === null) return []
  const { type, async: isAsync, params = [] }: Node = tree
  const taken = type === 'ArrowFunctionExpression' && isAsync ? params.map((one) => one.type) : []
  return [
    ...taken.filter((one) => one !== 'Identifier'),
    ...Object.values(tree).flatMap(findPatterns),
  ]
}

// The phones' engine gives `undefined` for such a function as it stands.
test.each(['async ({ id }) => id', 'async (id = 1) => id', 'async (...ids) => ids'])(
  '%s is rewritten for phones',
  (code) => {
    expect(findPatterns(bundled(`export const example = ${code}`))).toEqual([])
  },
)
