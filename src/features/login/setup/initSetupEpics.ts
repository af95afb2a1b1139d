import { AppGlobal, type UserStandard } from '../../../core/AppGlobal';
import type { Action } from '../../../core/store/Action';
import { requestEpic, stepEpic } from '../../../core/store/requestEpic';
import { getPersonalDefinedData, updatePersonalData, updatePersonalDefinedData } from '../personalDataService';
import { saveMeasurement, saveUserStandard } from '../settingsRecords';
import type { SetupBody } from './initSetupActions';

type Save = Action & { payload: { body: SetupBody } };

export const updatePersonalDetailEpic = requestEpic('UPDATE_PERSONAL_DETAIL', async ({ payload: { body } }: Save) => {
  const reply = await updatePersonalData(body);
  if ('height' in body) void saveMeasurement({ weight: body.weight, height: body.height });
  return reply;
});

export const updatePersonalCustomEpic = requestEpic('UPDATE_PERSONAL_CUSTOM', async ({ payload: { body } }: Save) => {
  const reply = await updatePersonalData(body);
  if (!reply.status || !reply.user) throw new Error('The service did not save the data');
  return reply;
});

export const getPersonalDefinedDataEpic = requestEpic('GET_PERSONAL_DEFINED_DATA', getPersonalDefinedData);

const text = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? value : '');
const standardOf = (body: SetupBody): UserStandard => ({
  diastolicLow: text(body.diastolicLow),
  diastolicHigh: text(body.diastolicHigh),
  systolicLow: text(body.systolicLow),
  systolicHigh: text(body.systolicHigh),
  heartRateLow: text(body.heartRateLow),
  heartRateHigh: text(body.heartRateHigh),
  dailyStep: text(body.dailyStep),
  sleepTime: String(text(body.sleepTime)),
});

/** Saves norms and goals. The save that ends the setup leads to the start screen. */
export const updatePersonalDefineEpic = stepEpic<Save>(
  'UPDATE_PERSONAL_DEFINE_REQUEST',
  async ({ payload: { body } }) => {
    const reply = await updatePersonalDefinedData(body);
    void saveUserStandard(standardOf(body));
    return body.updateType === 'Finish'
      ? { type: 'HOME', payload: { accountUID: AppGlobal.uid } }
      : { type: 'UPDATE_PERSONAL_DEFINE_SUCCESS', payload: reply };
  },
  (payload) => ({ type: 'UPDATE_PERSONAL_DEFINE_FAILURE', payload }),
);

export const initSetupEpics = [
  updatePersonalDetailEpic,
  updatePersonalCustomEpic,
  getPersonalDefinedDataEpic,
  updatePersonalDefineEpic,
];
