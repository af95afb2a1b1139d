import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { FlatList } from 'react-native';
import { EmptyState } from '../../../../components/page/EmptyState';
import { FailedLoad } from '../../../../components/page/FailedLoad';
import { ListEnd } from '../../../../components/page/ListEnd';
import { ScreenPage } from '../../../../components/page/ScreenPage';
import { useLoaded } from '../../../../components/page/useLoaded';
import { I18n } from '../../../../i18n/I18n';
import { images } from '../../../../images/images';
import type { ScreenParamList } from '../../../../navigation/params';
import { BookingStepsBar } from '../../BookingStepsBar';
import { useBookingSteps, useStepBack } from '../../useBookingSteps';
import { BookingFiles } from '../../../reservations/shared/BookingFiles';
import { DatedRow, datedRowHeight } from '../../../reservations/shared/DatedRow';
import { getProgramListAction } from '../bookingProposalActions';
import type { getProgramListEpic } from '../bookingProposalEpics';
import { type CheckupProgram, programTypeOf } from '../bookingProposalService';

const BODY_HEIGHT = 92;
const ROW_HEIGHT = datedRowHeight(BODY_HEIGHT);

/** What hospitals offer under the rule of the company. */
export function BookingProposal() {
  const {
    ruleId,
    isTour,
    companySurvey,
    specialSurvey = [],
  } = useRoute<RouteProp<ScreenParamList, 'BookingProposal'>>().params.model;
  const openStep = useBookingSteps();
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getProgramListEpic>(
    getProgramListAction(ruleId, programTypeOf(isTour)),
  );
  /** Somebody is on the way out: of two quick taps on two programs the first counts. */
  const isBlocked = useRef(false);
  const leave = (go: () => void) => {
    if (isBlocked.current) return;
    isBlocked.current = true;
    go();
  };

  useStepBack(() =>
    leave(() => {
      const companyDnoteId = companySurvey?.dnoteId;
      if (!companyDnoteId && specialSurvey.length === 0) return openStep('BookingHealth', undefined, ['bookingHealth']);
      const specialDNotes = specialSurvey.map(({ dnoteId }) => dnoteId);
      openStep('BookingSurvey', { model: { companyDnoteId, specialDNotes, ruleId, step: 2, isTour } }, [
        'bookingProposal',
        'bookingSurvey',
      ]);
    }),
  );
  const openProgram = (program: CheckupProgram) =>
    leave(() =>
      openStep('BookingProgram', { model: { ruleId, program, companySurvey, specialSurvey, fromStep: 3, isTour } }, [
        'bookingProposal',
        'bookingProgram',
      ]),
    );

  return (
    <ScreenPage isLoading={isLoading}>
      <BookingStepsBar step={3} />
      {hasFailed && <FailedLoad text={I18n.t('bookingProgram.fetchProgramListError')} onRetry={reload} />}
      {data?.length === 0 && (
        <EmptyState picture={images.bg_health_booking} text={I18n.t('bookingIndex.error.noProgramList')} />
      )}
      <FlatList
        data={data}
        keyExtractor={({ id }) => String(id)}
        ListFooterComponent={data?.length ? <ListEnd hasLine /> : null}
        getItemLayout={(_rows, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
        renderItem={({ item, index }) => {
          const title = `${item.hospitalName}(${item.crLevelDesc})`;
          return (
            <DatedRow
              name={String(index + 1).padStart(2, '0')}
              signs={<BookingFiles files={item.files} owner={title} />}
              title={title}
              lines={[item.progDesc]}
              maxRows={2}
              bodyHeight={BODY_HEIGHT}
              onPress={() => openProgram(item)}
            />
          );
        }}
      />
    </ScreenPage>
  );
}
