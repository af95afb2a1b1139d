// The code of phones, with their files in memory.
jest.mock('../../../../node_modules/expo-sqlite/build/ExpoSQLite', (): unknown => require('../../../test/phoneSqlite'));

export const { openSqlite, deleteSqlite } = jest.requireActual<typeof import('../sqlite')>('../sqlite');
