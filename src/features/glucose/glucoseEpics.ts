import {
  deleteGlucoseRecord,
  fetchAllGlucose,
  fetchLatestGlucose,
  insertOrUpdateGlucoseRecord,
} from '../../core/database/healthDataQueries';
import { type GlucoseRule, parseSettingRules, readSettings } from '../../core/glucose/glucoseSettingHelpers';
import { isMissing } from '../../core/http/HttpError';
import type { Sent } from '../../core/store/Action';
import { requestEpic, stepEpic } from '../../core/store/requestEpic';
import { getLocalGlucoseSetting } from '../login/storedRecords';
import { getGlucoseAllDataHandler } from './daySections';
import type * as actions from './glucoseActions';
import { deleteRecord, getUnreadCount, updateSetting } from './glucoseService';

/** What the diary takes from its settings. */
interface Settings {
  settingRules: readonly GlucoseRule[];
  settingData: Readonly<Record<string, string>>;
}

/** Opens the diary with what the phone keeps, so that it never waits for the service. */
export const doInitPageEpic = stepEpic(
  'GET_GLUCOSE_REQUEST',
  async () => {
    const setting = await getLocalGlucoseSetting();
    if (!setting) throw new Error('No glucose settings are stored');
    const { settingItems, settingData, showItemIds } = setting;
    return {
      type: 'GET_GLUCOSE_DATA_REQUEST',
      payload: { settingRules: parseSettingRules(settingItems), settingData, showItemIds },
    };
  },
  (payload) => ({ type: 'GET_GLUCOSE_FAILURE', payload }),
);

type LatestRequest = { type: 'GET_GLUCOSE_DATA_REQUEST'; payload: Settings } | Sent<typeof actions.doReloadPage>;

export const getLatestDataEpic = stepEpic(
  ['GET_GLUCOSE_DATA_REQUEST', 'GET_GLUCOSE_LATEST_REQUEST'],
  async (request: LatestRequest) => {
    const [latestData] = await fetchLatestGlucose();
    if (request.type === 'GET_GLUCOSE_LATEST_REQUEST') {
      return { type: 'GET_GLUCOSE_LATEST_SUCCESS', payload: { latestData } };
    }
    const { settingRules, settingData } = request.payload;
    return { type: 'GET_GLUCOSE_SUCCESS', payload: { settingRules, settingData, latestData } };
  },
  (payload, { type }) => ({
    type: type === 'GET_GLUCOSE_DATA_REQUEST' ? 'GET_GLUCOSE_FAILURE' : 'GET_GLUCOSE_LATEST_FAILURE',
    payload,
  }),
);

export const getUnreadCountEpic = requestEpic('GET_GLUCOSE_UNREAD', getUnreadCount);

export const getGlucoseAllDataEpic = requestEpic('GET_GLUCOSE_ALL_LIST', async () =>
  getGlucoseAllDataHandler(await fetchAllGlucose()),
);

export const updateSettingEpic = requestEpic(
  'UPDATE_GLUCOSE_SETTING',
  async ({ params }: Sent<typeof actions.updateGlucoseSetting>) => {
    const setting = readSettings(await updateSetting(params));
    return { ...setting, settingRules: parseSettingRules(setting.settingItems) };
  },
);

/** Only what the service has let go is deleted here; else the next sync brought it back. */
export const deleteRecordEpic = requestEpic(
  'DELETE_GLUCOSE_RECORD',
  async ({ id }: Sent<typeof actions.deleteGlucoseRecord>) => {
    try {
      await deleteRecord({ id, isBloodGlucose: true });
    } catch (error) {
      // It never had the value: made here, it waits for its first sync.
      if (!isMissing(error)) throw error;
    }
    return deleteGlucoseRecord(id);
  },
);

/** Values are kept on the phone; the sync sends them on. */
export const saveRecordEpic = requestEpic(
  'UPDATE_GLUCOSE_RECORD',
  async ({ params, glucoseDetail }: Sent<typeof actions.updateGlucoseRecord>) => {
    const { changes } = await insertOrUpdateGlucoseRecord(params);
    if (!changes) throw new Error('The record to change is gone');
    return glucoseDetail;
  },
);
