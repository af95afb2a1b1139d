import { AppGlobal } from '../../core/AppGlobal';
import { takeThresholds } from '../../core/glucose/glucoseSettingHelpers';
import type { AnswersOf } from '../../core/store/requestEpic';
import type { SessionEffects } from '../../core/store/sessionEffects';
import { saveGlucoseSetting } from '../login/settingsRecords';
import type * as epics from './glucoseEpics';

/** The session holds which types of values are shown, and what counts as low and high. */
export const glucoseEffects: SessionEffects<AnswersOf<typeof epics>> = {
  GET_GLUCOSE_DATA_REQUEST: ({ payload }) => AppGlobal.setShowGlucoseItemIds(payload.showItemIds),
  UPDATE_GLUCOSE_SETTING_SUCCESS: ({ payload: { settingItems, settingData, showItemIds } }) => {
    AppGlobal.setShowGlucoseItemIds(showItemIds);
    takeThresholds(settingData);
    void saveGlucoseSetting({ settingItems, settingData, showItemIds });
  },
};
