import { useRef } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { isFailure } from '../../../core/store/Action';
import { useAppStore } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { titleOf } from '../../surveyPage/shared/surveyMessage';
import type { StoredQuestionnaire } from '../../surveyPage/surveyService';
import { saveOrUpdateQuestionnaireAction } from './bookingCalendarActions';
import type { saveOrUpdateQuestionnaireEpic } from './bookingCalendarEpics';

interface Task {
  resvId: string | number;
  /** Takes what the service has answered to all of them. */
  onDone: (tied: readonly StoredQuestionnaire[]) => void;
}

/**
 * Gives the operation that ties the questionnaires of a reservation to it, one after the other. After a failure another call
 * goes on where it stopped. `stopped` says what else a failure means.
 */
export function useTying(stopped = '') {
  const store = useAppStore();
  const task = useRef<Task>(null);
  const tied = useRef<readonly StoredQuestionnaire[]>([]);

  const goOn = () => {
    if (!task.current) return;
    const { resvId, onDone } = task.current;
    const { questionnaires } = store.getState().untied;
    const next = questionnaires.find((record) => String(record.resvId) === String(resvId));
    if (next) send(saveOrUpdateQuestionnaireAction(next));
    else onDone(tied.current);
  };
  const send = useRequest<typeof saveOrUpdateQuestionnaireEpic>((answer, hasLeft) => {
    if (!isFailure(answer)) {
      tied.current = [...tied.current, answer.payload];
      goOn();
    } else if (!answer.isTimeout || hasLeft) {
      const title = titleOf(answer.request.parameters.dnoteTitle);
      showAlert({ title, content: `${I18n.t('common.error_save')}\n${stopped}`.trim() });
    }
  });

  return (resvId: Task['resvId'], onDone: Task['onDone']) => {
    task.current = { resvId, onDone };
    goOn();
  };
}
