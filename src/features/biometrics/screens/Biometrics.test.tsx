import { fireEvent, screen } from '@testing-library/react-native';
import { I18n } from '../../../i18n/I18n';
import { renderScreen } from '../../../test/app';
import { playService, status } from '../../../test/service';
import { Biometrics } from './Biometrics';

jest.mock('../../../core/ports/biometrics', () => ({
  RNOzvinBiometrics: {
    isSensorAvailable: () => Promise.resolve({ available: true, biometryType: 'FaceID' }),
    biometricKeysExist: () => Promise.resolve({ keysExist: false }),
    createKeys: () => Promise.resolve({ publicKey: 'key' }),
    createSignature: () => Promise.resolve({ success: true, signature: 'signature' }),
  },
}));

test('an enrolment sends key and signature, and says when the service refuses them', async () => {
  const { calls } = playService({ 'api/authenticate/device/update': status(500) });
  renderScreen(Biometrics);
  fireEvent(await screen.findByRole('switch'), 'valueChange', true);
  expect(await screen.findByText(I18n.t('common.error_save'))).toBeOnTheScreen();
  expect(calls[0]?.body).toEqual({ type: 'FACE_ID', key: 'key', signatureData: 'signature' });
});
