import { Dialog } from '../../../components/dialogs/Dialog';
import { showAlert } from '../../../components/dialogs/showAlert';
import { PHONE_OS } from '../../../core/deviceConstants';
import { getActivityRecognitionPermission } from '../../../core/ports/activityPermission';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { updateSyncFlag } from '../authActions';

/** Asks a new account on this phone whether its health data may be synced, whichever screen the login began on. */
export function SyncQuestion() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isAsked = useAppSelector(({ auth }) => auth.state === 'TRIGGER_IOT_ALERT');

  const answer = (isIot: boolean) => {
    const { storageData, policyUrl, privacyStatus } = getState().auth;
    if (storageData) dispatch(updateSyncFlag({ isIot, policyUrl, privacyStatus, storageData }));
  };
  const skipIot = () => answer(false);
  const iotSync = () => answer(true);
  const iotPermission = async () => {
    if (await getActivityRecognitionPermission()) return iotSync();
    showAlert({
      content: I18n.t('login.iotAlert.syncFailed'),
      buttons: [{ text: I18n.t('common.confirm2'), onPress: skipIot }],
    });
  };

  return (
    <Dialog
      show={isAsked}
      content={I18n.t(PHONE_OS === 'ios' ? 'login.iotAlert.ios' : 'login.iotAlert.android')}
      showCancel
      cancelTxt={I18n.t('login.alertNo')}
      buttonTxt={I18n.t('login.alertYes')}
      cancelFun={skipIot}
      confirmFun={() => void iotPermission()}
    />
  );
}
