import { configureStore } from '../../app/store/configureStore';
import { ask } from '../../test/app';
import { dropped, playService, status } from '../../test/service';
import * as actions from './activityActions';

const YEAR = 'client/activity/getReservationByYear';
const CONTENT = 'client/activity/activeContent';
const SELF = 'client/activity/registerSelf';

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

test('a year comes with what its activities say, all or nothing, and only the last one that was asked for', async () => {
  const service = playService({
    [`${YEAR}/2026`]: [{ defineId: 1, name: 'Walk' }, { defineId: 'b' }],
    [`${YEAR}/2025`]: [],
    [`${CONTENT}/1`]: { valid: true },
    [`${CONTENT}/b`]: null,
  });
  const store = configureStore();
  const load = async (...years: number[]) => {
    for (const year of years) store.dispatch(actions.getBKActivityDataAction(year));
    await settle();
    const { resvData, detailData, resvYear, actIsLoading, errorMsg } = store.getState().bookingActivity;
    return {
      ids: resvData.map(({ defineId }) => defineId),
      details: detailData.length,
      resvYear,
      actIsLoading,
      errorMsg,
    };
  };
  const walks = { ids: [1, 'b'], details: 2, resvYear: 2026, actIsLoading: false };

  expect(await load(2026)).toEqual({ ...walks, errorMsg: '' });
  expect(store.getState().bookingActivity.detailData).toEqual([expect.objectContaining({ valid: true }), null]);

  service.answer(`${CONTENT}/b`, status(500));
  expect(await load(2026)).toEqual({ ...walks, errorMsg: '取得資料失敗' });
  service.answer(`${CONTENT}/b`, dropped);
  expect(await load(2026)).toEqual({ ...walks, errorMsg: '' });

  const release = service.hold(`${YEAR}/2026`);
  store.dispatch(actions.getBKActivityDataAction(2026));
  expect(await load(2025)).toMatchObject({ ids: [], resvYear: 2025 });
  release();
  expect(await load()).toMatchObject({ ids: [], resvYear: 2025, actIsLoading: false });
});

test.each([
  [{ success: true, msg: null }, 'MAKE_REGISTERSELF_SUCCESS', ''],
  [{ success: true }, 'MAKE_REGISTERSELF_SUCCESS', ''],
  [{ success: true, msg: '名額已滿' }, 'MAKE_REGISTERSELF_FAILURE', '名額已滿'],
  [{ success: false }, 'MAKE_REGISTERSELF_FAILURE', '申請預約失敗'],
  [null, 'MAKE_REGISTERSELF_FAILURE', '申請預約失敗'],
  [dropped, 'MAKE_REGISTERSELF_FAILURE', ''],
])('the answer %j to a registration', async (answer, type, errorMsg) => {
  const { calls } = playService({ [SELF]: answer });
  const store = configureStore();
  expect(await ask(store, actions.makeRegisterSelfAction(501))).toMatchObject({ type });
  expect(calls[0]?.body).toEqual({ defineId: 501, answer: null, answerHtml: null, propertyJson: null });
  expect(store.getState().bookingActivity).toMatchObject({ errorMsg, contentIsLoading: false, surveyIsLoading: false });
});

test('the family is registered by any answer but a no, and an invitation is withdrawn where the service expects it', async () => {
  const FAMILY = 'client/activity/registerFamily';
  const service = playService({ [FAMILY]: {}, 'client/activity/doCancleInvite/7': null });
  const store = configureStore();
  const register = async () => (await ask(store, actions.makeRegisterFamilyAction({ defineId: 1, list: [{}] }))).type;
  expect(await register()).toBe('MAKE_REGISTERFAMILY_SUCCESS');
  service.answer(FAMILY, { success: false, msg: '' });
  expect(await register()).toBe('MAKE_REGISTERFAMILY_FAILURE');
  expect(await ask(store, actions.cancelActivityInviteAction(7))).toMatchObject({
    type: 'CANCEL_ACTIVITY_INVITE_SUCCESS',
  });
});
