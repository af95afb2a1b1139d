import { showAlert, tellFailure } from '../../components/dialogs/showAlert';
import { type Action, isFailure } from '../../core/store/Action';
import { useAppStore } from '../../core/store/hooks';
import type { RequestEpic } from '../../core/store/requestEpic';
import { useRequest } from '../../core/store/useRequest';
import { I18n } from '../../i18n/I18n';
import { getBKActivityContentAction } from './activityActions';
import { failureText } from './failureText';
import { isChange } from './sentChanges';

interface Ends {
  onDone?: (answer: Action, hasLeft: boolean) => void;
  onFailure?: () => void;
}

/** Gives the operation that sends something, and tells people of its failure wherever they are by then. */
export function useSending<Sender extends RequestEpic<never, unknown>>({ onDone, onFailure }: Ends = {}) {
  const { dispatch, getState } = useAppStore();
  /** By the time people have read that nobody knows, the service may have done it. */
  const lookAgain = () => {
    const { contentId } = getState().bookingActivity;
    if (contentId !== null) dispatch(getBKActivityContentAction(contentId));
  };
  return useRequest<Sender>((answer: Action, hasLeft) => {
    if (!isFailure(answer)) return onDone?.(answer, hasLeft);
    onFailure?.();
    if (!answer.isTimeout || !isChange(answer)) return tellFailure(answer, failureText(answer), hasLeft);
    // The banner of the network goes as the activity loads anew, and says nothing of a registration.
    showAlert({
      content: I18n.t('bookingActivityDetail.unknownEnd'),
      buttons: [{ text: I18n.t('common.confirm'), onPress: lookAgain }],
    });
  });
}
