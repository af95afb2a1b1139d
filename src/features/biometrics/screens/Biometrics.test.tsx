import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayHost } from '../../../components/overlay/OverlayHost';
import { configureStore } from '../../../core/store/configureStore';
import { I18n } from '../../../i18n/I18n';
import { Biometrics } from './Biometrics';

jest.mock('../../../navigation/useAppNavigation', () => ({ useAppNavigation: () => ({}) }));
jest.mock('../../../navigation/useHeader');
jest.mock('../../../core/ports/biometrics', () => ({
  RNOzvinBiometrics: {
    isSensorAvailable: () => Promise.resolve({ available: true, biometryType: 'FaceID' }),
    biometricKeysExist: () => Promise.resolve({ keysExist: false }),
    createKeys: () => Promise.resolve({ publicKey: 'key' }),
    createSignature: () => Promise.resolve({ success: true, signature: 'signature' }),
  },
}));

test('an enrolment sends key and signature, and says when the service refuses them', async () => {
  const fetched = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('', { status: 500 }));
  render(
    <Provider store={configureStore()}>
      <OverlayHost>
        <Biometrics />
      </OverlayHost>
    </Provider>,
  );
  fireEvent(await screen.findByRole('switch'), 'valueChange', true);
  expect(await screen.findByText(I18n.t('common.error_save'))).toBeOnTheScreen();
  expect(fetched.mock.calls[0]?.[1]?.body).toBe('{"type":"FACE_ID","key":"key","signatureData":"signature"}');
});
