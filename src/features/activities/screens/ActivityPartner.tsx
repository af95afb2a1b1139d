import { type RouteProp, useRoute } from '@react-navigation/native';
import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton, NoButton } from '../../../components/page/HeaderButton';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { AppGlobal } from '../../../core/AppGlobal';
import { useAppDispatch, useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { BackButton } from '../../../navigation/headerButtons';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { backToBookingActivityAction, getRelationshipAction } from '../activityActions';
import { askedYear } from '../activityYears';
import { Band } from '../components/Band';
import { ParticipantRow } from '../components/ParticipantRow';
import { hasOrigin } from '../origin';
import { participantView } from '../participantView';
import { useActivity } from '../useActivity';
import { useDeeds } from '../useDeeds';

/** Everybody who takes part in an activity through the person: the family, and colleagues with their invitations. */
export function ActivityPartner() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'ActivityPartner'>>().params;
  const { content, isLoading, hasFailed, load } = useActivity(model.id);
  const { goBack } = useAppNavigation();
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const doDeed = useDeeds('activityPartner.checkMessage');

  const goBackToDetail = () => {
    // Whoever goes on to register the family finds it as it is now.
    dispatch(getRelationshipAction());
    goBack();
  };
  const close = () => dispatch(backToBookingActivityAction(askedYear(store.getState())));
  const isEnd = !model.fromDetail && !hasOrigin(model);
  useHeader({
    left: isEnd ? (
      <NoButton />
    ) : model.fromDetail ? (
      <HeaderButton side="left" name={I18n.t('common.back')} icon={images.btn_nv_back} onPress={goBackToDetail} />
    ) : (
      <BackButton />
    ),
    right: isEnd ? (
      <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close} onPress={close} />
    ) : (
      <NoButton />
    ),
  });

  const partners = content?.reservations.filter(({ selfFlag, rType }) => !selfFlag && rType !== 'self') ?? [];
  const kinds = [...new Set(partners.map(({ rType }) => rType))];
  return (
    <ScreenPage isLoading={isLoading}>
      {hasFailed && <FailedLoad onRetry={load} />}
      {content?.reservations.length === 0 && <EmptyState text={I18n.t('activityPartner.noData')} />}
      <ScrollView>
        {kinds.map((kind) => (
          <Fragment key={kind}>
            <Band text={I18n.t(kind === 'dependents' ? 'activityPartner.family' : 'activityPartner.colleague')} />
            {partners
              .filter(({ rType }) => rType === kind)
              .map((participant, index) => (
                <ParticipantRow
                  key={participant.id}
                  isFirst={index === 0}
                  view={participantView(participant, AppGlobal.user.name, true)}
                  onDeed={(deed) => doDeed(deed, participant)}
                />
              ))}
          </Fragment>
        ))}
        {kinds.length > 0 && <ListEnd hasLine />}
      </ScrollView>
    </ScreenPage>
  );
}
