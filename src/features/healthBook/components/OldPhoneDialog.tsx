/*
 * Shows a fixed notice in which confirming and cancelling both end in onClose; the caller has to
 * turn show off there.
 */
import { Dialog } from '../../../components/dialogs/Dialog';
import { I18n } from '../../../i18n/I18n';

interface Props {
  show: boolean;
  onClose: () => void;
}

/** Android 5 can't take the passbook itself; the websites can. */
export const OldPhoneDialog = ({ show, onClose }: Props) => (
  <Dialog
    show={show}
    title={I18n.t('healthBook.mhbfile.invalidSystemVersionTitle')}
    content={I18n.t('healthBook.mhbfile.invalidSystemVersionDesc')}
    confirmFun={onClose}
    cancelFun={onClose}
  />
);
