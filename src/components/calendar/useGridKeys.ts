/** Phones have no arrow keys. */
export const useGridKeys = (_columns: number): object => ({});
