import { AppGlobal, type UserStandard } from '../../core/AppGlobal';
import type { Sent } from '../../core/store/Action';
import { failedAs, requestEpic, stepEpic } from '../../core/store/requestEpic';
import {
  getPersonalDefinedData,
  RefusedSave,
  updatePersonalData,
  updatePersonalDefinedData,
} from '../profile/personalDataService';
import { saveMeasurement, saveUserStandard } from '../login/settingsRecords';
import type * as actions from './initSetupActions';
import type { SetupBody } from './initSetupActions';
import { readNorms } from '../profile/norms';

const saveDetail = async (body: SetupBody) => {
  const reply = await updatePersonalData(body);
  if ('height' in body) void saveMeasurement({ weight: body.weight, height: body.height });
  return reply;
};

export const updatePersonalDetailEpic = requestEpic(
  'UPDATE_PERSONAL_DETAIL',
  ({ payload: { body } }: Sent<typeof actions.updatePersonalData>) => saveDetail(body),
);

export const updatePersonalCustomEpic = requestEpic(
  'UPDATE_PERSONAL_CUSTOM',
  async ({ payload: { body } }: Sent<typeof actions.updatePersonalCustom>) => {
    const reply = await updatePersonalData(body);
    if (!reply.status || !reply.user) throw new RefusedSave(reply.code, reply.message);
    return reply;
  },
);

export const getPersonalDefinedDataEpic = requestEpic('GET_PERSONAL_DEFINED_DATA', getPersonalDefinedData);

const text = (value: unknown) => (typeof value === 'string' || typeof value === 'number' ? value : '');
/** The norms and goals of a save; what it leaves empty stays as it was. */
const standardOf = (body: SetupBody, former = AppGlobal.userStandard): UserStandard => ({
  ...readNorms(body, { ...former }),
  dailyStep: text(body.dailyStep) || (former?.dailyStep ?? ''),
  sleepTime: String(text(body.sleepTime) || (former?.sleepTime ?? '')),
});

/** Saves norms and goals. The save that ends the setup leads to the start screen. */
export const updatePersonalDefineEpic = stepEpic(
  'UPDATE_PERSONAL_DEFINE_REQUEST',
  async ({ payload: { body } }: Sent<typeof actions.updatePersonalDefinedData>, { initSetup: { unsavedDetail } }) => {
    if (unsavedDetail) await saveDetail(unsavedDetail);
    const reply = await updatePersonalDefinedData(body);
    const userStandard = standardOf(body);
    void saveUserStandard(userStandard);
    return body.updateType === 'Finish'
      ? { type: 'HOME', payload: { accountUID: AppGlobal.uid }, userStandard }
      : { type: 'UPDATE_PERSONAL_DEFINE_SUCCESS', payload: reply, userStandard };
  },
  failedAs('UPDATE_PERSONAL_DEFINE_FAILURE'),
);
