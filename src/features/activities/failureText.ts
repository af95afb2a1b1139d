import type { Action } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import { Refused } from './activityService';

/** What else than a reading has failed. */
const TEXTS: Partial<Record<ActionType, TextKey>> = {
  MAKE_REGISTERSELF_FAILURE: 'common.error_apply',
  ACCEPT_COLLEAGUES_FAILURE: 'common.error_apply',
  CHECK_FAMILY_FAILURE: 'common.error_apply',
  MAKE_REGISTERFAMILY_FAILURE: 'common.error_apply',
  CHECK_COLLEAGUES_FAILURE: 'common.error_apply',
  MAKE_REGISTERCOLLEAGUES_FAILURE: 'common.error_apply',
  CANCEL_ACTIVITY_REGISTER_FAILURE: 'common.error_rollback',
  CANCEL_ACTIVITY_INVITE_FAILURE: 'common.error_rollback',
  REJECT_COLLEAGUES_FAILURE: 'common.error_rollback',
  SET_RELATIONSHIP_FAILURE: 'common.error_save',
  DEL_RELATIONSHIP_FAILURE: 'common.error_delete',
  GET_BOOKING_ACTIVITY_DNOTE_DATA_FAILURE: 'bookingSurvey.error.fetchSurvey',
};

/** What people are told of a failure: the service's own words, if it has any. */
export const failureText = ({ type, payload }: Pick<Action, 'type' | 'payload'>) =>
  (payload instanceof Refused && payload.msg) || I18n.t(TEXTS[type] ?? 'common.error_getData');
