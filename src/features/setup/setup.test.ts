import { waitFor } from '@testing-library/react-native';
import { configureStore } from '../../app/store/configureStore';
import { AppGlobal } from '../../core/AppGlobal';
import { ask } from '../../test/app';
import { playService } from '../../test/service';
import { calendarDate } from './calendarDate';
import {
  getPersonalDefinedData,
  updatePersonalCustom,
  updatePersonalData,
  updatePersonalDefinedData,
} from './initSetupActions';
import { areInOrder, readNorms } from '../profile/norms';

describe('what a step could not save', () => {
  const fetched = jest.spyOn(globalThis, 'fetch');
  const store = configureStore();
  const send = async (request: Parameters<typeof store.dispatch>[0], ...statuses: number[]) => {
    for (const status of statuses) {
      fetched.mockResolvedValueOnce(new Response('{"status":true,"systolicBlood1":90}', { status }));
    }
    fetched.mockClear();
    store.dispatch(request);
    await waitFor(() => expect(store.getState().initSetup.isLoading).toBe(false));
    return fetched.mock.calls.map(([, options]) => options?.body);
  };
  const measured = (weight: string) => ({ height: '170', weight, updateType: 'StandardValue' });
  const bodies = (...sent: object[]) => sent.map((body) => JSON.stringify(body));
  const norms = { systolicLow: '85', updateType: 'DailyAchieve' };

  test('goes along with the next one, until the service has it', async () => {
    await send(updatePersonalData(measured('60')), 500);
    expect(await send(updatePersonalDefinedData(norms), 500)).toEqual(bodies(measured('60')));
    expect(await send(updatePersonalDefinedData(norms), 200, 200)).toEqual(bodies(measured('60'), norms));
    expect(await send(updatePersonalDefinedData(norms), 200)).toEqual(bodies(norms));
  });

  test('is forgotten once the person has corrected it', async () => {
    await send(updatePersonalData(measured('60')), 500);
    await send(updatePersonalData(measured('61')), 200);
    expect(await send(updatePersonalDefinedData(norms), 200)).toEqual(bodies(norms));
  });

  test('goes before the norms that the service still holds', async () => {
    await send(getPersonalDefinedData(), 200);
    await send(updatePersonalDefinedData(norms), 500);
    expect(readNorms(store.getState().initSetup.standardData).systolicLow).toBe('85');
  });
});

test('norms come from either of their names, and from the usual ones where the record has none', () => {
  const norms = readNorms(
    { systolicBlood1: 85, systolicHigh: '135', heartrate1: 0 },
    { systolicLow: '90', heartRateLow: '60', heartRateHigh: '100' },
  );
  expect(norms).toMatchObject({ systolicLow: '85', systolicHigh: '135', heartRateLow: '60', heartRateHigh: '100' });
});

test('bounds are compared as numbers', () => {
  const norms = { systolicLow: '90', systolicHigh: '120', diastolicLow: '60', diastolicHigh: '80' };
  expect(areInOrder({ ...norms, heartRateLow: '60', heartRateHigh: '100' })).toBe(true);
  expect(areInOrder({ ...norms, heartRateLow: '100', heartRateHigh: '60' })).toBe(false);
});

test.each([
  ['1985/04/12', 'YYYY-MM-DD', '1985-04-12'],
  ['1985-04-12T23:30:00-08:00', 'YYYY/MM/DD', '1985/04/12'],
  ['19850412', 'YYYY/MM/DD', '1985/04/12'],
  ['soon', 'YYYY/MM/DD', ''],
])('a birthday is never shifted: %s', (date, format, written) => {
  expect(calendarDate(date, format)).toBe(written);
});

test('forms know the birthday that was typed here, once the service has taken it', async () => {
  const service = playService({ 'api/updatePersonalPartialData': { status: false, code: '3001' } });
  const store = configureStore();
  const save = () => ask(store, updatePersonalCustom({ birthday: '1995-11-02', govId: 'F100000024' }));
  await save();
  expect(AppGlobal.birthday).toBeUndefined();
  service.answer('api/updatePersonalPartialData', { status: true, user: {} });
  await save();
  expect(AppGlobal.birthday).toBe('1995-11-02');
});
