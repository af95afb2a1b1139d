import { screen } from '@testing-library/react-native';
import { renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import { PersonalProfile } from './screens/PersonalProfile';

test('a profile that cannot be had leaves the way to the password open', async () => {
  playService({ 'api/getUserInfo': status(500) });
  renderScreen(PersonalProfile);
  await screen.findByRole('button', { name: '再試一次' });
  screen.getByRole('button', { name: '密碼更改' });
});
