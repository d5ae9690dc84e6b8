/** Shorter texts would find half of the catalogue. */
export const isSearchable = (query: string) => query.length > 2;
