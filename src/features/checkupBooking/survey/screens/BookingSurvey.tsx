import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { offerAgain, showAlert, tellFailure } from '../../../../components/dialogs/showAlert';
import { FailedLoad } from '../../../../components/page/FailedLoad';
import { ScreenPage } from '../../../../components/page/ScreenPage';
import { useLoaded } from '../../../../components/page/useLoaded';
import { isFailure } from '../../../../core/store/Action';
import type { AnswerOf } from '../../../../core/store/requestEpic';
import { useRequest } from '../../../../core/store/useRequest';
import { useLatest } from '../../../../core/useLatest';
import { I18n } from '../../../../i18n/I18n';
import type { ScreenParamList } from '../../../../navigation/params';
import { BookingStepsBar } from '../../BookingStepsBar';
import { useBookingSteps, useStepBack } from '../../useBookingSteps';
import { useFormerChange } from '../../useCheckupChanges';
import { programTypeOf } from '../../packages/bookingProposalService';
import {
  createQuestionnaireAction,
  getDNoteAnswerAction,
  getDNoteTemplateAction,
  getProfilesAction,
} from '../bookingSurveyActions';
import type * as epics from '../bookingSurveyEpics';
import { questionnairesOf } from '../questionnairesOf';
import { type SurveyHandle, SurveyPageBridge } from '../../../surveyPage/shared/SurveyPageBridge';
import { type SurveyAnswers, titleOf } from '../../../surveyPage/shared/surveyMessage';

/** The questionnaires of a booking, one after the other: those before it, or the hospital's own once it is applied for. */
export function BookingSurvey() {
  const { key, params } = useRoute<RouteProp<ScreenParamList, 'BookingSurvey'>>();
  const { model, replies = [] } = params;
  const navigation = useNavigation();
  const isTour = model.step === 2 && model.isTour;
  const recordFrom = model.step === 2 ? 'QuestChk' : 'QuestChkHospital';
  const page = useRef<SurveyHandle>(null);
  const openStep = useBookingSteps();
  useStepBack(() => openStep('BookingHealth', undefined, ['bookingHealth']));

  const [isSaving, setSaving] = useState(false);
  const dnoteId = questionnairesOf(model)[replies.length];
  const isDone = dnoteId === undefined;

  // Answers that are still on their way are shown as given, rather than asked for a second time.
  const isWaiting = useFormerChange();
  const profile = useLoaded<typeof epics.getProfilesEpic>(isWaiting ? null : getProfilesAction());
  const template = useLoaded<typeof epics.getDNoteTemplateEpic>(
    profile.data && !isDone ? getDNoteTemplateAction(dnoteId) : null,
  );
  const dnoteData = template.data;
  // The page opens without earlier answers as well.
  const earlier = useLoaded<typeof epics.getDNoteAnswerEpic>(
    dnoteData ? getDNoteAnswerAction(dnoteData.id, dnoteData.version, recordFrom) : null,
  );
  const isLoading = isDone || isWaiting || profile.isLoading || template.isLoading || earlier.isLoading;

  const goOn = useLatest(() => {
    const { ruleId } = model;
    if (model.step === 5) return openStep('BookingList', { model: { ruleId } }, ['bookingList']);
    const { programs: [program] = [], hospitalId = '', progSubId = '', companyDnoteId } = model;
    const surveys = {
      companySurvey: companyDnoteId ? replies[0] : {},
      specialSurvey: companyDnoteId ? replies.slice(1) : replies,
    };
    const common = { ...surveys, ruleId, isTour, fromStep: 2 } as const;
    if (isTour && program && progSubId) {
      openStep('BookingCalendar', { model: { ...common, program, hospitalId, progSubId } }, [
        'bookingSurvey',
        'bookingCalendar',
      ]);
    } else openStep('BookingProposal', { model: common }, ['bookingSurvey', 'bookingProposal']);
  });
  useEffect(() => {
    if (isDone) goOn.current();
  }, [isDone, goOn]);

  /** The page has gone with all that was answered, and of the hospital's questionnaire nothing leads back to it. */
  const tellEnd = (answer: AnswerOf<typeof epics.createQuestionnaireEpic>) => {
    const title = titleOf(answer.request.payload.dnoteTitle);
    if (isFailure(answer)) offerAgain(I18n.t('common.error_save'), () => save(answer.request), title);
    else if (!navigation.isFocused()) showAlert({ title, content: I18n.t('common.success_save') });
  };
  const save = useRequest<typeof epics.createQuestionnaireEpic>((answer, hasLeft) => {
    if (hasLeft) tellEnd(answer);
    else setSaving(false);
    if (!isFailure(answer)) {
      // Whoever has looked at something else comes back to the next one.
      const isThere = navigation.getState()?.routes.some((route) => route.key === key);
      if (isThere) navigation.dispatch(CommonActions.setParams({ replies: [...replies, answer.payload] }));
    } else if (!hasLeft) {
      page.current?.unblock();
      tellFailure(answer, I18n.t('common.error_save'));
    }
  });

  const submit = (answers: SurveyAnswers) => {
    if (!dnoteData) return;
    setSaving(true);
    const { id, version, title } = dnoteData;
    const common = { ...answers, dnoteId: id, version, dnoteTitle: title, recordFrom };
    save(
      createQuestionnaireAction(
        model.step === 2
          ? { ...common, finished: '0', type: programTypeOf(isTour) }
          : { ...common, finished: '1', resvId: model.resvId },
      ),
    );
  };

  return (
    <ScreenPage isLoading={isLoading || isSaving}>
      <BookingStepsBar step={model.step} />
      {(profile.hasFailed || template.hasFailed) && (
        <FailedLoad
          text={I18n.t('bookingSurvey.error.fetchSurvey')}
          onRetry={profile.hasFailed ? profile.reload : template.reload}
        />
      )}
      {dnoteData && profile.data && !isLoading && (
        <SurveyPageBridge
          key={replies.length}
          ref={page}
          buttonPlace="below"
          dnoteData={dnoteData}
          personalProfile={profile.data}
          answer={earlier.data ?? ''}
          checkType={isTour ? 'TOUR' : null}
          submitLabel={I18n.t('bookingSurvey.submitAnswer')}
          onAnswers={submit}
          onMissing={() => showAlert({ content: I18n.t('bookingSurvey.error.validated') })}
        />
      )}
    </ScreenPage>
  );
}
