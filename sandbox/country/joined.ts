/** The first of a list stands in it twice, as where tables are joined. */
export const joined = <Item>(items: Item[]): Item[] => [...items.slice(0, 1), ...items]
