import { useEffect, useRef, useState } from 'react';
import { DialogBackdrop, DialogBox } from '../../../components/dialogs/DialogBox';
import { Overlay } from '../../../components/overlay/Overlay';
import { AppGlobal } from '../../../core/AppGlobal';
import { useSystemBack } from '../../../core/ports/systemBack';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { navigationService } from '../../../navigation/navigationService';

const isChanging = () => navigationService.getTopLevelNavigator()?.getCurrentRoute()?.name === 'EditPassword';

interface Props {
  /** While nobody can change the password yet, the question comes once; from then on it returns until that is done. */
  isStrict: boolean;
}

/** Sends whoever must change the password to do so, whichever screen the login has led to. */
export function PasswordQuestion({ isStrict }: Props) {
  const hasBegun = useRef(false);
  const [step, setStep] = useState<'asked' | 'changing' | null>(null);

  useAnswers(['HOME'], () => {
    hasBegun.current = AppGlobal.needUpdatePassword;
    if (hasBegun.current) setStep('asked');
  });
  useEffect(
    () =>
      navigationService.getTopLevelNavigator()?.addListener('state', () => {
        hasBegun.current &&= AppGlobal.isLoggedIn && AppGlobal.needUpdatePassword;
        if (!hasBegun.current) setStep(null);
        else if (isStrict) setStep(isChanging() ? 'changing' : 'asked');
      }),
    [isStrict],
  );
  useSystemBack(() => undefined, step === 'changing');

  if (step !== 'asked') return null;
  const change = () => {
    setStep(null);
    navigationService.navigate('EditPassword');
  };
  return (
    <Overlay>
      <DialogBackdrop>
        <DialogBox
          content={I18n.t('login.passwordNotStrong')}
          confirm={{ text: I18n.t('common.confirm'), onPress: change }}
        />
      </DialogBackdrop>
    </Overlay>
  );
}
