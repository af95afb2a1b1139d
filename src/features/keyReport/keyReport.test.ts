import { AppGlobal } from '../../core/AppGlobal';
import type { Action } from '../../core/store/Action';
import { configureStore } from '../../app/store/configureStore';
import { hearAnswers } from '../../core/store/useRequest';
import { I18n } from '../../i18n/I18n';
import { ask } from '../../test/app';
import { dropped, playService, status } from '../../test/service';
import * as actions from './keyReportActions';

const reportOn = (keyCode: string) => ({ hra: { hraResults: [{ keyCode }] } });
const RUN = 'api/hraapi';
const service = playService({
  [`${RUN}/getnewLastRunPreHRAReport/HRA/stroke`]: reportOn('stroke'),
  [`${RUN}/getnewLastRunPreHRAReport/HRA/ACS`]: reportOn('ACS'),
  [`${RUN}/getnewLastRunPreHRAReport/HRA/Brain`]: null,
  'api/km/search/keyReport/stroke': [],
  'api/km/search/keyReport/ACS': { data: { content: [{ id: 7, title: '護心' }] } },
  'api/km/search/keyReport/Brain': null,
  [`${RUN}/startHraEngineForAPPOverview/PRE/stroke`]: { status: 'STARTED' },
  [`${RUN}/overview/runId`]: { runId: 'R1' },
  [`${RUN}/getPreHRAReport/PRE/R1/stroke`]: reportOn('stroke'),
});
const store = configureStore();
const keyReport = () => store.getState().keyReport;

/** Runs the engine, and gives the action that ends the run. */
const assess = (keyCode = 'stroke') =>
  new Promise<Action>((resolve) => {
    const request = actions.startHraEngineForAPPOverviewAction(keyCode);
    const stop = hearAnswers((answer) => {
      if (answer.request !== request || answer.type.endsWith('_REQUEST')) return;
      stop();
      resolve(answer);
    });
    store.dispatch(request);
  });

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch({ type: 'LOGOUT' });
});

test('the organ on show is the one asked for last, however late an answer comes', async () => {
  const answerStroke = service.hold(`${RUN}/getnewLastRunPreHRAReport/HRA/stroke`);
  store.dispatch(actions.getLastRunPreHRAReportAction('HRA', 'stroke', true));
  const answerACS = service.hold(`${RUN}/getnewLastRunPreHRAReport/HRA/ACS`);
  const second = ask(store, actions.getLastRunPreHRAReportAction('HRA', 'ACS', true));
  answerStroke();
  await ask(store, actions.initSurveyPageAction('stroke'));
  expect(keyReport()).toMatchObject({ isLoadingDetail: true, preHRAReport: null, keyCode: null });
  answerACS();
  await second;
  expect(keyReport()).toMatchObject({ isLoadingDetail: false, keyCode: 'ACS', articles: [{ id: 7 }] });
});

test('an organ without a report and without articles is no failure', async () => {
  await ask(store, actions.getLastRunPreHRAReportAction('HRA', 'Brain', true));
  expect(keyReport()).toMatchObject({ state: null, isLoadingDetail: false, preHRAReport: null, articles: [] });
});

test('whoever has been shown a report starts at home again; an empty list changes nothing', async () => {
  const latest = 'api/keyreport/newfindAllLatestKeyReport/HRA';
  service.answer(latest, []);
  await ask(store, actions.findAllLatestKeyReportAction('HRA'));
  expect([keyReport().allLatestKeyReportMap, AppGlobal.isKeyreport]).toEqual([null, undefined]);

  service.answer(latest, [{ keyCode: 'ACS', severity: 'INFO' }, {}, { keyCode: 'ACS', severity: 'WARN' }]);
  await ask(store, actions.findAllLatestKeyReportAction('HRA'));
  service.answer(latest, []);
  await ask(store, actions.findAllLatestKeyReportAction('HRA'));
  expect(keyReport().allLatestKeyReportMap).toMatchObject({ ACS: { severity: 'WARN' } });
  expect(AppGlobal.isKeyreport).toBe(1);
});

test('a run goes on under the last id that it was told, until the engine says that it has finished', async () => {
  const states = [{}, { running: null }, { running: '' }, { running: true, runId: null }, { running: 'N' }];
  service.answer(`${RUN}/getEngineStatus/R1`, () => Response.json(states.shift()));
  expect((await assess()).type).toBe('GET_PRE_HRA_REPORT__KEY_REPORT_SUCCESS');
  expect(states).toEqual([]);
  expect(keyReport()).toMatchObject({ isLoadingSurvey: false, preHRAReport: reportOn('stroke') });
});

test.each([
  ['startHraEngineForAPPOverview/PRE/stroke', null, 'START_HRA_ENGINE_FOR_APP_OVERVIEW__KEY_REPORT_FAILURE'],
  ['overview/runId', {}, 'OVERVIEW_RUN_ID__KEY_REPORT_FAILURE'],
  ['getEngineStatus/R1', status(500), 'GET_ENGINE_STATUS__KEY_REPORT_FAILURE'],
  ['getPreHRAReport/PRE/R1/stroke', dropped, 'GET_PRE_HRA_REPORT__KEY_REPORT_FAILURE'],
])('a run ends when %s gives no answer', async (path, reply, type) => {
  const faulty = playService({
    [`${RUN}/startHraEngineForAPPOverview/PRE/stroke`]: {},
    [`${RUN}/overview/runId`]: { runId: 'R1' },
    [`${RUN}/getEngineStatus/R1`]: { running: false },
    [`${RUN}/${path}`]: reply,
  });
  expect((await assess()).type).toBe(type);
  expect(keyReport()).toMatchObject({ state: type, isLoadingSurvey: false, errorMsg: '' });
  expect(faulty.calls.at(-1)?.path).toBe(`${RUN}/${path}`);
});

test('a run over answers that were stored late leaves the one that people wait for alone', async () => {
  playService({
    [`${RUN}/startHraEngineForAPPOverview/PRE/allergy`]: {},
    [`${RUN}/startHraEngineForAPPOverview/PRE/stroke`]: {},
    [`${RUN}/overview/runId`]: { runId: 'R1' },
    [`${RUN}/getEngineStatus/R1`]: { running: false },
    [`${RUN}/getPreHRAReport/PRE/R1/allergy`]: reportOn('allergy'),
    [`${RUN}/getPreHRAReport/PRE/R1/stroke`]: reportOn('stroke'),
  });
  const ends = await Promise.all([assess('allergy'), assess('stroke')]);
  expect(ends).toMatchObject([{ payload: reportOn('allergy') }, { payload: reportOn('stroke') }]);
});

test.each(['KEY_REPORT_SURVEY', 'LOGOUT'] as const)('%s ends a run that never finishes', async (type) => {
  const asked = new Promise<ReturnType<typeof playService>>((resolve) => {
    let questions = 0;
    const endless = playService({
      [`${RUN}/startHraEngineForAPPOverview/PRE/stroke`]: {},
      [`${RUN}/overview/runId`]: { runId: 'R1' },
      [`${RUN}/getEngineStatus/R1`]: () => {
        if (++questions === 5) resolve(endless);
        return Response.json({ running: true });
      },
      'api/keyreport/newfindAllLatestKeyReport/HRA': [],
    });
  });
  void assess();
  const service = await asked;
  store.dispatch({ type });
  const questions = service.count(`${RUN}/getEngineStatus/R1`);
  for (let turn = 0; turn < 3; turn++) await ask(store, actions.findAllLatestKeyReportAction('HRA'));
  expect(service.count(`${RUN}/getEngineStatus/R1`)).toBe(questions);
  expect(keyReport().isLoadingSurvey).toBe(false);
});

test.each([
  ['tells people', status(500), I18n.t('keyReportSurvey.submitWarn')],
  ['leaves a lost connection to the banner', dropped, ''],
])('a failed save %s', async (_case, reply, errorMsg) => {
  const { calls } = playService({ 'client/questionnaire/createQuestionnaire': reply });
  const form = { dnoteId: 'D1', version: 2, finished: '1', recordFrom: 'KeyReport', answer: {}, property: {} } as const;
  await ask(store, actions.createQuestionnaireAction(form));
  expect(calls.map(({ body }) => body)).toEqual([form]);
  expect(keyReport()).toMatchObject({ isLoadingSurvey: false, errorMsg });
});
