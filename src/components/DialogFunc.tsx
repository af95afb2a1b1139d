import type { StyleProp, TextStyle } from 'react-native';
import { I18n } from '../i18n/I18n';
import { DialogBackdrop, DialogBox } from './DialogBox';
import { Overlay } from './Overlay';

interface Props {
  show?: boolean;
  title?: string;
  content?: string;
  buttonTxt?: string;
  cancelTxt?: string;
  showCancel?: boolean;
  confirmFun?: () => void;
  cancelFun?: () => void;
  contentStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

const nothing = () => {};

/** A question that has to be answered: it shows exactly while its owner says so, and back does not close it. */
export function DialogFunc({
  show = false,
  content = '',
  buttonTxt = I18n.t('common.confirm'),
  cancelTxt = I18n.t('common.cancel'),
  showCancel = false,
  confirmFun = nothing,
  cancelFun = nothing,
  ...look
}: Props) {
  if (!show) return null;
  return (
    <Overlay layer="question">
      <DialogBackdrop>
        <DialogBox
          {...look}
          content={content}
          cancel={showCancel ? { text: cancelTxt, onPress: cancelFun } : undefined}
          confirm={{ text: buttonTxt, onPress: confirmFun }}
        />
      </DialogBackdrop>
    </Overlay>
  );
}
