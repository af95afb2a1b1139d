import type { Action } from '../../core/store/Action';
import { I18n } from '../../i18n/I18n';
import { createSharedValue } from '../sharedValue';

export interface AlertButton {
  text: string;
  onPress?: () => void;
}

interface AlertOptions {
  title?: string;
  content?: string;
  /** One or two; the second is the main one. By default a button that only closes. */
  buttons?: readonly [AlertButton, AlertButton?];
}

export interface AlertEntry extends Required<AlertOptions> {
  id: number;
}

let lastId = 0;

/** The alert on show and those that wait for it to go. */
export const alerts = createSharedValue<readonly AlertEntry[]>([]);

/** Takes the place of the system's alert, and works from anywhere in the code. Several show one after the other. */
export function showAlert({ title = '', content = '', buttons = [{ text: I18n.t('common.confirm') }] }: AlertOptions) {
  alerts.set([...alerts.get(), { id: ++lastId, title, content, buttons }]);
}

/** Asks before something is done. */
export const askFirst = (content: string, onConfirm: () => void, title?: string) =>
  showAlert({
    title,
    content,
    buttons: [{ text: I18n.t('common.cancel') }, { text: I18n.t('common.confirm'), onPress: onConfirm }],
  });

/**
 * Tells of a failure, of a load if no text is given. After a time-out the banner of the network speaks, but it doesn't say
 * what has failed: whoever has left what they had sent is told all the same. Loads that fail together say so once.
 */
export function tellFailure({ isTimeout }: Action, content = I18n.t('common.error_getData'), hasLeft = false) {
  const isTold = alerts.get().some((alert) => alert.title === '' && alert.content === content);
  if ((hasLeft || !isTimeout) && !isTold) showAlert({ content });
}

/** Tells of a failure, and lets people send the same again. */
export const offerAgain = (content: string, onAgain: () => void, title?: string) =>
  showAlert({
    title,
    content,
    buttons: [{ text: I18n.t('common.cancel') }, { text: I18n.t('keyReportSurvey.tryAgain'), onPress: onAgain }],
  });
