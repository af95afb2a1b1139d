import type { GlucoseInput } from '../../core/database/healthDataQueries';
import type { EditorAction, GlucoseDetail, SavedGlucose } from './glucoseTypes';

/** Settings and newest value, for the diary's first screen. */
export const doInitPage = () => ({ type: 'GET_GLUCOSE_REQUEST' }) as const;
/** The newest value alone; who hears the answer reads its own figures anew. */
export const doReloadPage = () => ({ type: 'GET_GLUCOSE_LATEST_REQUEST' }) as const;
export const getUnreadCount = () => ({ type: 'GET_GLUCOSE_UNREAD_REQUEST' }) as const;
export const getGlucoseAllData = () => ({ type: 'GET_GLUCOSE_ALL_LIST_REQUEST' }) as const;
export const updateGlucoseSetting = (params: Readonly<Record<string, string>>) =>
  ({ type: 'UPDATE_GLUCOSE_SETTING_REQUEST', params }) as const;
export const deleteGlucoseRecord = (id: string) => ({ type: 'DELETE_GLUCOSE_RECORD_REQUEST', id }) as const;
/** Takes what is stored, and the same as the editor shows it. */
export const updateGlucoseRecord = (params: GlucoseInput, glucoseDetail: SavedGlucose) =>
  ({ type: 'UPDATE_GLUCOSE_RECORD_REQUEST', params, glucoseDetail }) as const;
/** Comes before the editor is opened. */
export const goToGlucoseDetail = (glucoseDetail: GlucoseDetail, action: EditorAction) =>
  ({ type: 'GLUCOSE_DETAIL', glucoseDetail, action }) as const;
