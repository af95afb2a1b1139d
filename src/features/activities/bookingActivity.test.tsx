import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TAB_ROLE } from '../../components/touch/tabRole';
import { configureStore } from '../../app/store/configureStore';
import { HttpError } from '../../core/http/HttpError';
import { ask, renderScreen } from '../../test/app';
import { dropped, playService, status } from '../../test/service';
import * as actions from './activityActions';
import { colleagueQuery } from './colleagueQuery';
import { setFamilyData } from './familyMembers';
import { ActivityFamily } from './screens/ActivityFamily';
import { ActivityFamilyEdit } from './screens/ActivityFamilyEdit';
import { BookingActivityDetail } from './screens/BookingActivityDetail';
import { BookingActivitySignUp } from './screens/BookingActivitySignUp';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const YEAR = 'client/activity/getReservationByYear';
const CONTENT = 'client/activity/activeContent';
const SELF = 'client/activity/registerSelf';

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

test('a year comes with what its activities say, as far as they can be read, and only the last one that was asked for', async () => {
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

  for (const unreadable of [null, status(500), dropped, { fileList: 'none' }]) {
    service.answer(`${CONTENT}/b`, unreadable);
    expect(await load(2026)).toEqual({ ...walks, errorMsg: '' });
    expect(store.getState().bookingActivity.detailData).toEqual([expect.objectContaining({ valid: true }), null]);
  }
  service.answer(`${YEAR}/2026`, status(500));
  expect(await load(2026)).toEqual({ ...walks, errorMsg: '取得資料失敗' });
  service.answer(`${YEAR}/2026`, [{ defineId: 1 }]);

  const release = service.hold(`${YEAR}/2026`);
  store.dispatch(actions.getBKActivityDataAction(2026));
  expect(await load(2025)).toMatchObject({ ids: [], resvYear: 2025 });
  release();
  expect(await load()).toMatchObject({ ids: [], resvYear: 2025, actIsLoading: false });
});

test('a list waits for one time-out of what its activities say, however many there are', async () => {
  const rows = Array.from({ length: 30 }, (_row, defineId) => ({ defineId }));
  const late = () => Promise.reject(new HttpError('timeout'));
  const { calls } = playService({
    'client/activity/availableAllActivityByGroup': rows,
    ...Object.fromEntries(rows.map(({ defineId }) => [`${CONTENT}/${defineId}`, late])),
  });
  const store = configureStore();
  store.dispatch(actions.getBKActivityListAction(false));
  await waitFor(() => expect(store.getState().bookingActivity.resvList).toHaveLength(30));
  expect(calls).toHaveLength(1 + 10);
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

test.each([
  [{}, 'SUCCESS'],
  ['ok', 'SUCCESS'],
  [[{ id: 7 }], 'SUCCESS'],
  [{ success: false }, 'FAILURE'],
  [{ msg: '名額已滿' }, 'FAILURE'],
  [null, 'FAILURE'],
])('the family is registered by any answer but a no: %j', async (answer, end) => {
  playService({ 'client/activity/registerFamily': answer });
  const { type } = await ask(configureStore(), actions.makeRegisterFamilyAction({ defineId: 1, list: [{}] }));
  expect(type).toBe(`MAKE_REGISTERFAMILY_${end}`);
});

test('an invitation is withdrawn where the service expects it', async () => {
  playService({ 'client/activity/doCancleInvite/7': null });
  const { type } = await ask(configureStore(), actions.cancelActivityInviteAction(7));
  expect(type).toBe('CANCEL_ACTIVITY_INVITE_SUCCESS');
});

test.each([
  [
    'searches for colleagues',
    'accountRelationship/findColleagues',
    () => actions.findColleaguesAction(colleagueQuery('x', 1, {})),
    'findColleaguesData',
  ],
  ['lists of the family', 'accountRelationship/dependents', actions.getRelationshipAction, 'familyData'],
] as const)('of two %s the later one counts, whichever answer comes first', async (_what, path, request, field) => {
  const named = (name: string) => [{ id: 1, accountId: name, name }];
  let release: () => void = () => undefined;
  const slow = new Promise<Response>((resolve) => {
    release = () => resolve(Response.json(named('first')));
  });
  const service = playService({ [path]: () => slow });
  const store = configureStore();
  store.dispatch(request());
  await settle();
  service.answer(path, named('second'));
  await ask(store, request());
  release();
  await settle();
  expect(JSON.stringify(store.getState().bookingActivity[field])).toContain('second');
});

const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never);

test('no other activity shows in the place of the one that was opened, and a refusal is told once', async () => {
  const named = (name: string) => ({ availableFlag: 'Y', actDefine: { name } });
  const service = playService({
    [`${CONTENT}/1`]: named('Walk'),
    [`${CONTENT}/2`]: named('Talk'),
    [SELF]: { success: false, msg: 'No place is left' },
  });
  const store = configureStore();
  await ask(store, actions.getBKActivityContentAction(1));
  const release = service.hold(`${CONTENT}/1`);
  store.dispatch(actions.getBKActivityContentAction(1));
  renderScreen(BookingActivityDetail, { store, params: { model: { id: 2 } } });
  expect(screen.queryByText('Walk')).toBeNull();
  await screen.findByText('Talk');
  release();
  await act(settle);
  expect(screen.queryByText('Walk')).toBeNull();

  press('本人');
  press('確認');
  await waitFor(() => expect(screen.getAllByText('No place is left')).toHaveLength(1));
  await waitFor(() => expect(service.count(`${CONTENT}/2`)).toBe(2));
  press('確認');
  expect(screen.queryByText('No place is left')).toBeNull();
  expect(service.count(SELF)).toBe(1);
});

test('after a time-out people read that nobody knows, and see then how the activity is by now', async () => {
  const content = { valid: true, availableFlag: true, actDefine: { name: 'Walk' } };
  const service = playService({ [`${CONTENT}/1`]: content, [SELF]: dropped });
  renderScreen(BookingActivityDetail, { params: { model: { id: 1 } } });
  await screen.findByText('Walk');
  press('本人');
  press('確認');
  await screen.findByText(/無法確定是否已送達/);
  service.answer(`${CONTENT}/1`, { ...content, actDefine: { name: 'Registered' } });
  press('確認');
  await screen.findByText('Registered');
});

test('whoever is ticked goes to the service whole, and stays ticked when it says no', async () => {
  const CHECK = 'client/activity/validateFamily';
  const FAMILY = 'accountRelationship/dependents';
  const RELATIONS = 'client/activity/relationshipCodes';
  const service = playService({
    [FAMILY]: status(500),
    [RELATIONS]: status(500),
    [CHECK]: { success: true, msg: 'Too young' },
  });
  renderScreen(ActivityFamily, { params: { model: { id: 501 } } });
  await screen.findByText('取得資料失敗');
  service.answer(FAMILY, [
    { id: 1, name: 'Ann', relationship: 'friend' },
    { id: 2, name: 'Bob', relationship: 'father', gender: 'M', birthday: '1960/01/02', phone: null },
  ]);
  press('再試一次');
  // Codes are no names: without these nobody can be registered.
  await waitFor(() => expect(service.count(RELATIONS)).toBe(1));
  await screen.findByText('取得資料失敗');
  expect(screen.queryByText(/father|Bob/)).toBeNull();
  service.answer(RELATIONS, { relationship: [{ key: 'father', name: 'Father' }] });
  press('再試一次');
  await screen.findByText('Father');
  fireEvent.press(screen.getByRole('checkbox', { name: 'Ann' }));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Bob' }));
  press('報名');
  await screen.findByText('Too young');
  press('確認');
  expect(screen.getByRole('checkbox', { name: 'Bob' })).toBeChecked();
  const [call] = service.calls.filter(({ path }) => path === CHECK);
  expect(call?.body).toMatchObject({
    defineId: 501,
    list: [
      { id: 1, relationship: 'friend', rDesc: 'friend' },
      { id: 2, name: 'Bob', phone: null, genderDesc: '男', rDesc: 'Father', selected: true, statusDesc: null },
    ],
  });
});

test('an activity without a readable start makes no year, and can be found all the same', async () => {
  const LIST = 'client/activity/availableAllActivityByGroup';
  playService({
    [LIST]: [
      { defineId: 1, actName: 'Walk', startDateString: '2027/01/02 09:00' },
      { defineId: 2, actName: 'Talk' },
    ],
    [`${CONTENT}/1`]: null,
    [`${CONTENT}/2`]: null,
  });
  renderScreen(BookingActivitySignUp);
  await screen.findByText('Walk');
  expect(screen.getByText('Talk')).toBeOnTheScreen();
  expect(screen.getAllByRole(TAB_ROLE, { name: /^\d{4}$/ })).toHaveLength(1);
});

test('a family member that is being changed in another section is changed from there on', async () => {
  const SAVE = 'accountRelationship/saveOrUpdate';
  const member = {
    id: 1,
    name: 'Ann',
    relationship: 'mother',
    gender: 'F',
    birthday: '',
    phone: '',
    email: '',
    govId: '',
  };
  const service = playService({
    'accountRelationship/dependents': [member],
    'client/activity/relationshipCodes': { relationship: [] },
    [SAVE]: 1,
  });
  const store = configureStore();
  await ask(store, actions.getRelationshipAction());
  const model = { data: member, relation: 'Mother' };
  const { leave, comeBack } = renderScreen(ActivityFamilyEdit, { store, params: { model } });
  await screen.findByDisplayValue('Ann');
  leave();
  const release = service.hold(SAVE);
  store.dispatch(actions.setRelationshipAction(setFamilyData({ ...member, name: 'Anna' }, member, null)));
  comeBack();
  release();
  await screen.findByDisplayValue('Anna');
});

test('whoever leaves a family member whose save is never answered is told, and finds in the list what became of it', async () => {
  const SAVE = 'accountRelationship/saveOrUpdate';
  const FAMILY = 'accountRelationship/dependents';
  const member = { id: 1, name: 'Ann', relationship: 'mother', gender: 'F', birthday: '1960/01/02' };
  const service = playService({
    [FAMILY]: [member],
    'client/activity/relationshipCodes': { relationship: [{ key: 'mother', name: 'Mother' }] },
    [SAVE]: status(503),
  });
  const store = configureStore();
  const form = renderScreen(ActivityFamilyEdit, { store, params: { model: { data: member, relation: 'Mother' } } });
  await screen.findByDisplayValue('Ann');
  const release = service.hold(SAVE);
  press('儲存');
  await waitFor(() => expect(service.count(SAVE)).toBe(1));
  form.leave();
  release();
  await screen.findByText('儲存失敗');
  form.unmount();

  renderScreen(ActivityFamily, { store, params: { model: { id: 501 } } });
  await screen.findByText('Ann');
  service.answer(FAMILY, [{ ...member, name: 'Anna' }]);
  await act(() => ask(store, actions.setRelationshipAction(setFamilyData({}, undefined, null))));
  await screen.findByText('Anna');
});
