import * as v from 'valibot';
import { anything, listOf, number, text, wholeList } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';
import { type MessageFilter, pushMessage } from '../notification/notificationService';

const setting = v.object({ defGroup: text, defType: text, defValue: text });

export const getUnreadCount = () => get(path`api/Glucose/getUnreadCount`, number);

/** Takes all settings at once and gives them back. An answer without any is none: it would empty the diary. */
export const updateSetting = (settings: Readonly<Record<string, string>>) =>
  post(path`api/Glucose/updateSetting`, settings, v.pipe(wholeList(setting), v.nonEmpty()));

export const deleteRecord = (record: { id: string; isBloodGlucose: true }) =>
  post(path`api/Glucose/remove/record`, record, anything);

/** The messages about glucose, in the form of the general ones. */
export const getGlucosePushMessages = (filter: MessageFilter) =>
  post(path`api/Glucose/getPushMessages`, filter, listOf(pushMessage));

export const getLatestGlucoseData = () => get(path`api/Glucose/getLatest`);
export const getGlucoseData = (from?: string, to = '', itemIds: readonly string[] = []) =>
  from
    ? get(path`api/Glucose/get/${from}/${to}`, undefined, itemIds.length ? { itemIds: itemIds.join(',') } : undefined)
    : get(path`api/Glucose/get`);
export const getSetting = () => get(path`api/Glucose/setting`);
export const moreSetting = () => get(path`api/Glucose/moreSetting`);
export const saveRecord = (record: object) => post(path`api/Glucose/create/record`, record);
