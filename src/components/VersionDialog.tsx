import { I18n } from '../i18n/I18n';
import { DialogBackdrop, DialogBox } from './DialogBox';
import { Overlay } from './Overlay';

interface Props {
  show?: boolean;
  hideCancelButton?: boolean;
  content?: string;
  buttonTxt?: string;
  cancelTxt?: string;
  confirmFun?: () => void;
  cancelFun?: () => void;
}

const nothing = () => {};

/** Asks for an update while its owner says so. Back goes to the screen below. */
export function VersionDialog({
  show = false,
  hideCancelButton = false,
  content = '',
  buttonTxt = I18n.t('common.confirm'),
  cancelTxt = I18n.t('common.cancel'),
  confirmFun = nothing,
  cancelFun = nothing,
}: Props) {
  if (!show) return null;
  return (
    <Overlay layer="update" letsBackThrough>
      <DialogBackdrop>
        <DialogBox
          content={content}
          cancel={hideCancelButton ? undefined : { text: cancelTxt, onPress: cancelFun }}
          confirm={{ text: buttonTxt, onPress: confirmFun }}
          hasLine
        />
      </DialogBackdrop>
    </Overlay>
  );
}
