let last = 40_000

/** Numbers for what people make: notes, searches, enquiries. Shared, so that none fits two things. */
export const nextNumber = () => ++last
