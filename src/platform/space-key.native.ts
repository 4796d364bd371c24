/** Phones know no such key. */
export const pressChoicesWithSpaceKey = () => {}
