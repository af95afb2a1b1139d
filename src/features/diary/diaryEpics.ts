import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type * as actions from './diaryActions';
import * as service from './diaryService';

/** The items also say whether there is any entry. */
export const getDiarySettingEpic = requestEpic('GET_DIARY_SETTING', service.getDiarySetting, {
  renewedBy: ['SAVE_DIARY_SETTING_SUCCESS', 'MAKE_NEW_DIARY_SUCCESS', 'DELETE_DIARY_SUCCESS'],
});
export const getDiaryByDateEpic = requestEpic(
  'GET_DIARY_BY_DATE',
  ({ params }: Sent<typeof actions.getDiaryByDateAction>) => service.getDiaryByDate(params),
  { empty: 'success' },
);
export const makeNewDiaryEpic = requestEpic('MAKE_NEW_DIARY', ({ params }: Sent<typeof actions.makeNewDiaryAction>) =>
  service.makeNewDiary(params),
);
export const deleteDiaryEpic = requestEpic(
  'DELETE_DIARY',
  ({ mainId }: Sent<typeof actions.deleteDiaryAction>) => service.deleteDiary(mainId),
  { empty: 'success' },
);
export const getDiaryRecentUseEpic = requestEpic('GET_DIARY_RECENT_USE', service.getDiaryRecentUse);
export const saveDiarySettingEpic = requestEpic(
  'SAVE_DIARY_SETTING',
  ({ trueData }: Sent<typeof actions.saveDiarySettingAction>) => service.saveDiarySetting(trueData),
);
export const getStatisticEpic = requestEpic(
  'GET_DIARY_STATISTIC',
  ({ dateRange }: Sent<typeof actions.getStatisticAction>) => service.getStatistics(dateRange),
);
export const getStatisticChartEpic = requestEpic(
  'GET_DIARY_STATISTIC_CHART',
  ({ params }: Sent<typeof actions.getStatisticChartAction>) => service.getStatisticChart(params),
);
/** Whoever asks for another page wants none that was asked for before: it may belong to another filter. */
export const getDiaryRecordEpic = requestEpic(
  'GET_DIARY_RECORD',
  ({ params, cycle }: Sent<typeof actions.getDiaryRecordAction>) => service.getDiaryRecord(params, cycle),
  { abandonedBy: ['GET_DIARY_RECORD_REQUEST'] },
);
