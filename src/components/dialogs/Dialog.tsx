import { Children, type ReactNode, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { DialogBackdrop, DialogBox } from './DialogBox';
import { Overlay } from '../overlay/Overlay';

interface Props<Payload> {
  /** Opens the dialog when it turns true. After an answer it opens again only once this has been false. */
  show?: boolean;
  title?: string;
  content?: string;
  buttonTxt?: string;
  cancelTxt?: string;
  showCancel?: boolean;
  /** Handed to `confirmFun`. Like title and content it stays as it was when the dialog opened. */
  payload?: Payload;
  /** Takes the place of the whole box, buttons included. */
  customDesign?: ReactNode;
  confirmFun?: (payload: Payload | undefined) => void;
  /** Runs after the cancel button, Escape and back. */
  cancelFun?: () => void;
  contentStyle?: StyleProp<TextStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

export function Dialog<Payload>({
  show = false,
  title = '',
  content = '',
  buttonTxt = I18n.t('common.confirm'),
  cancelTxt = I18n.t('common.cancel'),
  showCancel = false,
  payload,
  customDesign,
  confirmFun,
  cancelFun,
  contentStyle,
  titleStyle,
}: Props<Payload>) {
  const current = { title, content, payload };
  const [lastShow, setLastShow] = useState(show);
  const [opened, setOpened] = useState(show ? current : null);
  if (show !== lastShow) {
    setLastShow(show);
    setOpened(show ? current : null);
  }

  if (!opened) return null;
  const doCancel = () => {
    setOpened(null);
    cancelFun?.();
  };
  const doConfirm = () => {
    setOpened(null);
    confirmFun?.(opened.payload);
  };
  return (
    <Overlay onClose={doCancel}>
      <DialogBackdrop>
        {Children.toArray(customDesign).length > 0 ? (
          customDesign
        ) : (
          <DialogBox
            title={opened.title}
            content={opened.content}
            cancel={showCancel ? { text: cancelTxt, onPress: doCancel } : undefined}
            confirm={{ text: buttonTxt, onPress: doConfirm }}
            titleStyle={titleStyle}
            contentStyle={contentStyle}
          />
        )}
      </DialogBackdrop>
    </Overlay>
  );
}
