import { type RouteProp, useRoute } from '@react-navigation/native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import type { Action } from '../../../core/store/Action';
import type { ActionType } from '../../../core/store/actionTypes';
import { useAppDispatch, useAppStore } from '../../../core/store/hooks';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { BackButton } from '../../../navigation/headerButtons';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { getBKActivityDataAction, getBKActivityListAction } from '../activityActions';
import { askedYear } from '../activityYears';
import { ActivityPage } from '../components/ActivityPage';
import { hasOrigin, originOf } from '../origin';
import { useActivity } from '../useActivity';

/** After these somebody may take part who didn't before, or no longer. After a time-out nobody knows. */
const CHANGES: readonly ActionType[] = [
  'MAKE_REGISTERSELF_SUCCESS',
  'MAKE_REGISTERSELF_FAILURE',
  'ACCEPT_COLLEAGUES_SUCCESS',
  'ACCEPT_COLLEAGUES_FAILURE',
  'REJECT_COLLEAGUES_SUCCESS',
  'REJECT_COLLEAGUES_FAILURE',
  'CANCEL_ACTIVITY_REGISTER_SUCCESS',
  'CANCEL_ACTIVITY_REGISTER_FAILURE',
  'CANCEL_ACTIVITY_INVITE_SUCCESS',
  'CANCEL_ACTIVITY_INVITE_FAILURE',
  'MAKE_REGISTERFAMILY_FAILURE',
  'MAKE_REGISTERCOLLEAGUES_FAILURE',
];

/** An activity: what it is, who takes part in it, and how to. It keeps up with what the screens above it change. */
export function BookingActivityDetail() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'BookingActivityDetail'>>().params;
  const id = model.id ?? '';
  const { content, isLoading, hasFailed, load } = useActivity(id);
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  useAnswers<Action>(CHANGES, load);

  const backToActivity = () => {
    if (model.fromBookingActivity) dispatch(getBKActivityDataAction(askedYear(store.getState())));
    else if (model.fromBookingSignUp) dispatch(getBKActivityListAction(true));
    goBack();
  };
  const hasBack = hasOrigin(model);
  useHeader({
    left: hasBack ? <BackButton /> : <NoButton />,
    right: hasBack ? (
      <NoButton />
    ) : (
      <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close} onPress={backToActivity} />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading}>
      {hasFailed && <FailedLoad onRetry={load} />}
      {content && <ActivityPage id={id} content={content} origin={originOf(model)} />}
    </ScreenPage>
  );
}
