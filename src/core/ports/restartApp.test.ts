import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';
import * as phone from '../../test/phoneSqlite';
import { Database } from '../database/Database';
import { restartApp } from './restartApp';

jest.mock('./sqlite');
jest.unmock('./keyValueStore');
jest.mock('expo', () => ({
  ...jest.requireActual<object>('expo'),
  reloadAppAsync: jest.fn(() => Promise.resolve()),
}));

test('the app starts anew once it is in front and its files are closed, with all in them that was under way', async () => {
  const closed: string[][] = [];
  jest.mocked(reloadAppAsync).mockImplementation(async () => void closed.push([...phone.files.keys()].sort()));
  const writing = Database.executeQuery(`INSERT INTO DeleteLog VALUES ('a', 'Step')`);
  const listen = jest.spyOn(AppState, 'addEventListener');
  const restarting = restartApp();
  await expect(writing).resolves.toEqual({ status: true });
  expect(reloadAppAsync).not.toHaveBeenCalled();
  listen.mock.lastCall?.[1]('active');
  await restarting;
  expect(closed).toEqual([['tolvy.db']]);
  // What comes too late for this run must not open the file again.
  const late = jest.fn();
  void Database.selectQuery('SELECT 1').then(late, late);
  await new Promise(setImmediate);
  expect(late).not.toHaveBeenCalled();

  // A window that goes meanwhile can't be started anew. The next one can.
  void restartApp();
  listen.mock.lastCall?.[1]('active');
  await new Promise(setImmediate);
  expect(closed).toHaveLength(2);
});
