import { showAlert } from '../../components/dialogs/showAlert';
import { type Action, isFailure } from '../../core/store/Action';
import { useAppStore } from '../../core/store/hooks';
import type { RequestEpic } from '../../core/store/requestEpic';
import { useRequest } from '../../core/store/useRequest';
import { I18n } from '../../i18n/I18n';
import { getBKActivityContentAction } from './activityActions';
import { tellFailure } from './failureText';
import { isChange } from './sentChanges';

const UNKNOWN = {
  'zh-TW': '服務沒有回應，無法確定是否已送達。請稍後再查看報名狀態。',
  'zh-CN': '服务没有回应，无法确定是否已送达。请稍后再查看报名状态。',
  en: 'The service hasn’t answered, so it isn’t known whether this has arrived. Please check the registration again later.',
};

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
    if (!answer.isTimeout || !isChange(answer)) return tellFailure(answer);
    // The banner of the network goes as the activity loads anew, and says nothing of a registration.
    showAlert({ content: UNKNOWN[I18n.locale], buttons: [{ text: I18n.t('common.confirm'), onPress: lookAgain }] });
  });
}
