import { useEffect } from 'react';
import { DialogBackdrop, DialogBox } from './DialogBox';
import { Overlay } from '../overlay/Overlay';
import { type AlertButton, alerts } from './showAlert';

/** Draws what `showAlert` asks for. */
export function Alerts() {
  const [alert] = alerts.useValue();
  useEffect(() => () => alerts.set([]), []);
  if (!alert) return null;

  const press = (button: AlertButton) => () => {
    alerts.set(alerts.get().slice(1));
    button.onPress?.();
  };
  const [first, second] = alert.buttons;
  // Back and Escape stand for the button that only closes. Where each leads on, people have to choose.
  const closing = alert.buttons.find((button) => button && !button.onPress);
  return (
    <Overlay key={alert.id} layer="alert" onClose={closing && press(closing)}>
      <DialogBackdrop>
        <DialogBox
          title={alert.title}
          content={alert.content}
          cancel={second && { text: first.text, onPress: press(first) }}
          confirm={{ text: (second ?? first).text, onPress: press(second ?? first) }}
        />
      </DialogBackdrop>
    </Overlay>
  );
}
