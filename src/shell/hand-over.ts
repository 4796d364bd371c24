/** Something that this layer needs of a higher one, which it must not import. */
export function handOver<Given>(name: string) {
  let given: Given | undefined
  return {
    provide(value: Given) {
      given = value
    },
    get(): Given {
      if (given !== undefined) return given
      const error = new Error(`${name} was needed before src/app/provide.ts handed it over`)
      // Callers catch and report to the error log, which may be the very thing that is missing.
      console.error(error)
      throw error
    },
  }
}
