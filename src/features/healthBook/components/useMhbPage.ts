import { useEffect } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { PHONE_OS, USER_DEVICE } from '../../../core/deviceConstants';
import { MhbBridge } from '../../../core/ports/mhbBridge';
import { I18n } from '../../../i18n/I18n';

/** The kit of the insurance doesn't run on Android 5. */
export const isPhoneTooOld = () => PHONE_OS === 'android' && (USER_DEVICE.osVersion ?? '').startsWith('5.');

// The list lies under the page of the application, and both listen.
const screens: object[] = [];

const tell = (code: string) =>
  showAlert({
    content: I18n.find(`healthBook.mhbfile.uploadFailedReason${code}`, code),
    buttons: [{ text: I18n.t('healthBook.mhbfile.uploadFailedAlertConfirm') }],
  });

/** Says why the insurance's screen has failed, once, however many screens listen. */
export function useMhbFailures() {
  useEffect(() => {
    const screen = {};
    screens.push(screen);
    const subscription = MhbBridge.getEventEmitter().addListener('onMHBScreenFailured', (code) => {
      if (screens.at(-1) === screen) tell(code);
    });
    return () => {
      screens.splice(screens.indexOf(screen), 1);
      subscription.remove();
    };
  }, []);
}
