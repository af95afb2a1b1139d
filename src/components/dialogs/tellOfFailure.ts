import { currentSession } from '../../core/session';
import { type Action, isFailure } from '../../core/store/Action';
import { answeredBy, hearAnswers } from '../../core/store/useRequest';
import { I18n } from '../../i18n/I18n';
import { showAlert } from './showAlert';

/** For a screen that doesn't wait for its saves: says once that something was not kept. */
export function tellOfFailure(requests: readonly Action[]) {
  const session = currentSession();
  const waiting = new Set(requests);
  const stop = hearAnswers((answer) => {
    const { request } = answer;
    if (session !== currentSession()) return stop();
    if (!request || !answeredBy(request, answer) || !waiting.delete(request)) return;
    const isLost = isFailure(answer);
    if (isLost && !answer.isTimeout) showAlert({ content: I18n.t('common.error_save') });
    if (isLost || waiting.size === 0) stop();
  });
}
