import { useEffect } from 'react';
import { Dialog } from '../../components/dialogs/Dialog';
import { DialogFunc } from '../../components/dialogs/DialogFunc';
import { InProgressTip } from '../../components/dialogs/InProgressTip';
import { NavBarToast } from '../../components/banners/NavBarToast';
import { NotificationToast } from '../../components/banners/NotificationToast';
import { alerts } from '../../components/dialogs/showAlert';
import { VersionDialog } from '../../components/dialogs/VersionDialog';
import { closeBiometricsTip, forwardToBiometricsPage, updateReconfirmSyncFlag } from '../../features/login/authActions';
import { PasswordQuestion } from '../../features/login/components/PasswordQuestion';
import { SyncQuestion } from '../../features/login/components/SyncQuestion';
import { I18n } from '../../i18n/I18n';
import { PHONE_OS } from '../../core/deviceConstants';
import { appStore } from '../../core/ports/appStore';
import { endedSession } from '../../core/session';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { usePushMessages } from './usePushMessages';
import type { useVersionCheck } from './useVersionCheck';

/** What may lie over any screen, from the lowest to the highest. */
export function AppOverlays({ version }: { version: ReturnType<typeof useVersionCheck> }) {
  const dispatch = useAppDispatch();
  const uploading = useAppSelector(({ global }) => global.uploadingInProgress);
  const isShowBiometricsTip = useAppSelector(({ auth }) => auth.isShowBiometricsTip);
  const isShowChangeBiometricsTip = useAppSelector(({ auth }) => auth.isShowChangeBiometricsTip);
  const isShowIOTDialog = useAppSelector(({ auth }) => auth.isShowIOTDialog);
  const { shown, doOpenNotification } = usePushMessages();
  // What one person was asked is not for whoever comes next: a press would send it in their name.
  const session = useAppSelector(endedSession);
  useEffect(() => () => alerts.set([]), [session]);
  const answerSync = (flag: boolean) => () => dispatch(updateReconfirmSyncFlag(flag));

  return (
    <>
      <InProgressTip
        isShowTip={uploading !== ''}
        tipMsg={I18n.t(
          uploading === 'uploading'
            ? 'healthBook.mhbfile.uploadingInProgress'
            : 'healthBook.mhbfile.fileCreateInProgress',
        )}
      />
      {shown && <NotificationToast show content={shown.body} notification={shown} onPress={doOpenNotification} />}
      <NavBarToast
        isShowToast={isShowBiometricsTip || isShowChangeBiometricsTip}
        isError={false}
        isFullScreen
        tipMsg={I18n.t(isShowChangeBiometricsTip ? 'biometrics.changeToast' : 'biometrics.toast')}
        onClose={() => dispatch(closeBiometricsTip())}
        onPress={() => dispatch(forwardToBiometricsPage())}
      />
      <VersionDialog
        show={version.isUpdateNeeded}
        hideCancelButton
        content={I18n.t('versionCheck.message')}
        confirmFun={() => {
          version.closeUpdate();
          void appStore.open();
        }}
      />
      <DialogFunc
        show={isShowIOTDialog}
        content={I18n.t(PHONE_OS === 'ios' ? 'login.iotAlert.ios' : 'login.iotAlert.android')}
        showCancel
        cancelTxt={I18n.t('login.alertNo')}
        buttonTxt={I18n.t('login.alertYes')}
        cancelFun={answerSync(false)}
        confirmFun={answerSync(true)}
      />
      <SyncQuestion />
      <PasswordQuestion />
      <Dialog
        show={version.updateMessage !== ''}
        content={version.updateMessage}
        contentStyle={{ textAlign: 'left' }}
      />
    </>
  );
}
