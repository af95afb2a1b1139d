import { type RouteProp, useRoute } from '@react-navigation/native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useAppDispatch, useAppStore } from '../../../core/store/hooks';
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

/** An activity: what it is, who takes part in it, and how to. */
export function BookingActivityDetail() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'BookingActivityDetail'>>().params;
  const id = model.id ?? '';
  const { content, isLoading, hasFailed, load } = useActivity(id);
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();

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
