import { fireEvent, screen } from '@testing-library/react-native';
import { configureStore } from '../../app/store/configureStore';
import { renderScreen } from '../../test/app';
import { Language } from './screens/Language';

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
