import {
  BASIC_MEASUREMENT,
  HEALTH_RECORD_SEQ_SETTING,
  LOGIN_USER_INFO,
  type StorageEntry,
  USER_GLUCOSE_SETTING,
  USER_STANDARD,
} from '../../core/appConstants';
import { AppGlobal, type HealthRecordSeqSetting, type UserStandard } from '../../core/AppGlobal';
import { setParamsFromStorage } from '../../core/storage/storage';
import type { StoredSeqSetting } from './storedRecords';

type Time = string | number;

/** Settings outlive the logout, so that they name their account and no token lies among them; its field stays. */
const keep = (entry: StorageEntry, record: object, modifyTime?: Time) =>
  setParamsFromStorage(entry, {
    accountUID: AppGlobal.uid,
    ...record,
    token: '',
    ...(modifyTime !== undefined && { modifyTime }),
  });

export const saveMeasurement = (measurement: { weight: unknown; height: unknown }, modifyTime?: Time) =>
  keep(BASIC_MEASUREMENT, measurement, modifyTime);

export const saveUserStandard = (standard: UserStandard, modifyTime?: Time) =>
  keep(USER_STANDARD, standard, modifyTime);

export const saveSeqSetting = (order: HealthRecordSeqSetting, modifyTime: Time) =>
  keep(HEALTH_RECORD_SEQ_SETTING, order, modifyTime);

/** Without a time: the service's always win. */
export const saveGlucoseSetting = (setting: object) => keep(USER_GLUCOSE_SETTING, setting);

export const forgetGlucoseSetting = () => setParamsFromStorage(USER_GLUCOSE_SETTING, null);

export const saveUserInfo = (info: object) =>
  keep(LOGIN_USER_INFO, { ...info, navigatorIncluded: AppGlobal.navigatorIncluded }, Date.now());

/** The order of the cards in a stored record, without what the record says about itself. */
export const orderOf = ({
  accountUID: _uid,
  token: _token,
  modifyTime: _time,
  ...order
}: StoredSeqSetting): HealthRecordSeqSetting =>
  Object.fromEntries(Object.entries(order).map(([name, position]) => [name, Number(position)]));
