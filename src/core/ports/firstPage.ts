/** Phones show their own picture until the app is there. */
export const firstPage = { isShown: false, end: () => false };
