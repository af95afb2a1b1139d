import { AppGlobal } from '../../core/AppGlobal';
import type { AnswerOf } from '../../core/store/requestEpic';
import type { SessionEffects } from '../../core/store/sessionEffects';
import type { findAllLatestKeyReportEpic } from './keyReportEpics';

/** Whoever has been shown their reports starts on the home screen again. */
export const keyReportEffects: SessionEffects<AnswerOf<typeof findAllLatestKeyReportEpic>> = {
  FIND_ALL_LATEST_KEY_REPORT__KEY_REPORT_SUCCESS: ({ payload }) => {
    if (payload.length > 0) AppGlobal.setIsKeyreport(1);
  },
};
