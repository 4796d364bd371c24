export * from './constants'
/** The same names in one object. */
export * as deviceConstants from './constants'
