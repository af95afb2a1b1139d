import { act, fireEvent, waitFor } from '@testing-library/react-native';
import { configureStore } from '../../app/store/configureStore';
import { alerts } from '../../components/dialogs/showAlert';
import { I18n } from '../../i18n/I18n';
import { ask, renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import * as actions from './pregnancyActions';
import type { MaternalNotice, MaternalQuestionnaireAnswer } from './pregnancyService';
import { findReport, informTypesOf } from './reports';
import { PregnancyAdd } from './screens/PregnancyAdd';
import { PregnancyDetail } from './screens/PregnancyDetail';

const FORMS = 'client/pregnancy/getQuestionnaireList';
const ADD = 'client/pregnancy/insertMaternalPregnancy';
const TYPES = [{ key: 'MatInfType01', label: '妊娠' }];

beforeEach(() => alerts.set([]));

const open = async (answers: Record<string, unknown> = {}) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const service = playService({
    'client/pregnancy/getPregnancyList': [
      { seqNo: 1, informDate: 1_600_000_000_000, informType: 'MatInfType01' },
      { seqNo: 2, informDate: 1_700_000_000_000, informType: 'MatInfType01' },
      { seqNo: 3, informDate: 1_500_000_000_000, informType: 'MatInfType01' },
    ],
    [`${FORMS}/1`]: [{ id: 11 }],
    [`${FORMS}/2`]: [{ id: 21 }],
    [`${FORMS}/3`]: null,
    ...answers,
  });
  const store = configureStore();
  const slice = () => store.getState().pregnancy;
  /** The number of the report on show, and those of its forms. */
  const shown = () => [slice().selectData.seqNo, ...slice().questionnaireItems.map(({ id }) => id)];
  const search = (seqNo: number) => {
    const report = findReport(slice().pregnancyList, seqNo);
    if (!report) throw new Error(`There is no report ${seqNo}`);
    const { informDate } = report;
    return actions.getPregnancyQuestionnaireList(seqNo, informDate, report, informTypesOf([report], informDate));
  };
  store.dispatch(actions.getPregnancyList(TYPES));
  await waitFor(() => expect(slice().isLoadingDetail).toBe(false));
  return { service, store, slice, shown, search };
};

test('another report comes on show together with its forms, or not at all', async () => {
  const { service, store, slice, shown, search } = await open();
  expect(shown()).toEqual([2, 21]);

  service.answer(`${FORMS}/1`, status(500));
  await ask(store, search(1));
  expect(shown()).toEqual([2, 21]);
  expect(slice()).toMatchObject({ seqNo: 2, isLoadingDetail: false, errorMsg: I18n.t('pregnancy.error.fail') });

  service.answer(`${FORMS}/1`, [{ id: 11 }]);
  const release = service.hold(`${FORMS}/1`);
  store.dispatch(search(1));
  await ask(store, search(3));
  release();
  await ask(store, actions.getMaternalRegulation());
  expect(shown()).toEqual([3]);
  expect(slice()).toMatchObject({
    seqNo: 3,
    searchInformDate: 1_500_000_000_000,
    errorMsg: I18n.t('pregnancy.error.fail'),
  });
});

test('without a report nothing is asked about one', async () => {
  const { service, slice } = await open({ 'client/pregnancy/getPregnancyList': [] });
  expect(slice()).toMatchObject({ state: 'GET_PREGNANCY_EMPTY_LIST_SUCCESS', seqNo: null });
  expect(service.calls).toHaveLength(1);
});

test.each([
  [null, 'pregnancy.error.exist'],
  [0, 'pregnancy.error.exist'],
  ['', 'pregnancy.error.exist'],
  [status(500), 'pregnancy.error.submit'],
] as const)('a new report that is answered with %p is not filed', async (answer, key) => {
  const { store, slice } = await open({ [ADD]: answer });
  await ask(store, actions.addMaternalPregnancy({} as MaternalNotice, 0));
  expect(slice()).toMatchObject({ state: 'ADD_MATERNAL_PREGNANCY_FAILURE', seqNo: 2, errorMsg: I18n.t(key) });
});

test('the report that people have searched stays on show when a form of it or another report is not answered', async () => {
  const { service, store, shown, search } = await open({
    'client/pregnancy/createQuestionnaire': status(503),
    [ADD]: status(503),
  });
  const { findByText, getByText, cover, comeBack } = renderScreen(PregnancyDetail, { store });
  await findByText('最新通報資料');
  await act(() => ask(store, search(1)));
  cover();
  await act(() => ask(store, actions.addPregnancyQuestionnaire({} as MaternalQuestionnaireAnswer)));
  service.answer(`${FORMS}/1`, [{ id: 11 }, { id: 12 }]);
  comeBack();
  await waitFor(() => expect(shown()).toEqual([1, 11, 12]));

  cover();
  await act(() => ask(store, actions.addMaternalPregnancy({} as MaternalNotice, 0)));
  service.answer('client/pregnancy/getPregnancyList', status(500));
  comeBack();
  await waitFor(() => expect(alerts.get()).toMatchObject([{ content: I18n.t('pregnancy.error.fail') }]));
  getByText('最新通報資料', { includeHiddenElements: true });
});

test('a report whose answer got lost is on show all the same, and whoever has left its form is told', async () => {
  const LIST = 'client/pregnancy/getPregnancyList';
  const service = playService({
    'client/pregnancy/getMatRegulation': { matInfTypeList: [{ groupCode: 'Other', groupName: 'Other' }] },
    [LIST]: [],
    [`${FORMS}/1`]: [],
    [ADD]: status(503),
  });
  const store = configureStore();
  await ask(store, actions.getMaternalRegulation());
  const { findByText } = renderScreen(PregnancyDetail, { store });
  await findByText('目前沒有任何通報紀錄');
  const form = renderScreen(PregnancyAdd, { store });
  for (const name of ['公司電話', '主管姓名', '主管公司電話']) fireEvent.changeText(form.getByLabelText(name), '2108');
  for (const name of ['主管公司e-Mail', '同仁e-Mail']) fireEvent.changeText(form.getByLabelText(name), 'a@b.example');
  service.answer(LIST, [{ seqNo: 1, informDate: 1_600_000_000_000, informType: 'MatInfType01' }]);
  fireEvent.press(form.getByText('完成'));
  await findByText('最新通報資料', { includeHiddenElements: true });
  expect(alerts.get()).toMatchObject([{ content: '通報失敗' }]);
});

test('nobody reads that there is no report where their first one may be there, but the reports cannot be read', async () => {
  const LIST = 'client/pregnancy/getPregnancyList';
  const service = playService({ [LIST]: [], [ADD]: status(503) });
  const { findByText, store, cover, comeBack } = renderScreen(PregnancyDetail);
  await findByText('目前沒有任何通報紀錄');
  cover();
  await act(() => ask(store, actions.addMaternalPregnancy({} as MaternalNotice, 0)));
  service.answer(LIST, status(500));
  comeBack();
  await findByText('再試一次');
});
