import { waitFor } from '@testing-library/react-native';
import { updateLanguageCode } from '../../features/language/languageActions';
import { I18n } from '../../i18n/I18n';
import { ask } from '../../test/app';
import { page, playService } from '../../test/service';
import { AppGlobal } from '../../core/AppGlobal';
import { DatabaseClosed } from '../../core/database/DatabaseFile';
import { HttpError } from '../../core/http/HttpError';
import { currentSession } from '../../core/session';
import type { Action } from '../../core/store/Action';
import { configureStore } from './configureStore';
import { showNetInfo } from '../../core/store/netInfoActions';
import { resetReduxState } from '../../core/store/resetState';
import { hearAnswers } from '../../core/store/useRequest';

const LANGUAGE = 'api/setLanguageCode';
const service = playService({ [LANGUAGE]: {}, doLogout: {} });
const store = configureStore();
const { dispatch, getState } = store;

const refused = () => Object.assign(new HttpError('401', { status: 401 }), { session: currentSession() });
const failure = (payload: unknown): Action => ({ type: 'UPDATE_LANGUAGE_CODE_FAILURE', payload });

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  dispatch({ type: 'LOGOUT' });
  dispatch({ type: 'LOGOUT_SUCCESS' });
  dispatch({ type: 'CLOSE_NETWORK_ERROR' });
  AppGlobal.setToken('token');
  AppGlobal.connectedNetwork();
});

test.each([
  ['NetworkTimeout', 'Network.notConnectedServerMsg'],
  ['timeout', 'Network.timeout'],
  ['NetworkDisconnect', 'Network.notConnectedMsg'],
] as const)('%s shows the banner, which the next action takes down', (message, title) => {
  dispatch(failure(new HttpError(message)));
  expect(getState().network).toMatchObject({ isShowNetInfo: true, title: I18n.t(title) });
  expect(getState().language.state).toBe('UPDATE_LANGUAGE_CODE_FAILURE');
  dispatch({ type: 'COMPANY_LOGIN' });
  expect(getState().network.isShowNetInfo).toBe(false);
});

test('whoever saves health data on a full phone reads why they are not kept', () => {
  dispatch(failure(new DatabaseClosed(new Error('database or disk is full'))));
  expect(getState().network.title).toContain('儲存空間已滿');
});

test('an offline phone stays offline, whatever asks for the banner', () => {
  dispatch({ type: 'ALERT_NETWORK_ERROR', payload: { type: 'none' } });
  dispatch(showNetInfo());
  dispatch({ type: 'COMPANY_LOGIN' });
  expect(AppGlobal.isNetworkConnected).toBe(false);
  expect(getState().network.isShowNetInfo).toBe(true);
});

test('a refused token ends the session once, and no slice hears of the failure', () => {
  dispatch({ type: 'COMPANY_LOGIN' });
  const session = currentSession();
  const late = refused();
  dispatch(failure(refused()));
  expect(getState().auth).toMatchObject({ state: 'LOGOUT', isForcedLogout: true });
  expect(getState().language.state).toBeNull();
  expect(AppGlobal.token).toBe('');

  AppGlobal.setToken('of the next person');
  dispatch({ type: 'COMPANY_LOGIN' });
  dispatch(failure(late));
  expect(currentSession()).toBe(session + 1);
});

test('a token refused while somebody logs in forces nothing', () => {
  dispatch({ type: 'LOGIN_REQUEST', payload: {} });
  dispatch(failure(refused()));
  expect(getState().auth.state).toBe('LOGIN_REQUEST');
  expect(getState().language.state).toBe('UPDATE_LANGUAGE_CODE_FAILURE');
});

test('nothing that runs outlives the logout', async () => {
  const release = service.hold(LANGUAGE);
  dispatch(updateLanguageCode('en_US'));
  await waitFor(() => expect(service.count(LANGUAGE)).toBe(1));
  expect(getState().language.isLoading).toBe(true);
  const answered: unknown[] = [];
  const stop = hearAnswers(({ request }) => answered.push(request));
  dispatch({ type: 'LOGOUT' });
  release();
  expect(getState().language.isLoading).toBe(false);

  const next = updateLanguageCode('en_US');
  await ask(store, next);
  stop();
  expect(answered.every((request) => request === next)).toBe(true);
  expect(getState().language.state).toBe('UPDATE_LANGUAGE_CODE_SUCCESS');
});

test('a page in place of data is a failure', async () => {
  service.answer(LANGUAGE, page);
  expect(await ask(store, updateLanguageCode('en_US'))).toMatchObject({ type: 'UPDATE_LANGUAGE_CODE_FAILURE' });
});

test('single slices go back to their start', () => {
  dispatch(failure(new Error('x')));
  dispatch({ type: 'COMPANY_LOGIN' });
  resetReduxState(['language', 'no slice']);
  expect(getState().language.state).toBeNull();
  expect(getState().auth.state).toBe('COMPANY_LOGIN');

  const before = getState();
  resetReduxState('language' as unknown as string[]);
  expect(getState()).toBe(before);
});
