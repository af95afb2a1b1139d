import { showAlert } from '../../components/dialogs/showAlert';
import { type Action, isFailure } from '../../core/store/Action';
import type { RequestEpic } from '../../core/store/requestEpic';
import { useRequest } from '../../core/store/useRequest';
import { failureText } from './failureText';

interface Ends {
  onDone?: (answer: Action) => void;
  onFailure?: () => void;
}

/** Gives the operation that sends a request, and tells of its failure unless the banner of the network does. */
export const useSending = <Sender extends RequestEpic<never, unknown>>({ onDone, onFailure }: Ends = {}) =>
  useRequest<Sender>((answer: Action) => {
    if (!isFailure(answer)) return onDone?.(answer);
    onFailure?.();
    if (!answer.isTimeout) showAlert({ content: failureText(answer) });
  });
