/** Phones keep the cursor in its place by themselves. */
export const keepCursor = undefined
