import { type RouteProp, useRoute } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { SuccessToast } from '../../../../components/banners/SuccessToast';
import { askFirst } from '../../../../components/dialogs/showAlert';
import { Form } from '../../../../components/form/Form';
import { FailedLoad } from '../../../../components/page/FailedLoad';
import { HeaderButton, NoButton } from '../../../../components/page/HeaderButton';
import { PageFooter, WideButton } from '../../../../components/page/PageFooter';
import { ScreenPage } from '../../../../components/page/ScreenPage';
import { Text } from '../../../../components/text/Text';
import { color, text } from '../../../../components/theme';
import { resetReduxState } from '../../../../core/store/resetState';
import { I18n } from '../../../../i18n/I18n';
import type { TextKey } from '../../../../i18n/zh-TW';
import { images } from '../../../../images/images';
import type { ScreenParamList } from '../../../../navigation/params';
import { useAppNavigation } from '../../../../navigation/useAppNavigation';
import { useHeader } from '../../../../navigation/useHeader';
import { BookingStepsBar } from '../../BookingStepsBar';
import { useStepBack } from '../../useBookingSteps';
import type { ReservationContent, ReservationForm } from '../bookingContentService';
import { valuesOf } from '../formValues';
import { getNormalFields, getTourFields } from '../reservationFields';
import { useReservation } from '../useReservation';
import { useReservationForm } from '../useReservationForm';

/** From here on a reservation is only read. */
const SENT = ['CR-APPLY', 'CR-APPROVE', 'CR-FINISH', 'CR-REJECT', 'CR-CANCEL', 'CR-NONFINISH'];

const confirm = (question: TextKey, onPress: () => void) => askFirst(I18n.t(question), onPress);

const canRollBack = ({ status, tourEndTime }: ReservationContent, isTour: boolean) =>
  status === 'CR-APPLY' && (!isTour || tourEndTime === null || Date.now() <= tourEndTime);

/** A reservation: a form until it is sent to the hospital, and a record from then on. */
export function BookingContent() {
  const { model } = useRoute<RouteProp<ScreenParamList, 'BookingContent'>>().params;
  const { ruleId, companySurvey, specialSurvey, fromStep, isTour } = model;
  const { navigate } = useAppNavigation();
  const { stored, record, ...reservation } = useReservation(model);
  const { isSavedShown } = reservation;
  const { form, hasWrongEmail, onChange } = useReservationForm(companySurvey.resvId, stored, record?.resvDate);

  const status = record?.status ?? (companySurvey.status || 'CR-PENDING');
  const isPending = status === 'CR-PENDING';

  const goToList = () => {
    if (isSavedShown) return;
    // What is on its way to the service isn't lost.
    const isUnsent = record && isPending && !reservation.isLoading;
    if (isUnsent) confirm('bookingContent.msg.confirmCancel', reservation.goToList);
    else reservation.goToList();
  };
  const doConfirmDelete = () => {
    if (record && !isSavedShown) confirm('bookingContent.msg.confirmDelete', () => reservation.remove(record.id));
  };
  useStepBack(goToList);
  useHeader({
    title: I18n.t(isPending ? 'bookingContent.edit_title' : 'bookingContent.title'),
    right: isPending ? (
      <HeaderButton
        side="right"
        name={I18n.t('common.remove')}
        icon={images.btn_nv_del}
        isDisabled={!record || reservation.isLoading}
        onPress={doConfirmDelete}
      />
    ) : (
      <NoButton />
    ),
  });

  const doOpenBookingDatePage = useCallback(() => {
    if (!record?.program) return;
    const { program, hospitalId, subProgId: progSubId, resvDate, resvCntId } = record;
    const reservationOf = { program, hospitalId, progSubId, resvDate, resvCntId, ruleId, isTour, fromStep } as const;
    resetReduxState(['bookingCalendar']);
    navigate('BookingCalendar', { model: { ...reservationOf, specialSurvey, currentPage: 'Content' } });
  }, [record, ruleId, specialSurvey, fromStep, isTour, navigate]);
  const rows = useMemo(
    () =>
      record &&
      (isTour ? getTourFields : getNormalFields)({ record, isRead: !isPending, hasWrongEmail, doOpenBookingDatePage }),
    [record, isTour, isPending, hasWrongEmail, doOpenBookingDatePage],
  );

  const bodyOf = (shown: ReservationContent): ReservationForm => {
    const { id, status: statusCode, resvNotice, resvCntId } = shown;
    return { ...valuesOf(shown), ...form.values, id, status: statusCode, resvNotice, resvCntId };
  };
  const doTempSave = (shown: ReservationContent) => reservation.save(bodyOf(shown));
  const doConfirmApply = (shown: ReservationContent) => {
    if (form.check()) confirm('bookingContent.msg.confirmApply', () => reservation.apply(bodyOf(shown)));
  };
  const doConfirmRollBack = ({ id }: ReservationContent) =>
    confirm('bookingContent.msg.confirmRollback', () => reservation.rollBack(id));

  return (
    <ScreenPage isLoading={reservation.isLoading}>
      {record && !SENT.includes(record.status) && <BookingStepsBar step={4} />}
      {reservation.hasFailed && <FailedLoad onRetry={reservation.reload} />}
      {record && rows && (
        <>
          <Form
            form={form}
            rows={rows}
            starColor={isPending ? color.formRed : color.ink}
            onChange={onChange}
            top={isPending && <Text style={styles.notice}>{I18n.t('bookingContent.msg.applyNotice')}</Text>}
          />
          {isPending && (
            <PageFooter>
              <WideButton isSecond label={I18n.t('bookingContent.btn.save')} onPress={() => doTempSave(record)} />
              <WideButton
                label={I18n.t('bookingContent.btn.apply')}
                isDisabled={isSavedShown}
                onPress={() => doConfirmApply(record)}
              />
            </PageFooter>
          )}
          {canRollBack(record, isTour) && (
            <PageFooter note={I18n.t('bookingContent.msg.cancelNotice')}>
              <WideButton
                isSecond
                label={I18n.t('bookingContent.btn.rollback')}
                onPress={() => doConfirmRollBack(record)}
              />
            </PageFooter>
          )}
        </>
      )}
      <SuccessToast isShown={isSavedShown} text={`${I18n.t('common.success_save')}!`} />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  notice: {
    ...text.sub,
    paddingVertical: 11,
    paddingHorizontal: 16,
    color: color.white,
    backgroundColor: color.accentText,
  },
});
