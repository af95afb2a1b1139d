import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { configureStore } from '../../app/store/configureStore';
import { I18n } from '../../i18n/I18n';
import { spoken } from '../../i18n/spokenNames';
import { ask, renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import { getBasicOrgans, getHealthReport, getHealthReportContent, getItemValues } from './healthReportActions';
import { getReportOthers } from './healthReportService';
import { HealthReport } from './screens/HealthReport';
import { Hra } from './screens/Hra';
import { OrganSelector } from './screens/OrganSelector';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const reports = [
  { id: 2, checkDate: '2026-11-12', fileName: 'a.pdf||1', hraFlag: 'false' },
  { id: 1, checkDate: '2025-11-14', fileName: null },
];
const row = (checkItemId: string) => ({ checkItemId, hraFlag: true });

const open = (more: Record<string, unknown> = {}) => {
  const service = playService({
    'api/chkReport/reportList': reports,
    'api/healthReport/reportContent/2': [row('GLU'), row('LDL')],
    'api/healthReport/reportOthers/2': { dicomList: [{ studyUID: '1.2' }] },
    'api/healthReport/reportContent/1': [],
    'api/healthReport/reportOthers/1': {},
    ...more,
  });
  const store = configureStore();
  const slice = () => store.getState().healthReport;
  const release = service.hold('api/healthReport/reportOthers/2');
  store.dispatch(getHealthReport());
  return { service, store, slice, release };
};
const settled = async (more?: Record<string, unknown>) => {
  const given = open(more);
  given.release();
  await waitFor(() => expect(given.slice().isLoading).toBe(false));
  return given;
};

test('the first report opens by itself, and loading ends once all of it is there', async () => {
  const { slice, release } = open();
  await waitFor(() => expect(slice().state).toBe('GET_REPORT_SUCCESS'));
  expect(slice()).toMatchObject({ isExistReports: true, isLoading: true });
  release();
  await waitFor(() => expect(slice().isLoading).toBe(false));
  expect(slice()).toMatchObject({
    selectedReport: { id: '2', hraFlag: true },
    reportContentItems: [{ checkItemId: 'GLU' }, { checkItemId: 'LDL' }],
    isEmptyContent: false,
    dicomList: [{ studyUID: '1.2' }],
    attachments: [{ label: 'a.pdf', key: '1' }],
  });
});

test('a report that was asked for before never takes the place of a later one', async () => {
  const { store, slice, release } = open();
  await waitFor(() => expect(slice().state).toBe('GET_REPORT_SUCCESS'));
  const [, older] = slice().reports;
  if (!older) throw new Error('There is no older report');
  await ask(store, getHealthReportContent(older));
  release();
  // These answers come after the one that was held back.
  for (let turn = 0; turn < 3; turn++) await getReportOthers('2');
  expect(slice().selectedReport?.id).toBe('1');
});

test('no reports, and a list that fails, load no content', async () => {
  for (const answer of [[], status(500), null]) {
    const { service, slice } = await settled({ 'api/chkReport/reportList': answer });
    expect(slice()).toMatchObject({ reports: [], isExistReports: false });
    expect(service.calls).toHaveLength(1);
  }
});

test('a filter asks for organs and abnormal values, and leaves the whole content at hand', async () => {
  const { service, store, slice } = await settled({
    'api/healthReport/reportContent/2/3,7,_Other/false': [row('LDL')],
    'api/healthReport/reportContent/2/NA/true': [{ hraFlag: true }],
  });
  const report = slice().selectedReport;
  if (!report) throw new Error('No report is selected');
  await ask(store, getHealthReportContent(report, true, '3,7,_Other', false));
  expect(slice()).toMatchObject({ isFilterReport: true, checkOrgans: '3,7,_Other', isEmptyContent: false });
  expect([slice().reportContentItems.length, slice().reportContentItemsAll.length]).toEqual([1, 2]);
  await ask(store, getHealthReportContent(report, true, 'NA', true));
  expect(slice()).toMatchObject({ isEmptyContent: true, abnormalOnly: true });

  service.answer('api/healthReport/reportOthers/2', status(500));
  await ask(store, getHealthReportContent(report));
  expect(slice()).toMatchObject({ isFilterReport: true, abnormalOnly: true, isLoading: false });
});

test('the filter of an earlier visit counts no more once the reports could not be loaded anew', async () => {
  const { service, store, slice } = await settled({
    'api/healthReport/reportContent/2/NA/true': [row('LDL')],
  });
  await ask(store, getHealthReportContent(slice().selectedReport!, true, 'NA', true));
  service.answer('api/healthReport/reportContent/2', status(500));
  renderScreen(HealthReport, { store });
  await screen.findByText(I18n.t('common.error_getData'));
  fireEvent.press(screen.getByText(/2025\/11\/14/));
  await waitFor(() => expect(slice()).toMatchObject({ selectedReport: { id: '1' }, isFilterReport: false }));
});

test('a filter that is confirmed after the list has failed does not say that there are no reports', async () => {
  const { service, store, slice } = await settled({
    'api/healthReport/reportContent/2/NA/true': [{ ...row('LDL'), itemName: 'Cholesterol' }],
  });
  service.answer('api/chkReport/reportList', status(500));
  renderScreen(HealthReport, { store });
  await screen.findByText(I18n.t('common.error_getData'));
  await act(() => ask(store, getHealthReportContent(slice().selectedReport!, true, 'NA', true)));
  expect(screen.getByText(I18n.t('common.error_getData'))).toBeOnTheScreen();
});

test('a filter that is confirmed while the list is read anew shows its report among the others', async () => {
  const { service, store, slice } = await settled({
    'api/healthReport/reportContent/2/NA/true': [{ ...row('LDL'), itemName: 'Cholesterol' }],
  });
  const release = service.hold('api/chkReport/reportList');
  renderScreen(HealthReport, { store });
  await act(() => ask(store, getHealthReportContent(slice().selectedReport!, true, 'NA', true)));
  release();
  await screen.findByText('Cholesterol');
  expect(screen.getByText(/2025\/11\/14/)).toBeOnTheScreen();
});

test('screen readers say which value is abnormal, which others see by its colour', async () => {
  const { store } = await settled({
    'api/healthReport/reportContent/2': [{ ...row('GLU'), item_value_txt: '108', unit: 'mg/dL', outlier_id: 'N' }],
  });
  renderScreen(HealthReport, { store });
  expect(await screen.findByLabelText(`${spoken('abnormal')} 108 mg/dL`)).toBeOnTheScreen();
});

test('a report without rows is empty and keeps what the list says about its assessment', async () => {
  const { store, slice } = await settled();
  const [, older] = slice().reports;
  if (!older) throw new Error('There is no older report');
  await ask(store, getHealthReportContent({ ...older, hraFlag: true }, false, '3', true));
  expect(slice()).toMatchObject({ isEmptyContent: true, dicomList: [], isExistAttachments: false, checkOrgans: '' });
  expect(slice().selectedReport).toMatchObject({ id: '1', hraFlag: true });
});

test('what belongs to no organ can be chosen too', async () => {
  const { store, slice } = await settled({ 'api/healthReport/basicOrgan': [{ id: 3, organ_name: 'Heart', seq: 1 }] });
  await ask(store, getBasicOrgans());
  expect(slice().basicOrganItems).toMatchObject([
    { id: '3', organ_name: 'Heart', checked: false },
    { id: '_Other', seq: 999, checked: false },
  ]);
});

test('each answer brings a new list of values, without what is no number', async () => {
  const values = [
    { id: 'GLU', date: '2025-11-14', value: '99' },
    { id: 'GLU', date: '2026-11-12', value: 'hemolysis' },
  ];
  const { store, slice } = await settled({ 'api/healthReport/itemValueList/GLU': values });
  await ask(store, getItemValues('GLU'));
  const first = slice().itemValueList;
  expect(first).toMatchObject([{ value: 99 }]);
  await ask(store, getItemValues('GLU'));
  expect(slice().itemValueList).not.toBe(first);
});

describe('whoever has looked at something else', () => {
  const report = { id: '1', checkDate: '2025-11-14', formName: 'Checkup', hospitalName: 'Clinic', hraFlag: false };
  const pathsOf = ({ calls }: ReturnType<typeof playService>, start: string) =>
    calls.map(({ path }) => path).filter((path) => path.startsWith(start));

  test('finds the assessment that was begun, and starts no other one', async () => {
    const { service, store } = await settled();
    const { leave, comeBack } = renderScreen(Hra, { store, params: { report } });
    leave();
    comeBack();
    const start = 'api/hraapi/startHraEngine/1';
    await waitFor(() => expect(pathsOf(service, 'api/hraapi').slice(0, 2)).toEqual([start, 'api/hraapi/runId/1']));
    expect(service.count(start)).toBe(1);
  });

  test('filters the report from which they came', async () => {
    const { service, store, slice } = await settled();
    expect(slice().selectedReport?.id).toBe('2');
    const { leave, comeBack } = renderScreen(OrganSelector, { store, params: { report } });
    leave();
    comeBack();
    fireEvent.press(await screen.findByRole('checkbox', { name: '僅顯示異常' }));
    fireEvent.press(screen.getByRole('button', { name: '確定' }));
    await waitFor(() => expect(pathsOf(service, 'api/healthReport/reportContent/1/')).toHaveLength(1));
  });
});

test.each([[[]], [{}], [{ dicomList: null }], [{ dicomList: [null] }]])(
  'a report opens without images, which the service says by %j',
  async (answer) => {
    const { slice } = await settled({ 'api/healthReport/reportOthers/2': answer });
    expect(slice()).toMatchObject({ isEmptyContent: false, dicomList: [] });
  },
);
