import { useEffect, useMemo, useRef, useState } from 'react';
import { showAlert } from '../../components/dialogs/showAlert';
import { useLoaded } from '../../components/page/useLoaded';
import { isFailure } from '../../core/store/Action';
import { useAppDispatch, useAppSelector } from '../../core/store/hooks';
import { useRequest } from '../../core/store/useRequest';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type { ParamsOf } from '../../navigation/params';
import { useTying } from '../bookingCalendar/shared/useTying';
import { useBookingSteps } from '../bookingHealth/shared/useBookingSteps';
import { programTypeOf } from '../bookingProposal/bookingProposalService';
import * as actions from './bookingContentActions';
import type * as epics from './bookingContentEpics';
import type { ApplyResult, ReservationContent, ReservationForm } from './bookingContentService';
import { movedTo } from './formValues';

/** As long as the hospital doesn't say within how many days it answers. */
const ANSWER_DAYS = 3;
/** How long people are told that something was saved. */
const SAVED_TIME = 2000;

function refusalOf({ errorMsg, isFull }: ApplyResult) {
  if (errorMsg) return I18n.find(`bookingContent.errorMsg.${errorMsg}`, I18n.t('common.error_apply'));
  return isFull ? I18n.t('bookingContent.errorMsg.full') : '';
}

const appliedText = (isTour: boolean, { perDays }: ApplyResult) =>
  isTour
    ? I18n.t('bookingContent.msg.applyTour')
    : `${I18n.t('bookingContent.msg.applyPrefix')}${perDays || ANSWER_DAYS} ${I18n.t('bookingContent.msg.applySuffix')}`;

/** Tells of a failure, unless the banner of the network does. */
const tell = ({ isTimeout }: { isTimeout?: boolean }, key: TextKey) => {
  if (!isTimeout) showAlert({ content: I18n.t(key) });
};

/** A reservation, and all that becomes of it. */
export function useReservation({ ruleId, companySurvey: { resvId }, isTour }: ParamsOf<'BookingContent'>['model']) {
  const dispatch = useAppDispatch();
  const openStep = useBookingSteps();
  const { isLoading, changed } = useAppSelector(({ bookingContent }) => bookingContent);
  const isTying = useAppSelector(({ bookingCalendar }) => bookingCalendar.isLoading);
  const tie = useTying();
  const loaded = useLoaded<typeof epics.getReservContentEpic>(actions.getReservContentAction(resvId));
  /** Counts until the reservation is loaded anew. */
  const [saved, setSaved] = useState<{ over?: ReservationContent; record: ReservationContent }>();
  const stored = saved && saved.over === loaded.data ? saved.record : loaded.data;
  const record = useMemo(() => stored && movedTo(stored, changed), [stored, changed]);

  const [isSavedShown, setSavedShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const goToList = () => openStep('BookingList', { model: { ruleId } }, ['bookingContent', 'bookingList']);

  const save = useRequest<typeof epics.doSaveEpic>((answer) => {
    if (isFailure(answer)) return tell(answer, 'common.error_save');
    setSaved({ over: loaded.data, record: answer.payload });
    dispatch(actions.resetStatus());
    setSavedShown(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setSavedShown(false), SAVED_TIME);
  });

  /** What comes after a step that has worked went wrong. The reload would take the network's banner down, unread. */
  const reloadAfter = (failure: TextKey) => {
    showAlert({ content: I18n.t(failure) });
    loaded.reload();
  };
  const getHospitalSurvey = useRequest<typeof epics.getHospitalSurveyEpic>((answer) => {
    if (isFailure(answer)) return reloadAfter('bookingContent.errorMsg.fetchSurvey');
    const hospitalDnoteId = answer.payload?.dnoteId;
    if (!hospitalDnoteId || !record) return goToList();
    const { id, resvDate } = record;
    openStep('BookingSurvey', { model: { step: 5, ruleId, hospitalDnoteId, resvDate, resvId: id } }, ['bookingSurvey']);
  });
  const apply = useRequest<typeof epics.doApplyEpic>((answer) => {
    if (isFailure(answer)) return tell(answer, 'common.error_apply');
    const refusal = refusalOf(answer.payload);
    if (refusal) return showAlert({ content: refusal });
    const doGetHospitalSurvey = () =>
      getHospitalSurvey(actions.getHospitalSurveyAction(resvId, record?.hospitalId ?? ''));
    showAlert({
      content: appliedText(isTour, answer.payload),
      buttons: [{ text: I18n.t('common.confirm'), onPress: doGetHospitalSurvey }],
    });
  });

  const reopenQuestionnaires = useRequest<typeof epics.updateStatusByResvIdEpic>((answer) => {
    if (isFailure(answer)) reloadAfter('common.error_save');
    else goToList();
  });
  const rollBack = useRequest<typeof epics.doRollbackEpic>((answer) => {
    if (isFailure(answer)) tell(answer, 'common.error_rollback');
    else reopenQuestionnaires(actions.updateStatusByResvIdAction({ resvId, isFinished: '0' }));
  });

  const remove = useRequest<typeof epics.doDeleteEpic>((answer) => {
    if (isFailure(answer)) tell(answer, 'common.error_delete');
    else openStep('BookingHealth', undefined, ['bookingContent', 'bookingHealth']);
  });

  return {
    /** As the service keeps it, and as it will be once the day chosen in the calendar is saved. */
    stored,
    record,
    isLoading: isLoading || isTying || loaded.isLoading,
    hasFailed: loaded.hasFailed,
    reload: loaded.reload,
    isSavedShown,
    goToList,
    save: (form: ReservationForm) => save(actions.doSaveAction(form)),
    /** First come the questionnaires that couldn't be tied to it when it was made. */
    apply: (param: ReservationForm) =>
      tie(resvId, () => apply(actions.doApplyAction({ param, resvId, type: programTypeOf(isTour) }))),
    rollBack: (id: ReservationContent['id']) => rollBack(actions.doRollbackAction({ id })),
    remove: (id: ReservationContent['id']) => remove(actions.doDeleteAction(id)),
  };
}
