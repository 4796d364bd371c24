/** Phones take the hit slop of a touchable themselves. */
export const TouchArea = () => null
