import { act, fireEvent, screen } from '@testing-library/react-native';
import { configureStore } from '../../app/store/configureStore';
import { restartApp } from '../../core/ports/restartApp';
import { renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { Language } from './screens/Language';

jest.mock('../../core/ports/restartApp', () => ({ restartApp: jest.fn() }));

const chinese = { languageCode: 'zh_TW', showName: '繁體中文' };
const english = { languageCode: 'en_US', showName: 'English' };

test.each([
  ['nothing', [], false],
  ['languages other than the one in use', [english], false],
  ['the one in use', [english, { ...chinese, device: true }], false],
  ['a choice that was saved after its screen was left', [{ ...english, device: true }, chinese], true],
])('with %s on offer there is something to save from the start: %s', (_case, languages, canSave) => {
  const store = configureStore();
  store.dispatch({ type: 'PRIVACY', languages });
  renderScreen(Language, { store });
  expect(screen.getByRole('button', { name: '儲存', disabled: !canSave })).toBeTruthy();
  if (languages.length === 0) return;
  fireEvent.press(screen.getByText('English'));
  screen.getByRole('button', { name: '儲存', disabled: false });
});

test('whoever has left before the choice is saved decides when the app starts anew', async () => {
  const service = playService({ 'api/setLanguageCode': {} });
  const release = service.hold('api/setLanguageCode');
  const store = configureStore();
  store.dispatch({ type: 'PRIVACY', languages: [{ ...chinese, device: true }, english] });
  const visit = renderScreen(Language, { store });
  fireEvent.press(screen.getByText('English'));
  fireEvent.press(screen.getByRole('button', { name: '儲存' }));
  fireEvent.press(screen.getByRole('button', { name: '確認' }));
  visit.unmount();
  act(release);
  renderScreen(Language, { store });
  await screen.findByText(/^請重新啟動/);
  expect(restartApp).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: '確認' }));
  expect(restartApp).toHaveBeenCalledTimes(1);
  await screen.findByRole('radio', { name: 'English', checked: true });
});
