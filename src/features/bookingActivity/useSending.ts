import { showAlert } from '../../components/dialogs/showAlert';
import { type Action, isFailure } from '../../core/store/Action';
import type { RequestEpic } from '../../core/store/requestEpic';
import { useQuestion, useRequest } from '../../core/store/useRequest';
import { failureText } from './failureText';

interface Ends {
  onDone?: (answer: Action) => void;
  onFailure?: () => void;
}

const hear =
  ({ onDone, onFailure }: Ends) =>
  (answer: Action) => {
    if (!isFailure(answer)) return onDone?.(answer);
    onFailure?.();
    if (!answer.isTimeout) showAlert({ content: failureText(answer) });
  };

/** Gives the operation that sends a change, and tells of its failure unless the banner of the network does. */
export const useSending = <Sender extends RequestEpic<never, unknown>>(ends: Ends = {}) =>
  useRequest<Sender>(hear(ends));
/** The same for what is only asked. */
export const useAsking = <Sender extends RequestEpic<never, unknown>>(ends: Ends = {}) =>
  useQuestion<Sender>(hear(ends));
