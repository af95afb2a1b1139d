/** Phones have it at hand. */
export const fetchDatabaseCode = () => import('expo-sqlite');
