import { useEffect, useMemo, useRef, useState } from 'react';
import { askFirst, offerAgain, showAlert } from '../../../components/dialogs/showAlert';
import { useLoaded } from '../../../components/page/useLoaded';
import { isFailure } from '../../../core/store/Action';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AnswerOf } from '../../../core/store/requestEpic';
import { useAnswers, useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import type { TextKey } from '../../../i18n/zh-TW';
import type { ParamsOf } from '../../../navigation/params';
import { useTying } from '../calendar/useTying';
import { goToStep, useBookingSteps } from '../useBookingSteps';
import { useFormerChange, useIsChanging } from '../useCheckupChanges';
import { programTypeOf } from '../packages/bookingProposalService';
import { checkupName } from '../../reservations/checkupName';
import * as actions from './bookingContentActions';
import type * as epics from './bookingContentEpics';
import type { ApplyResult, ReservationContent, ReservationForm } from './bookingContentService';
import { movedTo } from './formValues';

/** As long as the hospital doesn't say within how many days it answers. */
const ANSWER_DAYS = 3;
/** How long people are told that something was saved. */
const SAVED_TIME = 2000;

function refusalOfApplication({ errorMsg, isFull }: ApplyResult) {
  if (errorMsg) return I18n.find(`bookingContent.errorMsg.${errorMsg}`, I18n.t('common.error_apply'));
  return isFull ? I18n.t('bookingContent.errorMsg.full') : '';
}

function appliedText(isTour: boolean, { perDays }: ApplyResult) {
  if (isTour) return I18n.t('bookingContent.msg.applyTour');
  // English brings a blank of its own.
  const rest = I18n.t('bookingContent.msg.applySuffix').trimStart();
  return `${I18n.t('bookingContent.msg.applyPrefix')}${perDays || ANSWER_DAYS} ${rest}`;
}

/** A reservation, and all that becomes of it. */
export function useReservation({ ruleId, companySurvey: { resvId }, isTour }: ParamsOf<'BookingContent'>['model']) {
  const dispatch = useAppDispatch();
  const openStep = useBookingSteps();
  const { isLoading, changed } = useAppSelector(({ bookingContent }) => bookingContent);
  const isChanging = useIsChanging();
  // What people sent before they came back decides what there is to be done here.
  const isWaiting = useFormerChange();
  const tie = useTying(I18n.t('common.error_apply'));
  const loaded = useLoaded<typeof epics.getReservContentEpic>(
    isWaiting ? null : actions.getReservContentAction(resvId),
  );
  /** Counts until the reservation is loaded anew. */
  const [saved, setSaved] = useState<{ over?: ReservationContent; record: ReservationContent }>();
  const stored = saved && saved.over === loaded.data ? saved.record : loaded.data;
  const record = useMemo(() => stored && movedTo(stored, changed), [stored, changed]);

  const [isSavedShown, setSavedShown] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const goToList = () => openStep('BookingList', { model: { ruleId } }, ['bookingContent', 'bookingList']);

  /** What a dialog is about, once people look at something else. */
  const titleOf = (hasLeft: boolean) => (hasLeft && record ? checkupName(record) : '');
  /** Tells of a failure, unless the banner of the network does. */
  const tell = ({ isTimeout }: { isTimeout?: boolean }, key: TextKey, hasLeft: boolean) => {
    if (!isTimeout || hasLeft) showAlert({ title: titleOf(hasLeft), content: I18n.t(key) });
  };

  const save = useRequest<typeof epics.doSaveEpic>((answer, hasLeft) => {
    if (isFailure(answer)) return tell(answer, 'common.error_save', hasLeft);
    if (hasLeft) return;
    setSaved({ over: loaded.data, record: answer.payload });
    dispatch(actions.resetStatus());
    setSavedShown(true);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setSavedShown(false), SAVED_TIME);
  });

  /**
   * What comes after a step that has worked went wrong, and nothing else leads back to it. The reload would take the
   * network's banner down, unread.
   */
  const reloadAfter = (failure: TextKey, hasLeft: boolean, onAgain: () => void) => {
    offerAgain(I18n.t(failure), onAgain, titleOf(hasLeft));
    if (!hasLeft) loaded.reload();
  };
  const getHospitalSurvey = useRequest<typeof epics.getHospitalSurveyEpic>((answer, hasLeft) => {
    if (isFailure(answer)) {
      return reloadAfter('bookingContent.errorMsg.fetchSurvey', hasLeft, () => {
        getHospitalSurvey(answer.request);
      });
    }
    const hospitalDnoteId = answer.payload?.dnoteId;
    if (!hospitalDnoteId || !record) return goToList();
    const { id, resvDate } = record;
    const model = { step: 5, ruleId, hospitalDnoteId, resvDate, resvId: id } as const;
    if (!hasLeft) return openStep('BookingSurvey', { model }, ['bookingSurvey']);
    const goToSurvey = () => goToStep('BookingSurvey', { model }, ['bookingSurvey']);
    askFirst(checkupName(record), goToSurvey, I18n.t('activityFeedback.title'));
  });
  const apply = useRequest<typeof epics.doApplyEpic>((answer, hasLeft) => {
    if (isFailure(answer)) return tell(answer, 'common.error_apply', hasLeft);
    const title = titleOf(hasLeft);
    const refusal = refusalOfApplication(answer.payload);
    if (refusal) return showAlert({ title, content: refusal });
    const doGetHospitalSurvey = () =>
      getHospitalSurvey(actions.getHospitalSurveyAction(resvId, record?.hospitalId ?? ''));
    showAlert({
      title,
      content: appliedText(isTour, answer.payload),
      buttons: [{ text: I18n.t('common.confirm'), onPress: doGetHospitalSurvey }],
    });
  });

  const reopenQuestionnaires = useRequest<typeof epics.updateStatusByResvIdEpic>((answer, hasLeft) => {
    if (!isFailure(answer)) return goToList();
    reloadAfter('common.error_save', hasLeft, () => {
      reopenQuestionnaires(answer.request);
    });
  });
  const rollBack = useRequest<typeof epics.doRollbackEpic>((answer, hasLeft) => {
    if (isFailure(answer)) tell(answer, 'common.error_rollback', hasLeft);
    else reopenQuestionnaires(actions.updateStatusByResvIdAction({ resvId, isFinished: '0' }));
  });

  const remove = useRequest<typeof epics.doDeleteEpic>((answer, hasLeft) => {
    if (isFailure(answer)) tell(answer, 'common.error_delete', hasLeft);
  });
  // People may have left it and come back before it was gone.
  useAnswers<AnswerOf<typeof epics.doDeleteEpic>>(['BC_DO_DELETE_SUCCESS'], ({ request }) => {
    if (String(request.id) !== String(resvId)) return;
    openStep('BookingHealth', undefined, ['bookingContent', 'bookingHealth']);
  });

  return {
    /** As the service keeps it, and as it will be once the day chosen in the calendar is saved. */
    stored,
    record,
    isLoading: isLoading || isChanging || loaded.isLoading,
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
