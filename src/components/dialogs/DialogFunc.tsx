/*
 * Shows a dialog box without any state of its own. Both buttons only call the owner's handlers, so
 * the box stays after a press until the owner turns `show` off.
 */
import type { ComponentProps } from 'react';
import { I18n } from '../../i18n/I18n';
import { DialogBackdrop, DialogBox } from './DialogBox';
import { Overlay } from '../overlay/Overlay';

type Place = Pick<ComponentProps<typeof Overlay>, 'layer' | 'letsBackThrough'>;
/**
 * These reach the box untouched through `look`, so its own defaults hold for whatever is left out.
 */
type Looks = Pick<ComponentProps<typeof DialogBox>, 'title' | 'hasLine' | 'titleStyle' | 'contentStyle'>;

interface Props extends Place, Looks {
  show?: boolean;
  content?: string;
  buttonTxt?: string;
  cancelTxt?: string;
  showCancel?: boolean;
  confirmFun?: () => void;
  cancelFun?: () => void;
}

/**
 * The box requires a handler for each button, so a press without one from the owner does nothing.
 */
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
  layer = 'question',
  letsBackThrough,
  ...look
}: Props) {
  if (!show) return null;
  return (
    <Overlay layer={layer} letsBackThrough={letsBackThrough}>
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
