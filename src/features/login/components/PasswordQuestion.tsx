import { useEffect, useRef, useState } from 'react';
import { DialogBackdrop, DialogBox } from '../../../components/dialogs/DialogBox';
import { Overlay } from '../../../components/overlay/Overlay';
import { AppGlobal } from '../../../core/AppGlobal';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { navigationService } from '../../../navigation/navigationService';

const isChanging = () => navigationService.getTopLevelNavigator()?.getCurrentRoute()?.name === 'EditPassword';

/**
 * Sends whoever must change the password to do so, whichever screen the login has led to. The question returns until
 * that is done.
 */
export function PasswordQuestion() {
  const hasBegun = useRef(false);
  const [isAsked, setAsked] = useState(false);

  useAnswers(['HOME'], () => {
    hasBegun.current = AppGlobal.needUpdatePassword;
    setAsked(hasBegun.current);
  });
  useEffect(
    () =>
      navigationService.getTopLevelNavigator()?.addListener('state', () => {
        hasBegun.current &&= AppGlobal.isLoggedIn && AppGlobal.needUpdatePassword;
        setAsked(hasBegun.current && !isChanging());
      }),
    [],
  );

  if (!isAsked) return null;
  const change = () => {
    setAsked(false);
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
